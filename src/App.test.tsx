import { act, render } from '@testing-library/react-native';
import { phone, wait } from '../simulator/testing/phone';
import { App } from './App';
import { AppStatusFunc } from './Logics/AppManager/AppStatusFunc';
import { getCurrentScreenName } from './Utils/navigation';

const status = AppStatusFunc.getRefStatus;

test('the splash leads on, and again when the app is opened after it was left', async () => {
  const app = await render(<App />);
  expect([getCurrentScreenName(), status()]).toEqual(['Splash', 'LAUNCHING']);
  await act(() => wait(790));
  expect(status()).toBe('LAUNCHING');
  await act(() => wait(600));
  expect(status()).toBe('SETUP');

  await app.unmount();
  expect(getCurrentScreenName()).toBe('');
  await render(<App />);
  expect([getCurrentScreenName(), status()]).toEqual(['Splash', 'LAUNCHING']);
  await act(() => phone.back());
  expect(phone.facilities.shown.appOpen).toBe(true);
  await act(() => wait(1400));
  expect(status()).toBe('SETUP');
});
