import '../../../simulator/testing/iosPhone';
import { sounding } from '../../../simulator/testing/areas/soundscapes';
import { connectAnew, pickLinkedDevice } from '../../../simulator/testing/connection';
import { eventsNamed } from '../../../simulator/testing/observed';
import { failureOf } from '../../../simulator/testing/operations';
import { phone, wait } from '../../../simulator/testing/phone';
import { SoundscapeFunc } from './SoundscapeFunc';

test('an iPhone plays on without the device, but the play counts as ended', async () => {
  pickLinkedDevice();
  SoundscapeFunc.init();
  await connectAnew('LUN7');
  const [track] = SoundscapeFunc.getSoundList();
  if (!track) throw new Error('Nothing is listed');
  const playing = SoundscapeFunc.startDownload(track)
    .then(() => SoundscapeFunc.changeSelectedTrack(track))
    .then(SoundscapeFunc.play);
  await failureOf(playing);

  phone.unlink('LUN7');
  await wait(5000);
  expect([sounding(), eventsNamed('SoundscapeStop').length]).toEqual(['rain_v1.wav', 1]);
  await failureOf(SoundscapeFunc.pause(), 100);
  expect([sounding(), eventsNamed('SoundscapeStop').length]).toEqual([undefined, 1]);
});
