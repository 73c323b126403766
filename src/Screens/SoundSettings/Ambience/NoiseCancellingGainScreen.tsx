import { View } from 'react-native';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { Text } from '../../../Components/Text';
import { messages } from '../../../Localization/messages';
import { NoiseCancellingGainFunc } from '../../../Logics/DeviceSettings/NoiseCancellingGain/NoiseCancellingGainFunc';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { range } from '../../../Utils/Converters';
import { logDebugError } from '../../../Utils/log';
import { navigate } from '../../../Utils/navigation';
import { useNoiseCancellingGain } from '../../accessors/useNoiseCancellingGain';
import { Page } from '../../Base/Page';
import { useScreenBase } from '../../Base/useScreenBase';
import { FollowingValueSlider } from './FollowingValueSlider';

/** The same in every language. */
const NAME = 'ノイズキャンセリングゲイン設定';

const LABELS: Readonly<Record<number, string>> = { 0: '0', 6: '-2', 12: '-4' };
const TITLES = range(13).map((position) => LABELS[position] ?? '');

export const NoiseCancellingGainLink = ({ isEnabled }: { isEnabled: boolean }) =>
  isEnabled && (
    <PressableOpacity onPress={() => navigate('NoiseCancellingGain')} style={styles.link}>
      <Text style={styles.linkText}>{NAME}</Text>
    </PressableOpacity>
  );

const navigationEvents = {
  viewWillFocus: () => {
    NoiseCancellingGainFunc.query().catch(logDebugError);
  },
};

const setGain = (gain: number) => NoiseCancellingGainFunc.mutate(gain, gain).catch(logDebugError);

/** One gain for both channels. */
export function NoiseCancellingGainScreen() {
  useScreenBase({ navigationEvents });
  return (
    <Page title={messages.OP_01_02}>
      <View style={styles.area}>
        <FollowingValueSlider
          name={NAME}
          titles={TITLES}
          position={useNoiseCancellingGain().rchGain}
          onChange={setGain}
        />
      </View>
    </Page>
  );
}

const styles = EStyleSheetWrapper.create({
  link: { padding: 8 },
  linkText: { fontSize: 14, textAlign: 'center', color: '$textPrimary' },
  area: { height: 90, justifyContent: 'center' },
});
