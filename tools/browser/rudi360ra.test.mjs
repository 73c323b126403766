/*
 * Follows the photographs of two ears to a sound profile, and the profile to a music app. The app
 * computes and stores the file, the simulated music app reports the length and MD5 of what it
 * received, and both are compared with the stored bytes. A restart then shows that the measurement
 * is kept.
 */
import assert from 'node:assert/strict';
import { createHash } from 'node:crypto';
import { test } from 'node:test';
import { button, restart, untilSeen } from './acts.mjs';
import { bytesOf, files, openFromMenu, photographEars } from './earRoad.mjs';
import { openHome, unfold } from './phonePage.mjs';

const PROFILE = 'file:///data/norvek/files/360ra/hrtf.riff';
for (const [query, app] of [
  ['device=OPA1', 'Wavebay'],
  ['device=LUN6&os=ios', 'Stagelink'],
]) {
  test(`two ears become a profile that ${app} fetches: ${query}`, async (t) => {
    const page = await openHome(t, query);
    await unfold(page, 'The web services', '360 Reality Audio');
    await photographEars(page);

    await button(page, 'Calibration Start').click();
    await button(page, 'Next').click();
    const row = page.getByRole('group', { name: app });
    await row.getByRole('button', { name: 'Optimize' }).click();
    await button(page, 'Open app and optimize').click();
    const profile = await bytesOf(page, PROFILE);
    const digest = createHash('md5').update(profile).digest('hex');
    const musicApp = page.getByRole('dialog', { name: app });
    await musicApp.getByText(`${profile.length} bytes, MD5 ${digest}`).waitFor();
    // The photographs must be gone once the profile has been handed over.
    assert.deepEqual(
      (await files(page)).filter((uri) => uri.endsWith('.png')),
      [],
    );

    await musicApp.getByRole('button', { name: /Norvek/ }).click();
    await row.getByRole('button', { name: 'Re-optimize' }).waitFor();
    // An image element alone proves little; a natural width above 0 means that its picture has
    // loaded.
    await untilSeen([row.locator('img')], ([icon]) => icon.naturalWidth > 0);

    await restart(page);
    await openFromMenu(page);
    await page.getByText(/your measurement data : 1$/).waitFor();
  });
}
