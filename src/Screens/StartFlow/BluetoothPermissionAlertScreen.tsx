import { PageButton } from '../../Components/Buttons/PageButton';
import { Text } from '../../Components/Text';
import { testId } from '../../Components/testId';
import { messages } from '../../Localization/messages';
import { requestBluetoothPermission } from '../../Logics/Permissions/Permissions';
import { logDebugError } from '../../Utils/log';
import { useScreenParams } from '../Base/useScreenParams';
import { AlertScreen } from './AlertScreen';
import { bluetoothPermissionMessage, OLD_ANDROID } from './bluetoothPermissionMessage';
import { texts } from './texts';
import { useStartScreen } from './useStartScreen';

const allow = () => {
  requestBluetoothPermission().catch(logDebugError);
};

export function BluetoothPermissionAlertScreen() {
  useStartScreen('EXIT_APP');
  const { testParam } = useScreenParams('BluetoothPermissionAlert');
  const id =
    testParam === OLD_ANDROID ? 'bluetoothPermissionAlertOldAndroid' : 'bluetoothPermissionAlert';
  return (
    <AlertScreen testId={testId[id]}>
      <Text style={texts.request}>{bluetoothPermissionMessage(testParam)}</Text>
      <PageButton title={messages.BU_07} onPress={allow} />
    </AlertScreen>
  );
}
