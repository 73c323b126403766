/** An evening with a soundscape and a timer, judged by what reaches the loudspeaker. */
import { test } from 'node:test';
import { drag, letPass, restart } from './acts.mjs';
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
/** Waits until the phone's player holds this file, and plays it or not. */
const playerHas = (page, name, plays) =>
  page.waitForFunction(
    ([name, plays]) => {
      const { file, isPlaying } = globalThis.phone.facilities.player.state;
      return file?.uri.endsWith(`/${name}`) && isPlaying === plays;
    },
    [name, plays],
  );

/** The first tap fetches a track; it is there when neither its size nor the spinner shows. */
async function downloadAndPlay(page, track) {
  const row = button(page, track);
  await row.click();
  await row.filter({ hasNotText: 'MB', hasNot: page.getByRole('progressbar') }).click();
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
    for (const [track, file] of [
      ['Summer Rain', 'rain_v1.wav'],
      ['Slow Chord', 'chrd_v1.wav'],
    ]) {
      await downloadAndPlay(page, track);
      await playerHas(page, file, true);
      await heard(page);
    }

    await drag(page, byId(page, 'KnobButton'), 0, -120);
    const volume = page.getByRole('slider', { name: 'Volume' }).last();
    await drag(page, volume, -170, 100);
    await silent(page);
    await volume.press('End');
    await heard(page);

    await page.evaluate(() => globalThis.phone.background());
    await letPass(page, 2400);
    await heard(page);
    await page.evaluate(() => globalThis.phone.foreground());

    await page.getByRole('link', { name: 'Set Timer' }).click();
    await button(page, 'Add').click();
    await drag(page, page.getByRole('slider', { name: 'min' }), 0, 72);
    await page.locator('[aria-label="min"][aria-valuenow="3"]').press('Home');
    await button(page, 'Start').click();
    await page
      .getByRole('timer')
      .getByText(/00 : [1-5]\d/)
      .waitFor();
    await button(page, 'Stop Timer').waitFor();
    await playerHas(page, 'chrd_v1.wav', false);
    await silent(page);
    await heard(page);
    await button(page, 'Stop Timer').click();
    await page.waitForFunction(
      (code) => globalThis.phone.device(code).state.timers[0].state === 'off',
      device,
    );
    await silent(page);

    await page.evaluate(() => globalThis.phone.setNetwork(false));
    await restart(page);
    await page.evaluate(listen);
    await byId(page, 'SoundScapeSettingCard').getByText('Slow Chord').waitFor();
    await button(page, 'Play: Soundscape').click();
    await heard(page);
  });
}
