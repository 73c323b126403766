import { NativeModules } from 'react-native';
import { devicePhone } from './device/devicePhone';
import { installPhone } from './phone';

const phone = devicePhone();

/**
 * The maker's Bluetooth modules are delivered separately. A development build without them takes the
 * simulated ones, so that the app can still be tried on a phone.
 */
function withSimulatedDevices() {
  const { simulatedModules } =
    require('../../simulator/onPhone') as typeof import('../../simulator/onPhone');
  return simulatedModules(phone);
}

installPhone(__DEV__ && !NativeModules.GaiaV3Module ? withSimulatedDevices() : phone);
