import '../../../simulator/testing/certifiedPhone';
import { screen } from '@testing-library/react-native';
import { after } from '../../../simulator/testing/after';
import { phone } from '../../../simulator/testing/phone';
import { openScreen } from '../../../simulator/testing/screen';
import { sees, tap } from '../../../simulator/testing/user';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { OnboardingFunc } from '../../Logics/Onboarding/OnboardingFunc';
import { getCurrentScreenName } from '../../Utils/navigation';
import { checkCameraFeature } from '../../Utils/Platform';

const CREATED = 'Your hearing profile has been created.';

async function measure(button: string, isFinished: boolean): Promise<void> {
  await tap(button);
  screen.getByRole('button', { name: button, disabled: true });
  if (isFinished) phone.set({ hearingProfiles: phone.state.hearingProfiles + 1 });
  await after(() => phone.foreground());
}

async function isStepOffered(): Promise<boolean> {
  const device = getConnectedDevice();
  const steps = device && OnboardingFunc.initOnboardingList(device);
  await after(() => {});
  return (await steps)?.includes('OnboardingRudi360ra') ?? false;
}

beforeEach(async () => {
  phone.set({ hearingProfiles: 0 });
  await after(() => void checkCameraFeature());
});

test('the menu leads to the phone’s own measurement, which can be cancelled and repeated', async () => {
  await openScreen('Customize', 'LUN6');
  await tap(/360 Reality Audio/);
  await measure('Start Configuration', false);
  expect(sees(CREATED)).toBe(false);
  await measure('Start Configuration', true);
  expect([sees(CREATED), sees('Create Again'), sees('Done')]).toEqual([true, true, false]);
  expect(phone.facilities.internet.requests.filter(({ url }) => url.includes('360ra'))).toEqual([]);
});

test('the onboarding leads there too, unless the phone has a profile', async () => {
  await openScreen('OnboardingRudi360ra', 'OPA1');
  phone.set({ hearingProfiles: 1 });
  expect(await isStepOffered()).toBe(false);
  phone.set({ hearingProfiles: 0 });
  expect(await isStepOffered()).toBe(true);

  await tap('Start Configuration');
  await measure('Start Configuration', true);
  await tap('Done');
  expect(getCurrentScreenName()).toBe('DeviceHome');
});
