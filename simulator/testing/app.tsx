/** The whole app in a test, as a user opens it who has passed the set-up. */
import { act, render } from '@testing-library/react-native';
import { App } from '../../src/App';
import { allowBluetooth } from './connection';
import { passSetUp } from './passSetUp';
import { wait } from './phone';

export async function launchApp(ms = 3000) {
  passSetUp();
  allowBluetooth();
  const app = await render(<App />);
  await act(() => wait(ms));
  return app;
}
