/** From the home of a device to the photos of both ears, from which its profile is calculated. */
import assert from 'node:assert/strict';
import { button, pointAt } from './acts.mjs';
import { byId } from './byId.mjs';

/** Only the hollow of the drawn ear has this colour. */
const EAR = [0xb8, 0x78, 0x50];

export const files = (page) => page.evaluate(() => window.phone.facilities.files.uris());
export const bytesOf = async (page, uri) =>
  Buffer.from(await page.evaluate((uri) => [...window.phone.facilities.files.get(uri)], uri));

/** The size of a picture, and the middle of the ear in it. */
const findEar = (page, png) =>
  page.evaluate(
    async ([base64, color]) => {
      const bytes = Uint8Array.from(atob(base64), (sign) => sign.charCodeAt(0));
      const image = await createImageBitmap(new Blob([bytes]));
      const { width, height } = image;
      const context = new OffscreenCanvas(width, height).getContext('2d');
      context.drawImage(image, 0, 0);
      const { data } = context.getImageData(0, 0, width, height);
      let [x, y, count] = [0, 0, 0];
      for (let at = 0; at < width * height; at += 1) {
        // The layer for the fingers brightens the photo a little.
        if (color.some((value, part) => Math.abs(data[4 * at + part] - value - 7) > 9)) continue;
        [x, y, count] = [x + (at % width), y + Math.floor(at / width), count + 1];
      }
      return { x: x / count, y: y / count, width, height };
    },
    [png.toString('base64'), EAR],
  );

async function drag(page, { x, y }, dx, dy) {
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + dx, y + dy, { steps: 4 });
  await page.mouse.up();
}

export async function openFromMenu(page) {
  await byId(page, 'Customize').click();
  await byId(page, 'CustomizeVavid360Ra').click();
}

/** From the camera to the tile, with the guide laid on the ear as it is seen on the screen. */
async function photographEar(page) {
  await button(page, 'Begin capturing').click();
  await page.getByRole('radio', { name: 'Captured photo 5' }).click();
  await button(page, 'Crop selected photo').click();

  const glass = page.getByLabel('Adjust position');
  const box = await pointAt(glass);
  const middle = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
  await page.keyboard.down('Shift');
  await drag(page, middle, 16, 0);
  await page.keyboard.up('Shift');
  const ear = await findEar(page, await glass.screenshot());
  // The keys take it a part of the way.
  await glass.focus();
  for (let step = 0; step < 8; step += 1) await page.keyboard.press('ArrowDown');
  await drag(page, middle, ear.x - ear.width / 2, ear.y - ear.height / 2 - 40);
  await page.mouse.click(middle.x, middle.y);
  await button(page, 'Crop').click();
  await button(page, 'Done').click();

  const file = (await files(page)).findLast((uri) => uri.includes('/crop-'));
  const square = await findEar(page, await bytesOf(page, file));
  assert.equal(square.width, Math.round((960 / box.height) * 120));
  for (const place of [square.x, square.y]) {
    assert.ok(Math.abs(place / square.width - 0.5) < 0.05, JSON.stringify(square));
  }
}

export async function photographEars(page) {
  await openFromMenu(page);
  await page.getByRole('button', { name: /Measure Your Ear Shape/ }).click();

  await button(page, 'Left ear').click();
  await button(page, 'OK').click();
  await page.getByLabel('Distance', { exact: true }).last().fill('-180');
  await page.getByText('Move closer.').waitFor();
  await page.getByLabel('Distance', { exact: true }).last().fill('-260');
  await page.getByText(/to begin\./).waitFor();
  await photographEar(page);
  await button(page, 'Right ear').click();
  await photographEar(page);
}
