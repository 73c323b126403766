import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { offers } from '../../DeviceUtils/DeviceUtils';
import { DeviceColor } from '../DeviceColor/DeviceColor';

export const BudsTimerUtils = {
  isSupport: offers((features) => features.budsTimer),
  /** Nothing for a model whose sounds have no names of their own. */
  getAlarmSoundLabels: (device: NkDevice | null | undefined): string[] | undefined =>
    device?.modelInfo.supportFeatures.budsTimerSoundLabels?.(
      DeviceColor.getColorId(device.deviceId),
    ),
};
