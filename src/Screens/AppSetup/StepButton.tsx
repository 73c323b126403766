import { PageButton } from '../../Components/Buttons/PageButton';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';

/** The way on, at the foot of every page. */
export const StepButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <PageButton title={title} onPress={onPress} bodyStyle={styles.foot} />
);

const styles = EStyleSheetWrapper.create({ foot: { marginVertical: 20 } });
