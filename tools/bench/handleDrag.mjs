/** How smoothly the response graph follows a finger on a slow phone. */
import { openParametricEditor } from '../browser/equalizerRoad.mjs';
import { openApp } from './appPage.mjs';
import { median } from './median.mjs';

const SLOWED = 4;
const SLOW_FRAME_MS = 20;
const FRAMES = 240;
const DRAGS = 5;

/** In the page: circles round the start with one move in each frame, and gives the frames' lengths. */
async function circle({ x, y, frames }) {
  const nextFrame = () => new Promise(requestAnimationFrame);
  const lengths = [];
  let before = await nextFrame();
  for (let frame = 1; frame <= frames; frame += 1) {
    const angle = (frame * Math.PI) / 60;
    const at = { clientX: x + 90 * Math.sin(angle), clientY: y - 60 * Math.sin(2 * angle) };
    document.dispatchEvent(new MouseEvent('mousemove', { ...at, buttons: 1, bubbles: true }));
    const now = await nextFrame();
    lengths.push(now - before);
    before = now;
  }
  return lengths;
}

async function drag(page) {
  const handle = page.getByRole('radio', { name: 'Band 3' });
  await handle.hover();
  const { x, y, width, height } = await handle.boundingBox();
  await page.evaluate(() => globalThis.phone.calls.splice(0));
  await page.mouse.down();
  const lengths = await page.evaluate(circle, {
    x: x + width / 2,
    y: y + height / 2,
    frames: FRAMES,
  });
  await page.mouse.up();
  const wasHeard = await page.evaluate(() =>
    globalThis.phone.calls.some(({ method }) => method === 'setEqParams'),
  );
  if (!wasHeard) throw new Error('The drag did not reach the device');
  return (100 * lengths.filter((ms) => ms > SLOW_FRAME_MS).length) / FRAMES;
}

export async function slowFramePercent({ browser, app }) {
  // At the true pace, which decides how often the device is written to.
  const page = await openApp(browser, app, 'OPA1', { speed: 1 });
  await openParametricEditor(page);
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  const shares = [];
  for (let run = 0; run < DRAGS; run += 1) shares.push(await drag(page));
  await page.close();
  return median(shares);
}
