/*
 * Follows changes to a device's connections through the app's own screens, and judges them by what
 * the screens show afterwards. Both tests go from the home into the device's settings, confirm a
 * dialog, and end on the state that the change must lead to: a home without an audio connection,
 * or a setting that reads ON.
 */
import { test } from 'node:test';
import { button } from './acts.mjs';
import { byId, openHome } from './phonePage.mjs';

async function tapAll(page, ...ids) {
  // One after the other, since a tap can open the screen that holds the next control.
  for (const id of ids) await byId(page, id).click();
}

test('a second source is paired, and this phone leaves the device to it', async (t) => {
  const page = await openHome(t, 'device=ORB6');
  await tapAll(page, 'Customize', 'SystemTab', 'CustomizeMultipointManagement');
  await byId(page, 'MultipointManagementAdd').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Enable Multipoint' }).click();
  await page.getByText('Connected with Living Room TV.').waitFor();
  await button(page, 'Done').click();
  await page.getByRole('group', { name: 'Living Room TV' }).getByText('Calls').waitFor();

  await page.getByRole('group', { name: 'My Phone' }).getByText('Disconnect').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Disconnect' }).click();
  await byId(page, 'NoA2dpConnection').waitFor();
});

test('after the switch to LE Audio the app finds its way home', async (t) => {
  const page = await openHome(t, 'device=LUN7');
  await tapAll(page, 'Customize', 'CustomizeLea');
  await button(page, 'Close').click();
  await byId(page, 'ToggleLeaSetting').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'Restart' }).click();
  await page.getByText('Connect via LE Audio').waitFor();
  await button(page, 'Close').click();
  // The notice must be gone before the next tap, which is meant for the home.
  await page.getByText('Precautions for Use').waitFor({ state: 'detached' });
  await tapAll(page, 'Customize');
  await byId(page, 'CustomizeLea').getByText('ON').waitFor();
});
