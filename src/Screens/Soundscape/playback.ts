/** What the card and the screen have in common. */
import { messages } from '../../Localization/messages';
import { alertConfirm, showErrorPopup } from '../../Logics/Alerts/Alerts';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { SoundscapeFunc } from '../../Logics/Soundscape/SoundscapeFunc';
import type { SoundTrack } from '../../Logics/Soundscape/SoundscapeState';
import { logDebugError } from '../../Utils/log';
import { useAppDevice } from '../accessors/useAppDevice';
import { useIsPlayingMedia } from '../accessors/useMediaInformation';

export const useIsActiveSource = (): boolean => useAppDevice().appDevice?.isActive ?? false;

/** Gives the function that runs a control's action, unless the device plays from another source. */
export function usePlayerControl(): (action: () => Promise<void>) => void {
  const isActiveSource = useIsActiveSource();
  const isOtherPlaying = useIsPlayingMedia() && !isActiveSource;
  return (action) => {
    if (isOtherPlaying) return;
    action().catch((error) => {
      logDebugError(error);
      showErrorPopup();
    });
  };
}

/**
 * A download goes on when its device leaves, but then nothing follows it, neither an alert nor what is to
 * come next; that also gives way to a choice that the user has made meanwhile.
 */
export function download(track: SoundTrack, next?: () => unknown): void {
  const deviceId = getConnectedDevice()?.deviceId;
  const isLastChoice = SoundscapeFunc.watchChoice();
  const isStillThere = () => getConnectedDevice()?.deviceId === deviceId;
  SoundscapeFunc.startDownload(track)
    .then(async () => {
      if (isStillThere() && isLastChoice()) await next?.();
    })
    .catch((error) => {
      logDebugError(error);
      if (isStillThere()) alertConfirm(messages.SOUND_DOWNLOAD_ERROR);
    });
}
