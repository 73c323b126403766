import 'react-native-gesture-handler/jestSetup';
import type { DragListProps } from '../../src/Components/SortableList/dragging';
import { forceDebugMode } from '../../src/Utils/log';
import { followClock, startPhone, throwCallError } from './phone';

// Its real provider waits for a measurement by the phone before it draws anything.
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

// Dragging takes a real screen: the browser tests do that. Here the rows just stand in their order.
jest.mock('../../src/Components/SortableList/DragList', () => ({
  __esModule: true,
  default: ({ rows }: DragListProps) => rows.map(({ content }) => content),
}));

startPhone();
// Failures that go no further only stand in the app's log: APP_LOG=1 npx jest DeviceHome
if (process.env.APP_LOG) forceDebugMode(true);
followClock();
// The app takes such an error for a failure of the device, and may go on without a word.
afterEach(throwCallError);
