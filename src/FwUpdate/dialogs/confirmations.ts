/** The two questions that the system's own alert asks. Null: not asked, which counts as no. */
import { withName } from '../../Localization/compose';
import { logDebugError } from '../../Utils/log';
import { isAndroid, isAppInForeground } from '../../Utils/Platform';
import { showSystemAlert } from '../../Utils/systemAlert';
import { texts } from './updateMessages';

function askYesOrNo(question: string): Promise<boolean | null> {
  // The alert would wait for the user's return, and the update with it.
  if (isAndroid() && !isAppInForeground()) return Promise.resolve(null);
  return new Promise<boolean>((answer) =>
    showSystemAlert(
      texts.MESSAGE_FW_UPDATE,
      question,
      [
        { text: texts.MESSAGE_NO, style: 'cancel', onPress: () => answer(false) },
        { text: texts.MESSAGE_YES, onPress: () => answer(true) },
      ],
      { cancelable: false, onDismiss: () => answer(false) },
    ),
  ).catch((error: unknown) => {
    logDebugError(error);
    return null;
  });
}

const toMegabytes = (bytes: number) => (bytes / 1048576).toFixed(2);

export const confirmUpdate = async (version: string | undefined) =>
  version !== undefined && askYesOrNo(withName(texts.MESSAGE_UPDATE_CFM, version, '1.2'));

/** Takes bytes, or a ready text for the megabytes. */
export function confirmDownload(size: number | string) {
  const megabytes = typeof size === 'number' ? toMegabytes(size) : size;
  return askYesOrNo(withName(texts.MESSAGE_DOWNLOAD_CFM, megabytes, '32'));
}
