import { messages } from '../../Localization/messages';
import type { AlertButton } from '../../Native/facilities/Alerts';
import { phone } from '../../Native/phone';
import { logDebugError } from '../../Utils/log';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';

interface Question {
  title?: string;
  message: string;
  yes: string;
  no?: string;
  /** A yes throws something away. */
  isDestructive?: boolean;
  isNoFirst?: boolean;
}

/**
 * Asks in a system alert before a setting of the connected device is changed. The app cannot close such
 * an alert, so a yes counts only while that device is still the connected one.
 */
export function confirmSetting({
  title = '',
  message,
  yes,
  no = messages.BU_25,
  isDestructive = false,
  isNoFirst = false,
}: Question): Promise<boolean> {
  const deviceId = getConnectedDevice()?.deviceId;
  return new Promise<boolean>((answer) => {
    const agree = () => answer(getConnectedDevice()?.deviceId === deviceId);
    const decline = () => answer(false);
    const buttons: AlertButton[] = [
      { text: yes, style: isDestructive ? 'destructive' : 'default', onPress: agree },
      { text: no, style: 'cancel', onPress: decline },
    ];
    if (isNoFirst) buttons.reverse();
    phone().alerts.alert(title, message, buttons, { cancelable: false, onDismiss: decline });
  }).catch((error) => {
    logDebugError(error);
    return false;
  });
}
