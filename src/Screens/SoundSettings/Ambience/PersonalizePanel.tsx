import { View } from 'react-native';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { Text } from '../../../Components/Text';
import { useAppSize } from '../../../Components/useAppSize';
import { CheckCircleoSvg, VArrowSvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../../../Logics/Theme/Theme';
import { navigate } from '../../../Utils/navigation';
import { useDidNcPersonalized } from '../../accessors/useNcPersonalize';

/** On low screens the panel makes do with the room that is left; the next page has the whole text. */
function statusLines(bodyHeight: number): number {
  if (bodyHeight < 524) return 2;
  return bodyHeight < 540 ? 3 : 10;
}

/** Tells whether the device is personalized, and leads to the measurement. */
export function PersonalizePanel() {
  const { height_body } = useAppSize();
  const isDone = useDidNcPersonalized();
  return (
    <PressableOpacity onPress={() => navigate('Personalize')} style={styles.panel}>
      <Text style={styles.title}>{messages.FU_CU_16}</Text>
      <View style={styles.line}>
        {isDone && <CheckCircleoSvg iconSize={15} />}
        <Text numberOfLines={statusLines(height_body)} style={styles.status}>
          {isDone ? messages.ME_147_02 : messages.ME_147_01}
        </Text>
      </View>
      <View style={[styles.line, styles.link]}>
        <Text style={styles.linkText}>{isDone ? messages.BU_29 : messages.BU_42}</Text>
        <VArrowSvg rotate={270} size={18} color={getColor('$textSecondary')} />
      </View>
    </PressableOpacity>
  );
}

const styles = EStyleSheetWrapper.create({
  panel: {
    marginHorizontal: 30,
    marginVertical: 15,
    padding: 10,
    gap: 6,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: '$componentPrimary',
  },
  title: { fontSize: 18, color: '$textPrimary' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  status: { flex: 1, fontSize: 13, lineHeight: 18, color: '$textPrimary' },
  link: { justifyContent: 'flex-end', gap: 0 },
  linkText: { fontSize: 14, color: '#969696' },
});
