import { getDefaultStore } from 'jotai';
import {
  forgetSoundscapes,
  sounding,
  storedSounds,
} from '../../../simulator/testing/areas/soundscapes';
import { connectAnew } from '../../../simulator/testing/connection';
import { eventsNamed } from '../../../simulator/testing/observed';
import { failureOf } from '../../../simulator/testing/operations';
import { phone, wait } from '../../../simulator/testing/phone';
import { resetLanguage } from '../../Localization/messages';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import { getDeviceAppSetting, saveDeviceAppSetting } from '../ConnectedDevice/DeviceAppSettings';
import { DeviceColor } from '../DeviceSettings/DeviceColor/DeviceColor';
import { SoundscapeFunc } from './SoundscapeFunc';
import {
  DownloadedIdsState,
  DownloadingIdsState,
  SelectedIdState,
  SoundGroupListState,
  SoundTrackListState,
} from './SoundscapeState';

const { get, set } = getDefaultStore();
const { faults, internet, files, shown, player } = phone.facilities;
const FOR_ALL = ['rain', 'surf', 'wind', 'strm', 'fire', 'chrd'];

function track(id: string) {
  const found = SoundscapeFunc.getSoundList().find((listed) => listed.id === id);
  if (!found) throw new Error(`${id} is not listed`);
  return found;
}
const listed = () => SoundscapeFunc.getSoundList().map(({ id }) => id);
const setUp = () => failureOf(SoundscapeFunc.setupSoundscape());
const fetchTrack = (id: string) => failureOf(SoundscapeFunc.startDownload(track(id)), 60_000);
const start = (id: string) =>
  failureOf(SoundscapeFunc.changeSelectedTrack(track(id)).then(SoundscapeFunc.play), 1000);

// The downloader writes its failures whatever the log's setting.
jest.spyOn(console, 'error').mockImplementation(() => {});

beforeAll(SoundscapeFunc.init);
afterEach(forgetSoundscapes);

describe('the list', () => {
  test.each([
    { code: 'ORB6', colorId: 0, ids: [...FOR_ALL, 'chim'], tabs: ['All', 'Nature', 'Relax'] },
    {
      code: 'LUN7',
      colorId: 4,
      ids: ['gxdr', ...FOR_ALL],
      tabs: ['All', 'GX Sound', 'Nature', 'Relax'],
    },
    { code: 'LUN7', colorId: 0, ids: FOR_ALL, tabs: ['All', 'Nature', 'Relax'] },
  ])('of $code in colour $colorId', async ({ code, colorId, ids, tabs }) => {
    await connectAnew(code, { colorId });
    expect(DeviceColor.getColorId(getConnectedDevice()?.deviceId ?? '')).toBe(colorId);
    expect(listed()).toEqual(ids);
    expect(get(SoundGroupListState).map(({ groupName }) => groupName)).toEqual(tabs);
  });

  test('falls back to English for a name, but not for a description', async () => {
    phone.setLanguages('fr-FR');
    resetLanguage();
    await connectAnew('ORB6');
    const texts = [track('rain').name, track('wind').name, track('rain').description];
    phone.setLanguages('en-US');
    resetLanguage();
    expect(texts).toEqual(['Pluie d’été', 'Highland Wind', '']);
  });

  test.each([
    ['no network', () => phone.setNetwork(false), 'FAILED get latest version data'],
    ['a bad record', () => Object.assign(faults, { trackList: true }), 'INVALID jsonFile format'],
  ])('with %s comes from the copy of a device that has one', async (_, spoil, message) => {
    await connectAnew('ORB6');
    await fetchTrack('fire');
    spoil();
    await connectAnew('CUB2');
    expect((await setUp())?.message).toBe(message);
    await connectAnew('ORB6');
    expect([await setUp(), await start('fire')]).toEqual([undefined, undefined]);
    expect(sounding()).toBe('fire_v1.wav');
  });

  test('leaves out a file whose name leads out of the folder', async () => {
    await connectAnew('ORB6');
    const copy = getDeviceAppSetting('soundscapeDownloadInfo') ?? '';
    const spoilt = copy
      .replace('"rain_v1.wav"', '"rain/../../x.wav"')
      .replace('"surf_v1.wav"', '"surf\\\\x.wav"')
      .replace('"wind_v1.wav"', '"wind 100%?.wav"');
    await failureOf(saveDeviceAppSetting('soundscapeDownloadInfo', spoilt), 10);
    internet.faults.set('/latest', 404);
    await setUp();
    expect(listed().slice(0, 2)).toEqual(['wind', 'strm']);
    await fetchTrack('wind');
    expect(storedSounds()).toEqual(['wind%20100%25%3F.wav']);
  });

  test('offers a track again whose file has a new version', async () => {
    await connectAnew('ORB6');
    await fetchTrack('rain');
    await fetchTrack('surf');
    phone.set({ trackVersions: { rain: 2 } });
    await setUp();
    expect([storedSounds(), get(DownloadedIdsState)]).toEqual([['surf_v1.wav'], ['surf']]);
  });

  test('does not bring back a track that was deleted while the set-up ran', async () => {
    await connectAnew('ORB6');
    await fetchTrack('surf');
    const { files: port } = phone.port;
    const { list } = port;
    jest.spyOn(port, 'list').mockImplementationOnce(async (folder) => {
      const entries = await list(folder);
      SoundscapeFunc.deleteData([track('surf')]);
      return phone.work(() => entries, 100);
    });
    await setUp();
    expect([storedSounds(), get(DownloadedIdsState)]).toEqual([[], []]);
  });
});

describe('downloads', () => {
  beforeEach(() => connectAnew('ORB6'));

  test('of quick taps follow one another', async () => {
    const taps = ['rain', 'fire', 'rain'].map((id) => SoundscapeFunc.startDownload(track(id)));
    expect(get(DownloadingIdsState)).toEqual(['rain', 'fire']);
    expect(await failureOf(Promise.all(taps))).toBeUndefined();
    expect(storedSounds()).toEqual(['rain_v1.wav', 'fire_v1.wav']);
  });

  test.each([
    ['a damaged file', () => internet.faults.set('.wav', 'damaged')],
    ['a stall', () => internet.faults.set('.wav', 'stalls')],
    ['a folder that cannot be made', () => Object.assign(faults, { files: true })],
  ])('end with %s, store nothing and work the next time', async (_, spoil) => {
    spoil();
    const failure = fetchTrack('rain');
    void SoundscapeFunc.startDownload(track('fire'));
    expect(await failure).toBeDefined();
    expect([storedSounds(), get(DownloadingIdsState), get(DownloadedIdsState)]).toEqual([
      [],
      [],
      [],
    ]);
    internet.faults.clear();
    faults.files = false;
    await fetchTrack('rain');
    expect(storedSounds()).toEqual(['rain_v1.wav']);
  });
});

describe('the player', () => {
  beforeEach(async () => {
    await connectAnew('ORB6');
    await fetchTrack('rain');
    await fetchTrack('fire');
  });

  test('reports each play and its end once', async () => {
    await start('rain');
    await wait(6000);
    await start('fire');
    await wait(1000);
    await failureOf(SoundscapeFunc.pause(), 100);
    await failureOf(SoundscapeFunc.play(), 100);
    player.interrupt();
    await wait(100);
    expect(SoundscapeFunc.getRefIsPlaying()).toBe(false);
    expect(eventsNamed('SoundscapePlay')).toHaveLength(3);
    expect(eventsNamed('SoundscapeStop')).toEqual(
      [
        ['Summer Rain', 7],
        ['Fireside', 2],
        ['Fireside', 0],
      ].map(([selectedSoundName, totalPlayingTime]) => ({
        device: 'NKP-ORB6',
        selectedSoundName,
        totalPlayingTime,
      })),
    );
  });

  test('ends with the link, and has the track ready for the next one', async () => {
    await start('fire');
    const listeners = phone.listenerCount();
    await connectAnew('ORB6');
    expect([sounding(), SoundscapeFunc.getRefSelectedId()]).toEqual([undefined, 'fire']);
    await failureOf(SoundscapeFunc.play(), 1000);
    expect([sounding(), phone.listenerCount()]).toEqual(['fire_v1.wav', listeners]);
  });

  test.each(['/versions/latest', 'soundTrackInfo'])(
    'plays at once what lies on the phone, although %s never comes',
    async (part) => {
      await start('fire');
      internet.faults.set(part, 'silent');
      await connectAnew('ORB6');
      expect(await failureOf(SoundscapeFunc.play(), 300)).toBeUndefined();
      expect(sounding()).toBe('fire_v1.wav');

      // As after the end of the process.
      set(SoundTrackListState, []);
      set(SelectedIdState, '');
      await connectAnew('ORB6');
      expect(await failureOf(SoundscapeFunc.play(), 300)).toBeUndefined();
      expect(sounding()).toBe('fire_v1.wav');
    },
  );

  test('keeps and plays a file that is newer than the device’s copy of the list', async () => {
    await start('fire');
    phone.set({ trackVersions: { fire: 2 } });
    await connectAnew('CUB2');
    await fetchTrack('fire');
    phone.setNetwork(false);
    await connectAnew('ORB6');
    expect(await failureOf(SoundscapeFunc.play(), 300)).toBeUndefined();
    expect([sounding(), storedSounds()]).toEqual(['fire_v2.wav', ['rain_v1.wav', 'fire_v2.wav']]);
  });

  test('takes the new version of the selected track as soon as that is stored', async () => {
    await start('rain');
    phone.set({ trackVersions: { rain: 2 } });
    await connectAnew('ORB6');
    await fetchTrack('rain');
    expect(await failureOf(SoundscapeFunc.togglePlayAndPause(), 1000)).toBeUndefined();
    expect(sounding()).toBe('rain_v2.wav');
  });

  test('plays the track that was chosen last, and says nothing of the others', async () => {
    const taps = ['rain', 'fire', 'rain', 'fire'].map(async (id) => {
      if (await SoundscapeFunc.changeSelectedTrack(track(id))) await SoundscapeFunc.play();
    });
    expect(await failureOf(Promise.all(taps))).toBeUndefined();
    expect([sounding(), SoundscapeFunc.getRefSelectedId()]).toEqual(['fire_v1.wav', 'fire']);
    expect(eventsNamed('SoundscapePlay')).toHaveLength(1);
    expect(phone.calls.findLast(({ method }) => method === 'prepare')?.args).toEqual([
      '/data/norvek/files/sound/fire_v1.wav',
    ]);
  });

  test('takes a second tap at any moment after the first', async () => {
    const { answerMs } = phone.pace;
    phone.pace.answerMs = () => 20;
    const heard: Record<string, number[]> = {};
    for (let ms = 0; ms <= 300; ms += 10) {
      await start('fire');
      const first = SoundscapeFunc.playOrPause(track('rain'));
      await wait(ms);
      const taps = Promise.all([first, SoundscapeFunc.playOrPause(track('rain'))]);
      const result = (await failureOf(taps, 1000))?.message ?? String(sounding());
      heard[result] = [...(heard[result] ?? []), ms];
    }
    phone.pace.answerMs = answerMs;
    expect(Object.keys(heard)).toEqual(['rain_v1.wav', 'undefined']);
  });

  test.each([0, 20, 100, 300, 1000])(
    'keeps a track that is chosen %i ms into a set-up',
    async (ms) => {
      await start('rain');
      await failureOf(SoundscapeFunc.pause(), 100);
      const setup = SoundscapeFunc.setupSoundscape();
      await wait(ms);
      const choice = SoundscapeFunc.changeSelectedTrack(track('fire'));
      expect(await failureOf(Promise.all([setup, choice]))).toBeUndefined();
      await failureOf(SoundscapeFunc.play(), 1000);
      expect([sounding(), SoundscapeFunc.getRefSelectedId()]).toEqual(['fire_v1.wav', 'fire']);
    },
  );

  test('plays on through a set-up that was under way', async () => {
    const setup = SoundscapeFunc.setupSoundscape();
    await start('fire');
    await failureOf(setup);
    expect(sounding()).toBe('fire_v1.wav');
  });

  test.each([
    ['coming back', () => phone.foreground()],
    ['the end of the sound', () => player.interrupt()],
  ])('holds Android’s service in the background until %s', async (_, end) => {
    await start('rain');
    phone.background();
    await wait(100);
    expect(shown.foregroundService).toBe('Connected to NKP-ORB6.');
    end();
    await wait(100);
    expect(shown.foregroundService).toBeUndefined();
    phone.foreground();
  });

  test('tells when the file is gone, or it does not start', async () => {
    files.delete(files.uris().find((uri) => uri.includes('rain')) ?? '');
    expect((await start('rain'))?.message).toBe('changeTrack target is not found');
    faults.player = true;
    expect((await start('fire'))?.message).toBe("Can't paly soundscape.");
    expect(SoundscapeFunc.getRefIsPlaying()).toBe(false);
  });
});
