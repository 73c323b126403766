import { joinSentences } from '../../Localization/compose';
import { messages } from '../../Localization/messages';
import { confirmSetting } from '../../Logics/Alerts/confirmSetting';
import type { AlertButton } from '../../Native/facilities/Alerts';
import { phone } from '../../Native/phone';
import { logDebugError } from '../../Utils/log';

interface Choice<T> extends Pick<AlertButton, 'text' | 'style'> {
  answer: T;
}

/** A system alert that gives the answer of the pressed button; nothing when it goes without one. */
export const askToChoose = <T>(
  title: string,
  message: string,
  choices: readonly Choice<T>[],
  cancelable = false,
): Promise<T | undefined> =>
  new Promise<T | undefined>((resolve) => {
    const buttons = choices.map(({ answer, ...button }) => ({
      ...button,
      onPress: () => resolve(answer),
    }));
    phone().alerts.alert(title, message, buttons, {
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

/** For a setting that the device takes on only when it starts anew. */
export const confirmRestart = (...more: string[]): Promise<boolean> =>
  confirmSetting({ message: joinSentences(messages.ME_034, ...more), yes: messages.BU_20 });
