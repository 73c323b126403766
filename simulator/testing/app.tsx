/** The whole app in a test, as a user opens it who has passed the set-up. */
import { act, render } from '@testing-library/react-native';
import { App } from '../../src/App';
import { allowBluetooth } from './connection';
import { phone, wait } from './phone';

export async function launchApp(ms = 3000) {
  phone.storage.set('app_tutorial_flag', '1');
  phone.storage.set('EulaAgreedVersionKey', '30');
  phone.storage.set('PrivacyPolicyReadVersionKey', '10');
  allowBluetooth();
  const app = await render(<App />);
  await act(() => wait(ms));
  return app;
}
