import { screen } from '@testing-library/react-native';
import { press } from '../../../simulator/testing/areas/wizard';
import { mountScreens } from '../../../simulator/testing/mountScreens';
import { phone } from '../../../simulator/testing/phone';
import { legalTexts } from '../../Content/Legal/LegalTexts';
import { provideLegalTexts } from '../../Localization/messages';
import { AppSetup } from '../../Logics/AppManager/AppSetup';
import { AppStatusFunc } from '../../Logics/AppManager/AppStatusFunc';
import { AppStatus } from '../../Logics/AppManager/AppStatusState';

const LICENCE = 'EulaAgreedVersionKey';
const POLICY = 'PrivacyPolicyReadVersionKey';
const CONSENT = 'FirebaseAnalyticsCollectionEnabled';

provideLegalTexts(legalTexts);

const stored = () => [LICENCE, POLICY, CONSENT].map((key) => phone.storage.get(key));

/** For a user who once agreed to give usage data. */
async function openWith({ isPolicyNew }: { isPolicyNew: boolean }): Promise<void> {
  phone.storage.set(LICENCE, '29');
  phone.storage.set(POLICY, isPolicyNew ? '9' : '10');
  phone.storage.set(CONSENT, 'true');
  // The record is read once, at the launch.
  jest.spyOn(AppSetup, 'hasNewPrivacyPolicy').mockReturnValue(isPolicyNew);
  await mountScreens('AppSetupUpdated');
  AppStatusFunc.setStatus(AppStatus.SETUP);
}

test('a new licence alone takes one page and leaves the consent as it was', async () => {
  await openWith({ isPolicyNew: false });
  await press('AppSetupEula', 'Agree', 10);
  expect(AppStatusFunc.getRefStatus()).toBe('ACTIVE');
  expect(stored()).toEqual(['30', '10', 'true']);
});

test('a new policy counts as read only once the consent was asked again', async () => {
  await openWith({ isPolicyNew: true });
  await press('AppSetupEula', 'Agree');
  screen.getByText('Please review Norvek’s updated Privacy Policy.');
  await press('AppSetupPrivacyPolicyText', 'Next');
  expect(AppStatusFunc.getRefStatus()).toBe('SETUP');
  expect(stored()).toEqual(['30', '9', 'true']);

  await press('AppSetupPrivacyPolicyAgreement', 'I agree to provide app usage information.');
  await press('AppSetupPrivacyPolicyAgreement', 'Agree', 10);
  expect(AppStatusFunc.getRefStatus()).toBe('ACTIVE');
  expect(stored()).toEqual(['30', '10', 'false']);
});
