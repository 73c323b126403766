import { devicePhone } from './device/devicePhone';
import { hasMakersModules } from './device/modules/makersModules';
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

// The bundler leaves the simulation out of a release only while `__DEV__` stands here.
installPhone(__DEV__ && !hasMakersModules() ? withSimulatedDevices() : phone);
