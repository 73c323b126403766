import { byId } from '../browser/byId.mjs';
import { openApp } from './appPage.mjs';
import { slowFramePercent } from './slowFrames.mjs';

/** The volume fader goes up and down through nearly all of its 64 steps. */
export async function slowFramesOfFader({ browser, app }) {
  const page = await openApp(browser, app, 'ORB6', { speed: 1 });
  await page.evaluate(() => globalThis.phone.device('ORB6').change({ media: { playing: true } }));
  await byId(page, 'Customize').click();
  await byId(page, 'CustomizeVolumeStep').click();
  await page.getByRole('radio', { name: '64steps' }).click();
  const grip = page.getByRole('slider', { name: 'Volume' }).last();
  await grip.and(page.locator('[aria-valuenow="32"]')).waitFor();
  const track = await grip.locator('xpath=preceding-sibling::*').boundingBox();
  return slowFramePercent(page, {
    grip,
    way: (angle) => [0, 0.48 * track.height * Math.sin(angle)],
    write: 'setVolumeLevel',
  });
}
