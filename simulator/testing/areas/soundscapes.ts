/** What tests of the soundscapes and timers look at, and how they clear up. */
import { getDefaultStore } from 'jotai';
import { DownloadedIdsState } from '../../../src/Logics/Soundscape/SoundscapeState';
import { DOCUMENTS } from '../../phone/fileSystem';
import { phone, wait } from '../phone';

const FOLDER = `${DOCUMENTS}sound/`;

export const storedSounds = () =>
  phone.facilities.files
    .uris()
    .filter((uri) => uri.startsWith(FOLDER))
    .map((uri) => uri.slice(FOLDER.length));

/** The name of the file that is heard. */
export function sounding(): string | undefined {
  const { file, isPlaying } = phone.facilities.player.state;
  return isPlaying ? file?.uri.slice(FOLDER.length) : undefined;
}

/** Leaves no sound, no fault, no file, and nothing that the app has stored for a device. */
export async function forgetSoundscapes(): Promise<void> {
  const { player, faults, internet, files } = phone.facilities;
  player.interrupt();
  Object.assign(faults, { player: false, sound: false, trackList: false, files: false });
  internet.faults.clear();
  phone.setNetwork(true);
  phone.set({ trackVersions: {} });
  await wait(100);
  for (const uri of files.uris()) files.delete(uri);
  getDefaultStore().set(DownloadedIdsState, []);
  for (const key of phone.storage.keys()) {
    if (key.startsWith('DEVICE_APP')) phone.storage.remove(key);
  }
}
