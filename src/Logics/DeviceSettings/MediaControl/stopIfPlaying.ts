import { isMusicActive } from '../../../Utils/Platform';
import { MediaControlFunc } from './MediaControlFunc';

/** Goes by the phone, since not every device tells whether it plays. */
export async function stopIfPlaying(): Promise<void> {
  if (await isMusicActive()) await MediaControlFunc.pause();
}
