/** New firmware, from the panel's offer to the device. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { noteTexts, restart } from './acts.mjs';
import { byId, openHome, unfold } from './phonePage.mjs';
import { awaitHome } from './roads.mjs';

test('LUN6 is updated from a file that has outlived a restart', async (t) => {
  const page = await openHome(t, 'device=LUN6');
  const press = (name) => page.getByRole('button', { name, exact: true }).click();
  await unfold(page, 'The web services', 'Firmware');
  await press('Offer newer firmware');
  await press('Download');
  await press('Yes');
  await page.getByRole('button', { name: 'Update', exact: true }).waitFor();

  // The download is complete by now, since Update has been offered. After the restart the test
  // presses Update without a second Download, so the file must have been kept.
  await restart(page);
  await awaitHome(page);
  await press('Update');
  await press('Yes');
  const restarting = ['The product is restarting.'];
  // Watching begins before Start, because the message may come and go between two looks at the
  // page. The observer keeps it in a set, which is read once the update is over.
  const told = await noteTexts(page, restarting);
  await press('Start');
  await page.getByRole('progressbar', { name: 'Firmware update' }).waitFor();
  await page.getByRole('dialog', { name: 'Firmware update is complete' }).waitFor();
  assert.deepEqual(await told(), restarting);
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();

  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await byId(page, 'FwUpdate').waitFor({ state: 'detached' });
  const { firmware, foreignFiles } = await page.evaluate(
    () => globalThis.phone.device('LUN6').state,
  );
  // Both parts must carry the new version, and the device must have met no foreign files.
  assert.deepEqual([firmware.primary, firmware.secondary, foreignFiles], [0x1012, 0x1012, []]);
});

test('a guide with a picture shows its last button whole on a short phone', async (t) => {
  const page = await openHome(t, 'device=QEN2&panel=0', { width: 320, height: 568 });
  const press = (name) => page.getByRole('button', { name, exact: true }).click();
  // Set in the phone's state and followed by a restart, so the app starts with the newer version
  // already on offer.
  await page.evaluate(() => globalThis.phone.set({ latestFirmware: { QEN2: 0x1007 } }));
  await restart(page);
  await awaitHome(page);
  for (const name of ['Download', 'Yes', 'Update', 'Yes', 'Start']) await press(name);
  await page.getByText('Perform the following operations.').waitFor();
  const cancel = page.getByRole('dialog').getByRole('button', { name: 'Cancel', exact: true });
  // Probes 2 pixels above the lower edge, where a cut would show first. On this screen of 568
  // pixels, a button ending at 580 would be probed at 578, outside the view, and the result would
  // be false.
  const isWhole = await cancel.evaluate((button) => {
    const { left, width, bottom } = button.getBoundingClientRect();
    return button.contains(document.elementFromPoint(left + width / 2, bottom - 2));
  });
  assert.equal(isWhole, true);
});
