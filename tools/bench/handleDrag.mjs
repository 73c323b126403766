import { openParametricEditor } from '../browser/equalizerRoad.mjs';
import { openApp } from './appPage.mjs';
import { slowFramePercent } from './slowFrames.mjs';

/** A handle of the response graph circles round its place. */
export async function slowFramesOfGraph({ browser, app }) {
  // At the true pace, which decides how often the device is written to.
  const page = await openApp(browser, app, 'OPA1', { speed: 1 });
  await openParametricEditor(page);
  return slowFramePercent(page, {
    grip: page.getByRole('radio', { name: 'Band 3' }),
    way: (angle) => [90 * Math.sin(angle), 60 * Math.sin(2 * angle)],
    write: 'setEqParams',
  });
}
