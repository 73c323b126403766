import { BackgroundTimer } from '../../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { MediaInformationFunc } from '../MediaInformation/MediaInformationFunc';
import { IsPlayingMediaState } from '../MediaInformation/MediaInformationState';
import { MediaInformationUtils } from '../MediaInformation/MediaInformationUtils';
import { rereadOrTakeBack, tentatively } from '../tentatively';

const CHECK_MS = 5000;
let checkTimer: number | undefined;

const transport = () => getConnectedDevice()?.transport;

/** A player may ignore the key, so the device is asked a while after the last press. */
function assumePlaying(isPlaying: boolean): void {
  const change = tentatively(IsPlayingMediaState, isPlaying);
  if (!MediaInformationUtils.canGetMediaInformation(getConnectedDevice())) return;
  BackgroundTimer.clearTimeout(checkTimer);
  checkTimer = BackgroundTimer.setTimeout(
    () => rereadOrTakeBack(MediaInformationFunc.queryIsPlaying, change).catch(logDebugError),
    CHECK_MS,
  );
}

/** Presses the device's media keys, which reach whichever player it listens to. */
export const MediaControlFunc = {
  init(): void {
    checkTimer = undefined;
  },

  async play(): Promise<void> {
    logDebug('playMusic: isPlaying=true');
    assumePlaying(true);
    await transport()?.avRemoteControlPlay?.();
  },

  async pause(): Promise<void> {
    logDebug('pauseMusic: isPlaying=false');
    assumePlaying(false);
    await transport()?.avRemoteControlPause?.();
  },

  forward: async (): Promise<void> => transport()?.avRemoteControlForward?.(),
  backward: async (): Promise<void> => transport()?.avRemoteControlBackward?.(),
};
