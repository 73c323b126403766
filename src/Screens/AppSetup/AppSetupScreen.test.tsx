import { after } from '../../../simulator/testing/after';
import { openWizard, press } from '../../../simulator/testing/areas/wizard';
import { phone, wait } from '../../../simulator/testing/phone';
import { AppStatusFunc } from '../../Logics/AppManager/AppStatusFunc';
import { loadSetting } from '../../Logics/ProductLocator/ProductLocatorSetting';
import { getCurrentScreenName } from '../../Utils/navigation';

const stored = () => phone.storage.get('ProductLocatorSettings');

const LOCATION = 'android.permission.ACCESS_COARSE_LOCATION';
const LOCATION_ALWAYS = 'android.permission.ACCESS_BACKGROUND_LOCATION';

beforeEach(async () => {
  // A welcome of the case before may still be running out.
  await wait(3000);
  phone.set({ permissions: {}, permissionAnswer: 'allow' });
});

test('the policy can be read again from the page that asks for the consent', async () => {
  await openWizard();
  await press('AppSetupEula', 'Agree');
  await press('AppSetupPrivacyPolicyText', 'Next');
  await press('AppSetupPrivacyPolicyAgreement', 'I agree to provide app usage information.');
  await press('AppSetupPrivacyPolicyAgreement', 'Tap here to review the Privacy Policy.');
  expect(getCurrentScreenName()).toBe('AppSetupPrivacyPolicy');

  await press('AppSetupPrivacyPolicyText', 'Next');
  await press('AppSetupPrivacyPolicyAgreement', 'Agree');
  expect(getCurrentScreenName()).toBe('AppSetupBluetoothPermission');
  // The page was a fresh one, with its box ticked again.
  expect(phone.storage.get('FirebaseAnalyticsCollectionEnabled')).toBe('true');
});

test('a refused permission keeps the page, and one given in the settings leads on', async () => {
  phone.setPermissions('deny');
  await openWizard('AppSetupBluetoothPermission');
  await press('AppSetupBluetoothPermission', 'Next');
  await press('AppSetupBluetoothPermission', 'Next');
  expect(getCurrentScreenName()).toBe('AppSetupBluetoothPermission');

  await after(() => phone.background());
  phone.setPermissions('allow');
  await after(() => phone.foreground());
  expect(getCurrentScreenName()).toBe('AppSetupProductLocator');
});

test('the press and the return of the app go on from the locator only once', async () => {
  phone.set({ permissions: { [LOCATION]: 'denied', [LOCATION_ALWAYS]: 'granted' } });
  void loadSetting();
  await wait(10);
  await openWizard('AppSetupProductLocator');
  // The dialog closes: both see the permission, the return half a second later than the press.
  await press('AppSetupProductLocator', 'Enable', 300);
  expect(getCurrentScreenName()).toBe('AppSetupNotification');
  await press('AppSetupNotification', 'Next', 600);
  expect(getCurrentScreenName()).toBe('AppSetupWelcome');
  expect(stored()).toBe('{"isEnabled":true}');
});

test.each([
  ['was decided before', { notifications: 'granted' }],
  ['is answered now', {}],
] as const)('the welcome ends when the notification permission %s', async (_, permissions) => {
  phone.set({ permissions });
  await openWizard('AppSetupProductLocator');
  await press('AppSetupProductLocator', 'Later', 1900);
  expect([getCurrentScreenName(), AppStatusFunc.getRefStatus()]).toEqual([
    'AppSetupWelcome',
    'SETUP',
  ]);
  expect(phone.storage.get('app_tutorial_flag')).toBe('1');
  await after(() => {}, 200);
  expect(AppStatusFunc.getRefStatus()).toBe('ACTIVE');
  expect(stored()).toBe('{"isEnabled":false}');
});
