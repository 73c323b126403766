import '../../../simulator/testing/iosPhone';
import { screen } from '@testing-library/react-native';
import { after } from '../../../simulator/testing/after';
import { openWizard, press } from '../../../simulator/testing/areas/wizard';
import { phone, wait } from '../../../simulator/testing/phone';
import { loadSetting } from '../../Logics/ProductLocator/ProductLocatorSetting';
import { getCurrentScreenName } from '../../Utils/navigation';

const ALWAYS = 'ios.permission.LOCATION_ALWAYS';

test.each([
  ['goes on by itself once it is given', { [ALWAYS]: 'granted' }, 'AppSetupNotification'],
  ['can be left for later', {}, 'AppSetupProductLocator'],
] as const)('the locator asks for the position at all times, which %s', async (_, given, next) => {
  phone.set({ permissions: {} });
  void loadSetting();
  await wait(10);
  await openWizard('AppSetupProductLocator');
  await press('AppSetupProductLocator', 'Enable');
  expect(screen.queryByText('Later')).toBeNull();

  await press('AlwaysPermissionRequest', 'Open the app settings.');
  await after(() => phone.background());
  phone.set({ permissions: { ...phone.state.permissions, ...given } });
  await after(() => phone.foreground());
  expect(getCurrentScreenName()).toBe(next);

  if (next === 'AppSetupProductLocator') await press('AlwaysPermissionRequest', 'Later');
  expect(getCurrentScreenName()).toBe('AppSetupNotification');
  expect(phone.storage.get('ProductLocatorSettings')).toBe('{"isEnabled":true}');
});
