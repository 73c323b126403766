import { render } from '@testing-library/react-native';
import { wait } from '../../../simulator/testing/phone';
import { deviceWindow, useFollowBars, useStayAwake } from './deviceWindow';

let mockInsets = { top: 32, bottom: 48 };
jest.mock('react-native-safe-area-context', () => ({
  // As in a process that began without a screen.
  initialWindowMetrics: null,
  useSafeAreaInsets: () => mockInsets,
}));

/** As the library does on Android: only its first tag reaches a window. */
const mockTags = new Set<string>();
let mockLit = false;
jest.mock('expo-keep-awake', () => ({
  activateKeepAwakeAsync: async (tag: string) => {
    if (mockTags.size === 0) mockLit = true;
    mockTags.add(tag);
  },
  deactivateKeepAwake: async (tag: string) => {
    if (mockTags.delete(tag) && mockTags.size === 0) mockLit = false;
  },
}));

function Screen() {
  useFollowBars();
  useStayAwake();
  return null;
}

test('learns the bars from the first screen, and tells when they change', async () => {
  const told: object[] = [];
  deviceWindow.addListener(() => told.push(deviceWindow.bars()));
  const screen = await render(<Screen />);
  mockInsets = { top: 32, bottom: 24 };
  await screen.rerender(<Screen />);
  expect(told).toMatchObject([
    { status: 32, softMenu: 48 },
    { status: 32, softMenu: 24 },
  ]);
});

test('a new window stays lit for as long as the former one was to', async () => {
  const openNewWindow = async () => {
    mockLit = false;
    await render(<Screen />);
    await wait(10);
    return mockLit;
  };
  deviceWindow.keepAwake(true);
  await wait(10);
  expect(await openNewWindow()).toBe(true);
  deviceWindow.keepAwake(false);
  await wait(10);
  expect([mockLit, await openNewWindow()]).toEqual([false, false]);
});
