import { messages } from '../../Localization/messages';
import type { AlertButton } from '../../Native/facilities/Alerts';
import { logDebugError } from '../../Utils/log';
import { isIOS } from '../../Utils/Platform';
import { showSystemAlert } from '../../Utils/systemAlert';
import { linkCheck } from '../ConnectedDevice/ConnectedDevice';

interface Choice<T> extends Pick<AlertButton, 'text' | 'style'> {
  answer: T;
}

/**
 * A system alert that gives the answer of the pressed button; nothing when it goes without one. The app
 * cannot close such an alert, so an answer counts only over the link on which the question was asked.
 */
export const askToChoose = <T>(
  title: string,
  message: string,
  choices: readonly Choice<T>[],
  cancelable = false,
): Promise<T | undefined> =>
  new Promise<T | undefined>((resolve) => {
    const isLinked = linkCheck();
    const buttons = choices.map(({ answer, ...button }) => ({
      ...button,
      onPress: () => resolve(isLinked() ? answer : undefined),
    }));
    showSystemAlert(title, message, buttons, {
      cancelable,
      onDismiss: () => resolve(undefined),
    });
  }).catch((error) => void logDebugError(error));

/** An alert that only tells something. */
export function tell(
  title: string,
  message: string,
  { style, cancelable }: Pick<AlertButton, 'style'> & { cancelable?: boolean } = {},
): void {
  void askToChoose(
    title,
    message,
    [{ text: messages.BU_23, style, answer: undefined }],
    cancelable,
  );
}

/** A single sentence is an alert's title on an iPhone, and its message on Android. */
export const alertOf = (sentence: string) =>
  isIOS() ? { title: sentence, message: '' } : { title: '', message: sentence };
