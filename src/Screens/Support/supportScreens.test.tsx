import { act, fireEvent, screen } from '@testing-library/react-native';
import { after } from '../../../simulator/testing/after';
import { shown, tap, tapId } from '../../../simulator/testing/areas/menu';
import { alertMessages } from '../../../simulator/testing/observed';
import { phone } from '../../../simulator/testing/phone';
import { openScreen } from '../../../simulator/testing/screen';
import { catalogs } from '../../Localization/catalogs';
import { LanguageSettingFunc } from '../../Logics/LanguageSetting/LanguageSettingFunc';
import { getCurrentScreenName, navigate } from '../../Utils/navigation';

const CONSENT = 'FirebaseAnalyticsCollectionEnabled';

afterEach(async () => {
  phone.facilities.faults.storage = false;
  await after(() => LanguageSettingFunc.setSetting('os'));
});

describe('data sharing', () => {
  const toggle = () => screen.getByLabelText('I agree to provide app usage information');
  const flip = () => after(() => fireEvent(toggle(), 'valueChange', true));

  test('a change reaches the analytics client and the storage', async () => {
    phone.storage.set(CONSENT, 'TRUE');
    await openScreen('PrivacyPolicyAgreement', 'LUN6');
    expect(toggle().props).toMatchObject({ on: true });
    await flip();
    expect([shown.analytics.enabled, phone.storage.get(CONSENT)]).toEqual([false, 'false']);
    await flip();
    expect([shown.analytics.enabled, phone.storage.get(CONSENT)]).toEqual([true, 'true']);
    expect(shown.analytics.properties).toMatchObject({ first_session: 'false' });
    await tap('Tap here to review the Privacy Policy.');
    expect(getCurrentScreenName()).toBe('PrivacyPolicyText');
  });

  test('the switch waits for the stored answer, and a failed read shows no consent', async () => {
    phone.storage.set(CONSENT, 'true');
    await openScreen('Help', 'LUN6');
    phone.facilities.faults.storage = true;
    await act(async () => navigate('PrivacyPolicyAgreement'));
    expect(toggle().props).toMatchObject({ enabled: false });
    await after(() => {});
    expect(toggle().props).toMatchObject({ on: false, enabled: true });
  });
});

describe('help', () => {
  test.each([
    [0, 'NKP-LUN7', 'NKP-LUN7/'],
    [4, 'NKP-LUN7_GX', 'NKP-LUN7Q2'],
  ])('LUN7 in colour %i opens the pages of its edition', async (colorId, name, parts) => {
    await openScreen('Help', 'LUN7', { colorId });
    expect(screen.queryByText('Parts information')).toBeNull();
    await after(() => LanguageSettingFunc.setSetting('jp'));
    shown.opened.length = 0;
    for (const id of ['FU_UT_04', 'FU_UT_03', 'FU_UT_06'] as const) await tap(catalogs.jp[id]);
    expect(shown.opened.map((url) => new URL(url).pathname)).toEqual([
      `/document/${name}/Default.html`,
      `/document/${name}-faq/Default.html`,
      `/support/parts/search/result/${parts}`,
    ]);
  });

  test('the questions of an older model open in the app and close back to here', async () => {
    await openScreen('Help', 'ORB8');
    await tap('FAQ');
    await tap('How do I reset the product?');
    await tapId('Close');
    expect(getCurrentScreenName()).toBe('Help');
    expect(shown.analytics.events.at(-1)?.parameters).toMatchObject({
      device: 'NKP-ORB8',
      isDetect: false,
    });
  });

  test('without a device there is no manual', async () => {
    await openScreen('UserManual', 'ORB8');
    await after(() => phone.unlink('ORB8'), 40_000);
    await after(() => navigate('Help'));
    await tap('FAQ');
    await tap('User Manual');
    expect([getCurrentScreenName(), alertMessages()]).toEqual(['Help', ['No Data']]);
  });
});

test('the quick guide pages forth and back, and only its header leaves it', async () => {
  await openScreen('QuickGuide', 'QEN4');
  const page = (name: string) => screen.getByRole('heading', { name });
  page('Charging');
  for (let i = 0; i < 10; i++) await tap('Next');
  page('Presets against noise');
  screen.getByText('Reduces noise such as from engines in an airplane.');
  expect(screen.queryByText('Next')).toBeNull();

  await after(() => phone.back());
  await tapId('Back');
  page('Switching modes');
  screen.getByText('Noise-Cancelling');
  await tapId('Close');
  expect(getCurrentScreenName()).toBe('Splash');

  await after(() => navigate('QuickGuide'));
  page('Charging');
  await tapId('Back');
  expect(getCurrentScreenName()).toBe('Splash');
});
