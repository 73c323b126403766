import { nativeEvents, nativeModule } from '../../Native/phone';
import type { Subscription } from '../../Native/Subscription';
import { askFollowed } from '../../Utils/askFollowed';
import { isIOS } from '../../Utils/Platform';

const native = () => nativeModule('MusicController');

/** The phone's media volume: a level up to the maximum on Android, a fraction from 0 to 1 on iOS. */
export const MusicController = {
  /** iOS: once, before any other use. */
  initalize: () => native().initalize?.(),
  getMusicVolume: () =>
    askFollowed(
      () => native().getMusicVolume(),
      (onEvent) =>
        nativeEvents('MusicController').addListener(
          isIOS() ? 'EventVolume' : 'musicVolumeChanged',
          onEvent,
        ),
    ),
  setMusicVolume: (volume: number) => native().setMusicVolume(volume),
};

/** iOS. The new volume can be asked for 300 ms after the event. */
export const registerMusicControllerVolumeEvent = (listener: () => void): Subscription =>
  nativeEvents('MusicController').addListener('EventVolume', listener);
