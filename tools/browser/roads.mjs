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

/** From the first launch to the home of the linked device. */
export async function reachHome(page) {
  await passSetUp(page);
  await byId(page, 'DeviceHomeInfo').waitFor();
}
