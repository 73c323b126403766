import { deviceAppearance } from './deviceAppearance';

let mockScheme = 'light';
jest.mock('react-native/Libraries/Utilities/NativeAppearance', () => ({
  __esModule: true,
  default: {
    getColorScheme: () => mockScheme,
    setColorScheme: () => {},
    addListener: () => {},
    removeListeners: () => {},
  },
}));

test('an Android phone that turned dark while the app had no screen is found dark', () => {
  expect(deviceAppearance.colorScheme).toBe('light');
  // Without a screen, no event tells of it.
  mockScheme = 'dark';
  expect(deviceAppearance.colorScheme).toBe('dark');
});
