import { View } from 'react-native';
import { Text } from '../../Components/Text';
import { setPresetTestId, testId } from '../../Components/testId';
import { messages } from '../../Localization/messages';
import { ConnectionErrorType } from '../../Logics/ConnectionManager/ConnectionManagerContext';
import { ConnectionManagerFunc } from '../../Logics/ConnectionManager/ConnectionManagerFunc';
import { navigateToDeviceFaq } from '../../Logics/SupportContents/deviceSupport';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';
import { isAndroid } from '../../Utils/Platform';
import { useScreenParams } from '../Base/useScreenParams';
import { DevicePicture } from './DevicePicture';
import { OutlinedRow } from './OutlinedRow';
import { RetryLayout } from './RetryLayout';
import { StartScreen } from './StartScreen';
import { texts } from './texts';
import { useStartScreen } from './useStartScreen';

const { ConnectionError, ConnectionLimitError, EdrBleNotMatchedError } = ConnectionErrorType;

/** An iPhone reaches these models by itself; for the others the pairing has to be made anew. */
const isReachedByItself = ({ supportFeatures }: DeviceModelInfo) =>
  isAndroid() ||
  supportFeatures.autoConnectionForegroundIos?.() ||
  supportFeatures.gattOverEdrIos?.() ||
  false;

function reasonOf(errorType: ConnectionErrorType, modelInfo?: DeviceModelInfo): string {
  if (errorType === ConnectionLimitError) return messages.ME_205;
  return !modelInfo || isReachedByItself(modelInfo) ? '' : messages.ME_172;
}

/** Connects the same device again where that can help, and looks for one anew otherwise. */
function retry(errorType: ConnectionErrorType, modelInfo?: DeviceModelInfo): void {
  const needsDetection =
    !modelInfo ||
    errorType === ConnectionLimitError ||
    (errorType === EdrBleNotMatchedError && !isAndroid()) ||
    !isReachedByItself(modelInfo);
  if (needsDetection) ConnectionManagerFunc.retryToDetect();
  else ConnectionManagerFunc.retryToConnect();
}

interface Props {
  errorType: ConnectionErrorType;
  modelInfo?: DeviceModelInfo | undefined;
}

function ConnectionFailureComponent({ errorType, modelInfo }: Props) {
  const reason = reasonOf(errorType, modelInfo);
  return (
    <RetryLayout
      testId={setPresetTestId(errorType)}
      onPressRetry={() => retry(errorType, modelInfo)}
    >
      <Text style={texts.failure}>{messages.ME_FW_28}</Text>
      {reason !== '' && <Text style={texts.explanation}>{reason}</Text>}
      {modelInfo && errorType !== ConnectionLimitError && (
        <OutlinedRow
          title={messages.BU_56_04}
          leads={modelInfo.hasWebFaq ? 'browser' : 'right'}
          onPress={() => navigateToDeviceFaq(modelInfo)}
        />
      )}
    </RetryLayout>
  );
}

/** A failure that names no device still leaves the user a way on: looking for one again. */
export function ConnectionFailureScreen() {
  useStartScreen('EXIT_APP');
  const { errorInfo } = useScreenParams('ConnectionFailure');
  const { errorType = ConnectionError, targetDevice } = errorInfo ?? {};
  return (
    <StartScreen testId={testId.connectionFailure}>
      {targetDevice ? (
        <DevicePicture device={targetDevice} style={styles.picture} />
      ) : (
        <View style={styles.picture} />
      )}
      <ConnectionFailureComponent errorType={errorType} modelInfo={targetDevice?.modelInfo} />
    </StartScreen>
  );
}

const styles = EStyleSheetWrapper.create({
  picture: {
    alignSelf: 'center',
    width: 120,
    height: 120,
    marginTop: 60,
    marginBottom: 16,
    opacity: 0.5,
  },
});
