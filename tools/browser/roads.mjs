/** Stretches of the app that tests and measurements pass on the way to their subject. */
import { byId } from './byId.mjs';

const SET_UP = [
  ['AppSetupEula', 'Agree'],
  ['AppSetupPrivacyPolicyText', 'Next'],
  ['AppSetupPrivacyPolicyAgreement', 'Agree'],
  ['AppSetupBluetoothPermission', 'Next'],
  ['AppSetupProductLocator', 'Later'],
];

/** On an English phone that allows every permission. */
export async function passSetUp(page) {
  for (const [step, title] of SET_UP) {
    await byId(page, step).getByText(title, { exact: true }).click();
  }
}

/** Of a device that connects; the settings that it recommends at first are put off. */
export async function awaitHome(page) {
  const home = byId(page, 'DeviceHomeInfo');
  const intro = byId(page, 'OnboardingFirstTime');
  await home.or(intro).first().waitFor();
  if (await intro.count()) await intro.getByRole('button').last().click();
  await home.waitFor();
  return home;
}

/** From the first launch to the home of the linked device. */
export async function reachHome(page) {
  await passSetUp(page);
  await awaitHome(page);
}
