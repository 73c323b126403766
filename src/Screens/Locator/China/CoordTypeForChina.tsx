import { View } from 'react-native';
import { StyledDialog } from '../../../Components/Dialog/StyledDialog';
import { NoticeWithLink } from '../../../Components/notices';
import { RadioButton, RadioButtonGroup, RadioRow } from '../../../Components/RadioButton';
import { Text } from '../../../Components/Text';
import { messages } from '../../../Localization/messages';
import {
  CoordType,
  getSavedCoordType,
  saveCoordType,
} from '../../../Logics/ProductLocator/CoordType';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { useReadValue } from '../../Base/useReadValue';

export const CoordTypeAlertForChina = ({ onPress }: { onPress: () => void }) => (
  <NoticeWithLink text={messages.ME_180} link={messages.ME_181} onPress={onPress} />
);

/** By radio id. */
const TYPES = [CoordType.WGS84, CoordType.GCJ04];

/** A choice is saved at once. */
export function CoordTypeDialogForChina(props: { visible: boolean; onDismiss: () => void }) {
  const [selected, setSelected] = useReadValue(
    async () => TYPES.indexOf(await getSavedCoordType()),
    0,
  );
  const choose = (id: number) => {
    const type = TYPES[id];
    if (!type || id === selected) return;
    setSelected(id);
    saveCoordType(type);
  };
  const rows = (
    <View role="radiogroup" style={styles.rows}>
      <RadioButtonGroup id={selected} onValueChange={choose}>
        {[messages.OP_51, 'GCJ-02'].map((title, id) => (
          <RadioRow key={title} id={id} style={styles.row}>
            <RadioButton id={id} aria-label={title} />
            <Text aria-hidden style={styles.title}>
              {title}
            </Text>
          </RadioRow>
        ))}
      </RadioButtonGroup>
    </View>
  );
  return (
    <StyledDialog
      visible={props.visible}
      title={messages.ME_181}
      contents={rows}
      button={[{ title: messages.BU_23, type: 'negative', onPress: props.onDismiss }]}
    />
  );
}

const styles = EStyleSheetWrapper.create({
  rows: { alignSelf: 'stretch', marginBottom: 16 },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 16, paddingLeft: 16 },
  title: { flex: 1, fontSize: 15, color: '$textPrimary' },
});
