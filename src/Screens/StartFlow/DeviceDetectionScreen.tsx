import { View } from 'react-native';
import { testId } from '../../Components/testId';
import { messages } from '../../Localization/messages';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { useDiscoveredNkDevice } from '../accessors/useDiscoveredNkDevice';
import { useScreenParams } from '../Base/useScreenParams';
import { DeviceList } from './DeviceList';
import { ProgressLine } from './ProgressLine';
import { StartScreen } from './StartScreen';
import { useStartScreen } from './useStartScreen';

const DetectingContent = () => (
  <View style={styles.middle}>
    <ProgressLine text={messages.ME_002} />
  </View>
);

/** Looks for the device behind the audio link. An iPhone may have to ask which of several it is. */
export function DeviceDetectionScreen() {
  useStartScreen('EXIT_APP');
  const { detectionTestDevice = [] } = useScreenParams('DeviceDetection');
  const devices = [...useDiscoveredNkDevice(), ...detectionTestDevice];
  const isPicking = devices.length > 0;
  return (
    <StartScreen testId={testId.deviceDetection} hasMenu={isPicking}>
      {isPicking ? <DeviceList devices={devices} /> : <DetectingContent />}
    </StartScreen>
  );
}

const styles = EStyleSheetWrapper.create({ middle: { flex: 1, justifyContent: 'center' } });
