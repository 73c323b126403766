import 'react-native-gesture-handler/jestSetup';
import { followClock, startPhone } from './phone';

// Its real provider waits for a measurement by the phone before it draws anything.
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

startPhone();
followClock();
