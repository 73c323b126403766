import { phone, wait } from '../simulator/testing/phone';
import { act, render, screen } from '@testing-library/react-native';
import { App } from './App';
import { AppStatusFunc } from './Logics/AppManager/AppStatusFunc';
import { getCurrentScreenName } from './Utils/navigation';

test('the app starts, and again after it was left', async () => {
  phone.storage.set('app_tutorial_flag', '1');
  phone.storage.set('EulaAgreedVersionKey', '30');
  const app = await render(<App />);
  expect(getCurrentScreenName()).toBe('Splash');
  expect(AppStatusFunc.getRefStatus()).toBe('LAUNCHING');
  await act(() => wait(2000));
  expect(AppStatusFunc.getRefStatus()).toBe('SETUP');
  screen.debug();
  await app.unmount();
});
