/** How smoothly a control follows a finger on a slow phone. */
import { median } from './median.mjs';

const SLOWED = 4;
const SLOW_FRAME_MS = 20;
const FRAMES = 240;
const DRAGS = 5;

/** In the page: one move in each frame. Gives the frames' lengths. */
async function follow(points) {
  const nextFrame = () => new Promise(requestAnimationFrame);
  const lengths = [];
  let before = await nextFrame();
  for (const at of points) {
    document.dispatchEvent(new MouseEvent('mousemove', { ...at, buttons: 1, bubbles: true }));
    const now = await nextFrame();
    lengths.push(now - before);
    before = now;
  }
  return lengths;
}

async function drag(page, { grip, way, write }) {
  await grip.hover();
  const { x, y, width, height } = await grip.boundingBox();
  const points = Array.from({ length: FRAMES }, (_, frame) => {
    const [right, up] = way(((frame + 1) * Math.PI) / 60);
    return { clientX: x + width / 2 + right, clientY: y + height / 2 - up };
  });
  await page.evaluate(() => globalThis.phone.calls.splice(0));
  await page.mouse.down();
  const lengths = await page.evaluate(follow, points);
  await page.mouse.up();
  const wasHeard = await page.evaluate(
    (name) => globalThis.phone.calls.some(({ method }) => method === name),
    write,
  );
  if (!wasHeard) throw new Error('The drag did not reach the device');
  return (100 * lengths.filter((ms) => ms > SLOW_FRAME_MS).length) / FRAMES;
}

/**
 * Drags `grip` along `way`, which gives [right, up] from the start for an angle that comes full circle
 * every two seconds. `write` is the native call that must come of it. Closes the page.
 */
export async function slowFramePercent(page, gesture) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  const shares = [];
  for (let run = 0; run < DRAGS; run += 1) shares.push(await drag(page, gesture));
  await page.close();
  return median(shares);
}
