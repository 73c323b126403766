import { Text } from '../../../Components/Text';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';

/** Heads a group of rows. */
export const Tag = ({ text }: { text: string }) => (
  <Text role="heading" style={styles.tag}>
    {text}
  </Text>
);

const styles = EStyleSheetWrapper.create({
  tag: {
    marginTop: 16,
    marginHorizontal: -10,
    paddingVertical: 6,
    paddingHorizontal: 10,
    overflow: 'hidden',
    borderRadius: 5,
    fontSize: 13,
    color: '$textPrimary',
    backgroundColor: '$backgroundSecondary',
  },
});
