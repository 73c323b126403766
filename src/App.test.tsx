import { act, fireEvent, render } from '@testing-library/react-native';
import { phone, wait } from '../simulator/testing/phone';
import { App } from './App';
import { AppStatusFunc } from './Logics/AppManager/AppStatusFunc';
import { getCurrentScreenName } from './Utils/navigation';

const status = AppStatusFunc.getRefStatus;
const { shown } = phone.facilities;

test('the splash leads on, and again when the app is opened after it was left', async () => {
  const app = await render(<App />);
  expect([getCurrentScreenName(), status()]).toEqual(['Splash', 'LAUNCHING']);
  // The system's picture stays until the logo is drawn in its place, and the hold begins then.
  await act(() => wait(300));
  expect(shown.bootSplash).toBe(true);
  const [logo] = app.container.queryAll(({ type }) => type === 'Image');
  if (logo) await fireEvent(logo, 'loadEnd');
  await act(() => wait(790));
  expect([shown.bootSplash, status()]).toEqual([false, 'LAUNCHING']);
  await act(() => wait(600));
  expect(status()).toBe('SETUP');

  await app.unmount();
  expect(getCurrentScreenName()).toBe('');
  await render(<App />);
  expect([getCurrentScreenName(), status()]).toEqual(['Splash', 'LAUNCHING']);
  await act(() => phone.back());
  expect(shown.appOpen).toBe(true);
  await act(() => wait(1400));
  expect(status()).toBe('SETUP');
});
