/** Android: the user opens the app again, whose process has stayed connected without screens. */
import { connect, startAfresh } from '../../../simulator/testing/areas/locator';
import { forgetSoundscapes, sounding } from '../../../simulator/testing/areas/soundscapes';
import { done } from '../../../simulator/testing/operations';
import { phone, wait } from '../../../simulator/testing/phone';
import { AppManagerFunc } from '../AppManager/AppManagerFunc';
import { SoundscapeFunc } from './SoundscapeFunc';

const { getSoundList, getRefSelectedId } = SoundscapeFunc;

async function leaveAndReturn(meanwhile: () => void): Promise<void> {
  phone.background();
  AppManagerFunc.notifyAppUnmounted();
  await wait(1000);
  meanwhile();
  phone.foreground();
  AppManagerFunc.notifyAppMounted();
  await wait(5000);
}

beforeEach(startAfresh);
afterEach(forgetSoundscapes);

// First, while no device has brought a list.
test('a list that could not be had at the connection is fetched now', async () => {
  phone.setNetwork(false);
  await connect('ORB6');
  expect(getSoundList()).toEqual([]);
  await leaveAndReturn(() => phone.setNetwork(true));
  expect(getSoundList()).not.toEqual([]);
});

test.each([
  { state: 'paused', name: 'Pluie d’été', heard: undefined },
  { state: 'playing', name: 'Summer Rain', heard: 'rain_v1.wav' },
])('a $state track stays so, and is called $name', async ({ state, name, heard }) => {
  phone.setLanguages('en-US');
  await connect('ORB6');
  await leaveAndReturn(() => {});
  const [rain] = getSoundList();
  if (!rain) throw new Error('No track is listed');
  await done(SoundscapeFunc.startDownload(rain), 60_000);
  await done(SoundscapeFunc.changeSelectedTrack(rain), 1000);
  if (state === 'playing') await done(SoundscapeFunc.play(), 1000);

  await leaveAndReturn(() => phone.setLanguages('fr-FR'));

  expect([getRefSelectedId(), getSoundList()[0]?.name, sounding()]).toEqual(['rain', name, heard]);
  await done(SoundscapeFunc.play(), 1000);
  expect(sounding()).toBe('rain_v1.wav');
});
