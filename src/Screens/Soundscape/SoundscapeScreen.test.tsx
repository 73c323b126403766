import { act, screen } from '@testing-library/react-native';
import { PHONE } from '../../../simulator/devices/DeviceRecord';
import { after } from '../../../simulator/testing/after';
import {
  forgetSoundscapes,
  sounding,
  storedSounds,
} from '../../../simulator/testing/areas/soundscapes';
import { alertTexts, eventsNamed } from '../../../simulator/testing/observed';
import { phone } from '../../../simulator/testing/phone';
import { openScreen } from '../../../simulator/testing/screen';
import { answer, click, pass, tap } from '../../../simulator/testing/user';
import { SoundscapeFunc } from '../../Logics/Soundscape/SoundscapeFunc';
import { getCurrentScreenName, popToTop } from '../../Utils/navigation';

const DOWNLOAD_MS = 4000;
const PLAY = 'Play: Soundscape';

// The downloader writes its failures whatever the log's setting.
jest.spyOn(console, 'error').mockImplementation(() => {});

beforeAll(SoundscapeFunc.init);
afterEach(() => act(forgetSoundscapes));

// First, while no device has brought a list.
test('offline, a device that has never seen the list gets a message and the way back', async () => {
  phone.setNetwork(false);
  await openScreen('DeviceHome', 'ORB6');
  await tap('Select Soundscape');
  expect(alertTexts()).toEqual(['Information could not be obtained.']);
  await answer('Close');
  expect(getCurrentScreenName()).toBe('DeviceHome');
});

describe('the card', () => {
  test('downloads and selects the first track, which its button then plays', async () => {
    const { device } = await openScreen('DeviceHome', 'LUN7');
    await tap(/Summer Rain/, DOWNLOAD_MS);
    expect([SoundscapeFunc.getRefSelectedId(), sounding()]).toEqual(['rain', undefined]);
    await tap(PLAY);
    expect([sounding(), device.state.media.playing]).toEqual(['rain_v1.wav', true]);
    await tap('Pause: Soundscape');
    expect(eventsNamed('SetSoundscapeOnHome').map(({ method }) => method)).toEqual([
      'Play',
      'Pause',
    ]);
  });

  test('says nothing of a download whose device has left, and keeps the file', async () => {
    await openScreen('DeviceHome', 'LUN7');
    await tap(/Summer Rain/);
    await after(() => phone.unlink('LUN7'), DOWNLOAD_MS);
    expect([alertTexts(), storedSounds()]).toEqual([[], ['rain_v1.wav']]);
  });
});

describe('the screen', () => {
  async function openPlaying() {
    const opened = await openScreen('Soundscape', 'LUN7');
    await tap(/Fireside/, DOWNLOAD_MS);
    expect(screen.queryByRole('button', { name: PLAY })).toBeNull();
    await tap(/Fireside/);
    expect(sounding()).toBe('fire_v1.wav');
    return opened;
  }

  test('tells of a failed download, and of a player that does not start', async () => {
    await openScreen('Soundscape', 'LUN7');
    const { internet, faults } = phone.facilities;
    internet.faults.set('.wav', 'damaged');
    await tap(/Fireside/, DOWNLOAD_MS);
    expect(alertTexts()).toEqual(['Download failed.']);
    await answer('OK');
    screen.getByRole('button', { name: 'Manage', disabled: true });
    internet.faults.clear();
    faults.player = true;
    await tap(/Fireside/, DOWNLOAD_MS);
    await tap(/Fireside/);
    expect(alertTexts()).toEqual(['Error: Failed']);
    await answer('Cancel');
  });

  test('plays the last of two tracks that are tapped in a row', async () => {
    await openPlaying();
    await tap(/Summer Rain/, DOWNLOAD_MS);
    await tap(/Summer Rain/, 50);
    await tap(/Fireside/);
    expect([sounding(), alertTexts()]).toEqual(['fire_v1.wav', []]);
  });

  test('deletes the ticked tracks, and the back key leaves step by step', async () => {
    await openPlaying();
    await tap(/Summer Rain/, DOWNLOAD_MS);
    await tap('Manage');
    expect(screen.getAllByRole('checkbox')).toHaveLength(2);
    await click(screen.getByRole('tab', { name: 'Relax' }));
    await click(screen.getByRole('checkbox'));
    await after(() => phone.back());
    await click(screen.getByRole('checkbox', { checked: false }));
    await tap('Delete Downloaded Data');
    expect([sounding(), storedSounds()]).toEqual([undefined, ['rain_v1.wav']]);
    expect(eventsNamed('DeletedSoundscape')).toEqual([
      { device: 'NKP-LUN7', deletedSoundName: 'Fireside' },
    ]);
    await after(() => phone.back());
    expect(getCurrentScreenName()).toBe('Soundscape');
    expect(screen.queryByRole('button', { name: PLAY })).toBeNull();
  });

  test('brings the new version of the selected track, and plays it', async () => {
    await openPlaying();
    await tap('Pause: Soundscape');
    await after(() => popToTop());
    phone.set({ trackVersions: { fire: 2 } });
    await openScreen('Soundscape', 'LUN7');
    await tap(PLAY);
    expect(screen.queryByRole('button', { name: PLAY })).toBeNull();
    await pass(DOWNLOAD_MS);
    expect([sounding(), alertTexts()]).toEqual(['fire_v2.wav', []]);
  });

  test('stays open over a selected track that cannot be played, which can then be deleted', async () => {
    await openPlaying();
    await after(() => popToTop());
    phone.facilities.faults.sound = true;
    await openScreen('Soundscape', 'LUN7');
    expect(alertTexts()).toEqual([]);
    await tap(PLAY);
    expect(alertTexts()).toEqual(['Error: Failed']);
    await answer('Cancel');
    await tap('Manage');
    await click(screen.getByRole('checkbox'));
    await tap('Delete Downloaded Data');
    expect([SoundscapeFunc.getRefSelectedId(), storedSounds()]).toEqual(['', []]);
  });

  test('gives way to another source, and takes no tap while that plays', async () => {
    const { device } = await openPlaying();
    const sources = device.state.sources.map((source) => ({
      ...source,
      connected: 3,
      active: source.address !== PHONE.address,
    }));
    await after(() => device.change({ sources }), 3000);
    expect(sounding()).toBeUndefined();
    await after(() => device.change({ media: { playing: true, title: 'Other music' } }));
    await tap(PLAY);
    await pass(1000);
    expect([sounding(), alertTexts()]).toEqual([undefined, []]);
  });
});
