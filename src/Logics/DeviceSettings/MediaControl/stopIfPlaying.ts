import { logDebugError } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { MediaInformationFunc } from '../MediaInformation/MediaInformationFunc';
import { MediaInformationUtils } from '../MediaInformation/MediaInformationUtils';
import { MediaControlFunc } from './MediaControlFunc';

/** Whether music reaches the device. One that does not tell may well be playing. */
async function mayPlay(): Promise<boolean> {
  if (!MediaInformationUtils.canGetMediaInformation(getConnectedDevice())) return true;
  try {
    await MediaInformationFunc.queryIsPlaying();
    return MediaInformationFunc.getRefIsPlaying();
  } catch {
    return true;
  }
}

/** Never fails: a player that has nothing to pause may refuse the key. */
export async function stopIfPlaying(): Promise<void> {
  if (await mayPlay()) await MediaControlFunc.pause().catch(logDebugError);
}
