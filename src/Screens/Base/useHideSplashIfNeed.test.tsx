import { act, render } from '@testing-library/react-native';
import { after } from '../../../simulator/testing/after';
import { launchApp } from '../../../simulator/testing/app';
import { allowLocator } from '../../../simulator/testing/areas/locator';
import { settleIn } from '../../../simulator/testing/connection';
import { phone, wait } from '../../../simulator/testing/phone';
import { App } from '../../App';
import { getCurrentScreenName } from '../../Utils/navigation';

test('the launch picture leaves whichever screen the app comes back to', async () => {
  phone.storage.set('ProductLocatorSettings', '{"isEnabled":true}');
  const app = await launchApp();
  allowLocator();
  // The locator looks at its permission when the app comes to the front.
  await after(() => phone.background());
  await after(() => phone.foreground());
  await after(() => phone.link('LUN6'), 30_000);
  await app.unmount();
  await act(() => phone.back());
  phone.unlink('LUN6');
  await wait(20_000);

  // The device comes back while no screen is open, and the user opens the app at once.
  phone.device('LUN6').fault({ delayMs: 500 });
  phone.link('LUN6');
  await settleIn('SYNCHRONIZING');
  phone.foreground();
  await render(<App />);
  const seen = () => [getCurrentScreenName(), phone.facilities.shown.bootSplash];
  await act(() => wait(100));
  expect(seen()).toEqual(['DeviceConnection', true]);
  await act(() => wait(1000));
  expect(seen()).toEqual(['DeviceConnection', false]);
});
