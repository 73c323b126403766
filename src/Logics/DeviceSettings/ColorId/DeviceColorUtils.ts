import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { DeviceColor } from '../DeviceColor/DeviceColor';

const model = () => getConnectedDevice()?.modelInfo;

/** The colours of the connected device. */
export const DeviceColorUtils = {
  getNumOfColorOptions: (): number => model()?.numOfColorOptions ?? 1,
  hasLimitedColor: (): boolean => model()?.hasLimitedColor ?? false,
  /** The device does not know its colour: the user chooses it in the app. */
  isColorSelectModel: (): boolean => model()?.supportColorOptions ?? false,
  getConnectedDeviceColorId: (): number =>
    DeviceColor.getColorId(getConnectedDevice()?.deviceId ?? ''),
};
