import type { ReactElement } from 'react';
import { logDebugError } from '../../Utils/log';
import { FwUpdateSelectButton } from '../Buttons/FwUpdateSelectButton';
import { DialogContent, DialogMessage, DialogTitle } from './DialogContent';
import { drawDialog, hostOf } from './drawDialog';

/** The answer when the dialog went away, or has no buttons to press. */
const CANCEL = -1;

let questions = 0;

export interface MessageDialogOptions {
  title: string;
  message?: string;
  contentView?: ReactElement | null;
  /** From top to bottom; 'positive' is the filled one. */
  button?: ReadonlyArray<{ title: string; type: 'positive' | 'negative' }>;
  /** Also told when somebody else closes the dialog. */
  onDismiss?: () => void;
}

/**
 * Shows the standard dialog under an id that the caller has acquired, and answers the index of the
 * pressed button. The dialog stays: the caller shows the next one in its place, or releases the id.
 */
export async function showMessageDialog(
  dialogId: number,
  { title, message, contentView, button = [], onDismiss }: MessageDialogOptions,
): Promise<number> {
  const host = hostOf(dialogId);
  questions += 1;
  let answer: (index: number) => void = () => {};
  const answered = new Promise<number>((resolve) => {
    answer = resolve;
  });
  let isDismissed = false;
  const dismissed = () => {
    answer(CANCEL);
    if (!isDismissed) onDismiss?.();
    isDismissed = true;
  };
  host.setOnDismissCallback(dialogId, dismissed);
  try {
    await drawDialog(
      dialogId,
      // A button of its own for each question: "Next" of one page is not "Next" of the following.
      <DialogContent key={questions}>
        <DialogTitle title={title} />
        <DialogMessage message={message} />
        {contentView}
        {button.map(({ title: label, type }, index) => (
          <FwUpdateSelectButton
            // biome-ignore lint/suspicious/noArrayIndexKey: two buttons may have the same title
            key={`${label}${index}`}
            type={type}
            title={label}
            noNeedMarginBottom={index === button.length - 1}
            placeInStack={index - (button.length - 1) / 2}
            onPress={() => answer(index)}
          />
        ))}
      </DialogContent>,
    );
    if (button.length === 0) answer(CANCEL);
  } catch (error) {
    // Released from outside before it showed: nobody will press anything.
    logDebugError(error);
    dismissed();
  }
  return answered;
}
