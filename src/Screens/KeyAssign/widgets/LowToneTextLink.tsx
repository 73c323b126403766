import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { Text } from '../../../Components/Text';
import { useAppSize } from '../../../Components/useAppSize';
import { VArrowSvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../../../Logics/Theme/Theme';
import { navigate } from '../../../Utils/navigation';
import type { AmbienceCycleParams } from '../routeParams';

/** A quiet way to another screen, at the end of its line. */
export function LowToneTextLink({ text, onPress }: { text: string; onPress: () => void }) {
  const { width } = useAppSize();
  return (
    <PressableOpacity onPress={onPress} style={styles.row}>
      <Text style={[styles.text, { width: width * 0.7 }]}>{text}</Text>
      <VArrowSvg rotate={270} color={getColor('$textSecondary')} />
    </PressableOpacity>
  );
}

export const AssistantSettingsLink = () => (
  <LowToneTextLink text={messages.OP_50} onPress={() => navigate('VoiceAssistant')} />
);

export const AmbienceCycleLink = (params: AmbienceCycleParams) => (
  <LowToneTextLink text={messages.OP_64} onPress={() => navigate('AmbienceCycleSetting', params)} />
);

const styles = EStyleSheetWrapper.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 10,
    minHeight: 48,
  },
  text: { flexShrink: 1, fontSize: 14, textAlign: 'right', color: '$textSecondary' },
});
