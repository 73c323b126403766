/** An evening with a soundscape and a timer, judged by what reaches the loudspeaker. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { byId, openHome } from './phonePage.mjs';

/** In the page: `loudness()` gives the level of what goes to the loudspeaker just now. */
function listen() {
  const { connect } = AudioNode.prototype;
  const samples = new Float32Array(4096);
  let ear;
  AudioNode.prototype.connect = function (target) {
    if (target instanceof AudioDestinationNode) {
      ear ??= new AnalyserNode(this.context, { fftSize: samples.length });
      connect.call(this, ear);
    }
    return connect.call(this, target);
  };
  globalThis.loudness = () => {
    ear?.getFloatTimeDomainData(samples);
    return Math.hypot(...samples) / Math.sqrt(samples.length);
  };
}

const heard = (page) => page.waitForFunction(() => globalThis.loudness() > 0.01);
const silent = (page) => page.waitForFunction(() => globalThis.loudness() < 0.0001);
const button = (page, name) => page.getByRole('button', { name }).last();
const playerState = (page) =>
  page.evaluate(() => {
    const { file, isPlaying } = globalThis.phone.facilities.player.state;
    return [file?.uri.split('/').at(-1), isPlaying];
  });

/** From the middle of a control that has come to rest; let go without a fling. */
async function drag(page, control, dx, dy) {
  await control.hover();
  const { x, y, width, height } = await control.boundingBox();
  await page.mouse.down();
  await page.mouse.move(x + width / 2 + dx, y + height / 2 + dy, { steps: 12 });
  await page.waitForTimeout(300);
  await page.mouse.up();
}

for (const [os, device] of [
  ['android', 'ORB6'],
  ['ios', 'LUN7'],
]) {
  test(`${device} on ${os}: a track is heard until its timer rings, and again offline`, async (t) => {
    const page = await openHome(t, `device=${device}&os=${os}&panel=0`);
    await page.evaluate(listen);
    await byId(page, 'SoundScapeSettingCardSetting').click();
    await page.getByRole('tab', { name: 'Nature' }).waitFor();
    for (const track of ['Summer Rain', 'Slow Chord']) {
      await button(page, track).click();
      await button(page, track).getByRole('progressbar').waitFor({ state: 'detached' });
      await button(page, track).click();
      await heard(page);
    }
    await page.waitForFunction(() => globalThis.phone.facilities.player.state.isPlaying);
    assert.deepEqual(await playerState(page), ['chrd_v1.wav', true]);

    await drag(page, byId(page, 'KnobButton'), 0, -120);
    const volume = page.getByRole('slider', { name: 'Volume' }).last();
    await drag(page, volume, -170, 100);
    await silent(page);
    await volume.press('End');
    await heard(page);

    await page.evaluate(() => globalThis.phone.background());
    await page.waitForTimeout(600);
    await heard(page);
    await page.evaluate(() => globalThis.phone.foreground());

    await page.getByRole('link', { name: 'Set Timer' }).click();
    await button(page, 'Add').click();
    await drag(page, page.getByRole('slider', { name: 'min' }), 0, 72);
    await page.locator('[aria-label="min"][aria-valuenow="3"]').press('Home');
    await button(page, 'Start').click();
    await page
      .getByRole('timer')
      .getByText(/00 : 5\d/)
      .waitFor();
    await button(page, 'Stop Timer').waitFor();
    assert.deepEqual(await playerState(page), ['chrd_v1.wav', false]);
    await silent(page);
    await heard(page);
    await button(page, 'Stop Timer').click();
    await page.waitForFunction(
      (code) => globalThis.phone.device(code).state.timers[0].state === 'off',
      device,
    );
    await silent(page);

    await page.evaluate(() => globalThis.phone.setNetwork(false));
    await Promise.all([page.waitForEvent('load'), page.evaluate(() => globalThis.phone.restart())]);
    await page.evaluate(listen);
    await byId(page, 'SoundScapeSettingCard').getByText('Slow Chord').waitFor();
    await button(page, 'Play: Soundscape').click();
    await heard(page);
  });
}
