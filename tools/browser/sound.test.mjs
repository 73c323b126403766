import { test } from 'node:test';
import { drag, leave, untilSeen } from './acts.mjs';
import { byId, openHome } from './phonePage.mjs';

/** Waits until a part of ORB6's record has this value. */
const deviceHas = (page, part, field, value) =>
  page.waitForFunction(
    ([part, field, value]) => globalThis.phone.device('ORB6').state[part][field] === value,
    [part, field, value],
  );

test('from the home through the menu to the ambience and the volume', async (t) => {
  const page = await openHome(t, 'device=ORB6');
  await page.evaluate(() => globalThis.phone.device('ORB6').change({ media: { playing: true } }));
  await byId(page, 'Customize').click();
  await byId(page, 'CustomizeAmbienceControl').click();
  await byId(page, 'HEAR_THROUGH').click();
  await deviceHas(page, 'ambience', 'mode', 1);

  // Anew, so that the slider is laid out while its screen slides in.
  await leave(page, 'Back');
  await byId(page, 'CustomizeAmbienceControl').getByText('Hear-Through').click();
  await drag(page, page.getByRole('slider', { name: 'Hear-Through' }), 15, 0);
  await deviceHas(page, 'ambience', 'level', 6);
  await leave(page, 'Back');

  await byId(page, 'CustomizeVolumeStep').click();
  await page.getByRole('radio', { name: '64steps' }).click();
  const fader = page.getByRole('slider', { name: 'Volume' }).last();
  await fader.and(page.locator('[aria-valuenow="32"]')).waitFor();
  await drag(page, fader, 0, -80);
  await untilSeen([fader], ([fader]) => {
    const level = Number(fader.ariaValueNow);
    return level > 40 && globalThis.phone.device('ORB6').state.volume.level === level;
  });
});
