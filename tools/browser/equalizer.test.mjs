/** The equalizers under a real mouse, and a shared picture with real pixels. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { button, drag, hold, leave, letPass, restart, untilSeen } from './acts.mjs';
import { openParametricEditor } from './equalizerRoad.mjs';
import { byId, openHome } from './phonePage.mjs';

/** Waits until the device's current bank passes a test, and gives that bank. */
async function bankWhen(page, code, passes) {
  // Source text, not a value: it is put together here and evaluated in the page. The test function
  // travels as text too, so it can use only its argument and the page's globals, never variables
  // of the calling test.
  const bank = `(({ banks, bank }) => banks[bank])(phone.device('${code}').state.eq)`;
  await page.waitForFunction(`(${passes})(${bank})`);
  return page.evaluate(bank);
}

async function chooseInMenu(page, entry) {
  await byId(page, 'DotsButton').click();
  // The sheet takes no choice while it moves in.
  await button(page, entry).waitFor();
  await letPass(page, 1000);
  await button(page, entry).click();
}

test('a slider plays while it is dragged, and the device keeps the result', async (t) => {
  const page = await openHome(t, 'device=ORB6');
  await byId(page, 'EqualizerSettingCardSetting').click();
  const knob = page.getByRole('slider', { name: '1kHz' });
  // With force, Playwright skips its checks for a control that is covered or still moving.
  await knob.click({ force: true });
  await hold(page, knob, 0, -60);
  // Runs while the mouse button is still down, so it proves that the device follows the drag and
  // not just the release. The slider counts half units: a value of 4 must stand beside a gain of
  // 2.
  await untilSeen([knob], ([knob]) => {
    const { banks, bank } = globalThis.phone.device('ORB6').state.eq;
    const steps = Number(knob.ariaValueNow);
    return steps >= 4 && banks[bank].gains[2] === steps / 2;
  });
  await page.mouse.up();
  // Undo comes only after the bank is saved, so it has a finished change to take back.
  await bankWhen(page, 'ORB6', ({ saved }) => saved);
  await button(page, 'Undo').click({ delay: 100 });
  await bankWhen(page, 'ORB6', ({ gains }) => gains[2] === 0);
});

test('a dragged handle shapes a curve that comes back from its shared picture', async (t) => {
  const page = await openHome(t, 'device=OPA1');
  await openParametricEditor(page);
  // Right and up: 45 pixels to the right raise the band's frequency, 60 upwards raise its gain,
  // since y grows downwards.
  await drag(page, page.getByRole('radio', { name: 'Band 3' }), 45, -60);
  const shaped = await bankWhen(page, 'OPA1', ({ gains, saved }) => saved && gains[2] > 2.5);
  assert.ok(shaped.freq[2] > 1500);
  await page.getByText(shaped.gains[2].toFixed(1), { exact: true }).waitFor();

  await chooseInMenu(page, 'Export');
  await button(page, 'Share 2D Code').click();
  await page.getByRole('dialog', { name: 'Share' }).getByText('Done').click();
  await leave(page, 'Back');

  await chooseInMenu(page, 'Import');
  await button(page, 'Discard').click();
  // The curve must be flat before the import. Otherwise the wait for a gain other than 0 would be
  // met by the old curve, and the comparison would prove nothing.
  await bankWhen(page, 'OPA1', ({ gains }) => gains[2] === 0);
  await button(page, 'Import Image').click();
  await page.getByAltText('Photo 1').click();
  await button(page, 'Apply Now').click();
  const imported = await bankWhen(page, 'OPA1', ({ gains }) => gains[2] !== 0);
  // Exact equality: the picture must carry gains and frequencies without any rounding loss.
  assert.deepEqual([imported.gains, imported.freq], [shaped.gains, shaped.freq]);
});

test('a saved setting and a changed ambience are there after a restart', async (t) => {
  const page = await openHome(t, 'device=ORB6');
  await byId(page, 'Customize').click();
  await byId(page, 'CustomizeAmbienceControl').click();
  await byId(page, 'HEAR_THROUGH').click();
  await button(page, 'Back').click();
  await byId(page, 'CustomizeEqualizer').click();
  await button(page, 'Edit').press('Enter');
  await drag(page, page.getByRole('slider', { name: '1kHz' }), 0, -60);
  // Kept for the end of the test, where the setting called Mine must bring back the same gains
  // after the restart.
  const mine = await bankWhen(page, 'ORB6', ({ gains, saved }) => saved && gains[2] > 0);
  await byId(page, 'EqualizerSave').click();
  await page.getByRole('textbox').fill('Mine');
  await page.keyboard.press('Enter');
  await byId(page, 'EqualizerSaveInDialog').click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await byId(page, 'EqualizerPrev').click();
  // Another setting is made current and saved before the restart. Choosing Mine later must
  // therefore really apply its stored gains, instead of finding them still in place.
  await bankWhen(page, 'ORB6', ({ name, saved }) => saved && name === 'Treble Enhance');

  await restart(page);
  await byId(page, 'Customize').click();
  await byId(page, 'CustomizeAmbienceControl').getByText('Hear-Through').waitFor();
  await byId(page, 'CustomizeEqualizer').getByText('ON : Treble Enhance').click();
  await byId(page, 'EqualizerNameLabel').click();
  await button(page, 'Mine').click();
  const applied = await bankWhen(page, 'ORB6', ({ name }) => name === 'Mine');
  assert.deepEqual(applied.gains, mine.gains);
});

test('the sheet of the easy equalizer stays where it was dragged by its handle', async (t) => {
  const page = await openHome(t, 'device=LUN3');
  await byId(page, 'EqualizerSettingCardSetting').click();
  await byId(page, 'KnobButton').click();
  // Only a hold, with the release right after it, so the sheet is let go without the pause that
  // drag makes.
  await hold(page, byId(page, 'KnobButton'), 0, -330);
  await page.mouse.up();
  await page.getByText('Mid', { exact: true }).waitFor();
  await page.getByRole('radio', { name: 'Strong' }).click();
  await bankWhen(page, 'LUN3', ({ gains }) => gains[0] === 6);
});

test('half of a split screen scrolls from the sliders to the button that saves them', async (t) => {
  const page = await openHome(t, 'device=DAR6&panel=0', { width: 390, height: 420 });
  await byId(page, 'EqualizerSettingCardSetting').click();
  await page.getByText('My Setting', { exact: true }).click();
  await page.getByText('MySetting1', { exact: true }).click();
  await button(page, 'Edit').click();
  await drag(page, page.getByRole('slider', { name: '1kHz' }), 0, -30);
  const { gains } = await bankWhen(page, 'DAR6', ({ gains }) => gains[2] > 1);
  // The wheel turns where the drag left the mouse, so the screen must scroll even from over the
  // sliders.
  await page.mouse.wheel(0, 1000);
  const save = byId(page, 'EqualizerSave');
  // Asks what lies at the middle of the button. Off the screen, elementFromPoint gives null, and
  // contains(null) is false, so the wait goes on until the button is in view and uncovered.
  await untilSeen([save], ([save]) => {
    const { left, top, width, height } = save.getBoundingClientRect();
    return save.contains(document.elementFromPoint(left + width / 2, top + height / 2));
  });
  await save.click();
  await bankWhen(page, 'DAR6', ({ saved }) => saved);
  // The drag of 30 pixels must land between 1 and 6: moved, but short of a gain of 6.
  assert.ok(gains[2] < 6);
});
