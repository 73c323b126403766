import { fireEvent, render, screen } from '@testing-library/react-native';
import { after } from '../../../simulator/testing/after';
import { openMenu, shown, tap, tapId } from '../../../simulator/testing/areas/menu';
import { phone } from '../../../simulator/testing/phone';
import { testId } from '../../Components/testId';
import { catalogs } from '../../Localization/catalogs';
import { AppStatusFunc } from '../../Logics/AppManager/AppStatusFunc';
import { incrementDebugCounter1 } from '../../Logics/DeveloperSettings/DebugFlags';
import { getCurrentScreenName } from '../../Utils/navigation';
import { useInUtilityMenu } from './useInUtilityMenu';

const back = () => after(() => phone.back());

function HoldingScreen() {
  useInUtilityMenu();
  return null;
}

test.each([
  ['Information', 'FAQ', 'FAQStep1', 'Inquiries'],
  ['Information', 'User Manual', 'UserManual', 'NKP-LUN6'],
  ['Information', 'Software EULA', 'SoftwareLicence', /^Article 1 /],
  ['Information', 'Privacy Policy', 'PrivacyPolicyText', /personal/],
  [
    'App Settings',
    'Data Sharing',
    'PrivacyPolicyAgreement',
    'I agree to provide app usage information',
  ],
])(
  '%s > %s opens, and the back key leads to the menu and no further',
  async (tab, row, route, text) => {
    await openMenu();
    await tap(tab, 'tab');
    await tap(row);
    expect(getCurrentScreenName()).toBe(route);
    screen.getByText(text);
    await back();
    await back();
    expect(getCurrentScreenName()).toBe('Menu');
    await tapId('Close');
  },
);

test('earbuds that are linked meanwhile leave the user where they are until the menu closes', async () => {
  await openMenu();
  await tap('FAQ');
  await tap('NKP-LUN6');
  await after(() => phone.link('LUN1'), 20_000);
  expect(getCurrentScreenName()).toBe('FAQStep2');

  // This screen holds the status too, but it was not the one that took it.
  await tapId('Close');
  expect([getCurrentScreenName(), AppStatusFunc.getRefStatus()]).toEqual([
    'FAQStep1',
    'UTILITY_MENU',
  ]);
  await back();
  await tapId('Close');
  expect(getCurrentScreenName()).toMatch(/^(DeviceHome|Onboarding)/);
  await after(() => phone.unlink('LUN1'), 40_000);
});

test('the status is held from the first menu to the last, also while one closes and another opens', async () => {
  const menus = (...keys: string[]) => (
    <>
      {keys.map((key) => (
        <HoldingScreen key={key} />
      ))}
    </>
  );
  AppStatusFunc.setStatus('ACTIVE');
  const seen: string[] = [];
  const end = AppStatusFunc.setOnAppStatusChanged((status) => seen.push(status));

  const { rerender } = await render(menus('first'));
  await rerender(menus('first', 'second'));
  await rerender(menus('second'));
  await rerender(menus('third'));
  expect(seen).toEqual(['UTILITY_MENU']);
  await rerender(menus());
  expect(seen).toEqual(['UTILITY_MENU', 'ACTIVE']);
  end();
});

test('the hidden rows need exactly seven taps on the firmware version, then seven on the logo in one visit', async () => {
  phone.set({ buildNumber: '189' });
  const unlocks = async (onVersion: number, onLogo: number) => {
    for (let i = 0; i < onVersion; i++) incrementDebugCounter1();
    await tapId('Menu');
    for (let i = 0; i < onLogo; i++) await fireEvent.press(screen.getByLabelText('Norvek'));
    await tap('App Settings', 'tab');
    await tap('Information', 'tab');
    const isUnlocked = screen.queryByText('Developer Mode') !== null;
    screen.getByText(isUnlocked ? '1.0.0 β39' : '1.0.0');
    await tapId('Close');
    return isUnlocked;
  };
  await openMenu();
  await tapId('Close');
  expect([await unlocks(8, 7), await unlocks(7, 6), await unlocks(0, 7)]).toEqual([
    false,
    false,
    false,
  ]);
  expect(phone.storage.get('isActiveDebugSetting')).toBeFalsy();
  expect(await unlocks(7, 7)).toBe(true);
  expect(phone.storage.get('isActiveDebugSetting')).toBe('1');
});

test('a developer switches the background connection and the language, which the menu follows at once', async () => {
  await openMenu();
  await tap('Inquiries');
  expect(screen.queryByText('Parts information')).toBeNull();
  await tap('App Settings', 'tab');

  await tapId('BackgroundConnectionSetting');
  const toggle = () => screen.getByTestId(testId.autoConnectionSetting);
  await after(() => fireEvent(toggle(), 'valueChange', true));
  expect(toggle()).toHaveProp('on', true);
  expect(phone.storage.get('BackgroundConnectionSetting')).toBe('{"isEnabled":true}');
  await tapId('Back');

  await tapId('LanguageSetting');
  screen.getByRole('radio', { name: 'os', checked: true });
  await tap('jp', 'radio');
  await back();
  screen.getByRole('radio', { name: 'jp', checked: true });
  expect(phone.storage.get('LanguageSettings')).toBe('"jp"');
  await tapId('Back');

  await tap(catalogs.jp.FU_UT_01, 'tab');
  await tap(catalogs.jp.FU_UT_05);
  await tap(catalogs.jp.FU_UT_06);
  await tap('NKP-LUN3+');
  expect(shown.opened).toEqual([
    'https://support.norvek.com',
    'https://www.norvek.co.jp/smt/nkj/support/inquiry/product/form.php',
    'https://www.norvek.co.jp/support/parts/search/result/NKP-LUN3plus/',
  ]);
  expect(shown.analytics.events.map(({ name }) => name)).toEqual(['OpenInquiry', 'OpenInquiry']);
});
