import { BackgroundTimer } from '../../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { rereadOrTakeBack, setAsTold, type Tentative, tentatively } from '../deviceCells';
import { MediaInformationFunc } from '../MediaInformation/MediaInformationFunc';
import { IsPlayingMediaState } from '../MediaInformation/MediaInformationState';
import { MediaInformationUtils } from '../MediaInformation/MediaInformationUtils';

const CHECK_MS = 5000;
let checkTimer: number | undefined;
const unchecked: Tentative[] = [];

const transport = () => getConnectedDevice()?.transport;

/** A player may ignore the key, so the device is asked a while after the last press. */
function assumePlaying(isPlaying: boolean): void {
  if (!MediaInformationUtils.canGetMediaInformation(getConnectedDevice())) {
    setAsTold(IsPlayingMediaState, isPlaying);
    return;
  }
  unchecked.push(tentatively(IsPlayingMediaState, isPlaying));
  BackgroundTimer.clearTimeout(checkTimer);
  checkTimer = BackgroundTimer.setTimeout(
    () =>
      rereadOrTakeBack(MediaInformationFunc.queryIsPlaying, ...unchecked.splice(0)).catch(
        logDebugError,
      ),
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
