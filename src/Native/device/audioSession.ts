/** What all users of the audio library share. */
import type { AudioMode } from 'expo-audio';

/** On first use: most runs of the app make no sound. */
export const audioLibrary = () => import('expo-audio');

let mode: Partial<AudioMode> = { playsInSilentMode: true };

/** Keeps the rest of the mode, which the library would put back to its defaults. */
export async function changeAudioMode(change: Partial<AudioMode>): Promise<void> {
  mode = { ...mode, ...change };
  await (await audioLibrary()).setAudioModeAsync(mode);
}
