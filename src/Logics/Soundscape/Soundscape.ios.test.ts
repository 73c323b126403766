import '../../../simulator/testing/iosPhone';
import { sounding } from '../../../simulator/testing/areas/soundscapes';
import { connectAnew, pickLinkedDevice } from '../../../simulator/testing/connection';
import { eventsNamed } from '../../../simulator/testing/observed';
import { failureOf } from '../../../simulator/testing/operations';
import { phone, wait } from '../../../simulator/testing/phone';
import { SoundscapeFunc } from './SoundscapeFunc';

pickLinkedDevice();
beforeAll(SoundscapeFunc.init);

test.each([
  {
    lost: 'the app’s connection',
    lose: () => phone.device('LUN7').fault({ dropLink: 0 }),
    heard: 'rain_v1.wav',
  },
  { lost: 'the audio link', lose: () => phone.unlink('LUN7'), heard: undefined },
])('without $lost an iPhone’s play counts as ended, and $heard is heard', async (row) => {
  await connectAnew('LUN7');
  const [track] = SoundscapeFunc.getSoundList();
  if (!track) throw new Error('Nothing is listed');
  const playing = SoundscapeFunc.startDownload(track)
    .then(() => SoundscapeFunc.changeSelectedTrack(track))
    .then(SoundscapeFunc.play);
  await failureOf(playing);

  row.lose();
  await wait(1000);
  expect([sounding(), eventsNamed('SoundscapeStop').length]).toEqual([row.heard, 1]);
  await failureOf(SoundscapeFunc.pause(), 100);
  expect([sounding(), eventsNamed('SoundscapeStop').length]).toEqual([undefined, 1]);
});
