import { render } from '@testing-library/react-native';
import { deviceWindow, useFollowBars } from './deviceWindow';

let mockInsets = { top: 32, bottom: 48 };
jest.mock('react-native-safe-area-context', () => ({
  // As in a process that began without a screen.
  initialWindowMetrics: null,
  useSafeAreaInsets: () => mockInsets,
}));

function Screen() {
  useFollowBars();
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
