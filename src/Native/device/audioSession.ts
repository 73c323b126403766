/** What all users of the audio library share. */
import type { AudioMode } from 'expo-audio';
import { Platform } from 'react-native';

/** On first use: most runs of the app make no sound. */
export const audioLibrary = () => import('expo-audio');

let mode: Partial<AudioMode> = { playsInSilentMode: true };

/** Keeps the rest of the mode, which the library would put back to its defaults. */
export async function changeAudioMode(change: Partial<AudioMode>): Promise<void> {
  const next = { ...mode, ...change };
  const isSame = JSON.stringify(next) === JSON.stringify(mode);
  mode = next;
  // On Android each setting moves a running call to the loudspeaker; on an iPhone others change the mode too.
  if (isSame && Platform.OS === 'android') return;
  await (await audioLibrary()).setAudioModeAsync(mode);
}

let isPlaying = false;

/** Whether the app's own track sounds. */
export const isTrackPlaying = (): boolean => isPlaying;

export function setTrackPlaying(playing: boolean): void {
  isPlaying = playing;
}

/** A mode outlasts the sound that it was set for, and would go on silencing the music of other apps. */
export async function letOthersPlay(): Promise<void> {
  if (!isPlaying) await changeAudioMode({ interruptionMode: 'mixWithOthers' });
}
