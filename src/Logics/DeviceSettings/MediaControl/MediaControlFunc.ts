import { logDebug } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { setAsTold } from '../deviceCells';
import { MediaInformationFunc } from '../MediaInformation/MediaInformationFunc';
import { IsPlayingMediaState } from '../MediaInformation/MediaInformationState';
import { MediaInformationUtils } from '../MediaInformation/MediaInformationUtils';
import { shownThenRead } from '../shownThenRead';

const CHECK_MS = 5000;

/** A player may ignore the key. */
const assumed = shownThenRead(IsPlayingMediaState, MediaInformationFunc.queryIsPlaying, CHECK_MS);

const transport = () => getConnectedDevice()?.transport;

function assumePlaying(isPlaying: boolean): void {
  const canAsk = MediaInformationUtils.canGetMediaInformation(getConnectedDevice());
  if (canAsk) assumed.show(isPlaying);
  else setAsTold(IsPlayingMediaState, isPlaying);
}

/** Presses the device's media keys, which reach whichever player it listens to. */
export const MediaControlFunc = {
  init: assumed.forget,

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
