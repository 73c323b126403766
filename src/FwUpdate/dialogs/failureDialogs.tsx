import { DialogMessage } from '../../Components/Dialog/DialogContent';
import {
  type MessageDialogOptions,
  showMessageDialog,
} from '../../Components/Dialog/showMessageDialog';
import { messages } from '../../Localization/messages';
import { closeButton, negative, positive, showNote } from './dialogKit';
import { bullet, lines, texts } from './updateMessages';

export const showLowBatteryError = (dialogId: number) =>
  showNote(dialogId, texts.MESSAGE_FW_UPDATE, texts.MESSAGE_LOW_BATTERY);

export const showNoSecondaryError = (dialogId: number) =>
  showNote(dialogId, texts.MESSAGE_FW_UPDATE, messages.ME_091);

const showFailure = (
  dialogId: number,
  detail: string | undefined,
  options: Partial<MessageDialogOptions>,
) =>
  showMessageDialog(dialogId, {
    title: texts.MESSAGE_UPDATE_FAILED,
    contentView: <DialogMessage message={detail} />,
    button: [closeButton()],
    ...options,
  });

// Where a dialog offers the FAQ, that button is the first

export const FAQ = 0;

const faqAndClose = () => [positive(texts.MESSAGE_FAQ), closeButton()];
const closeWithFaqIf = (withFaq: boolean) =>
  withFaq ? [negative(texts.MESSAGE_FAQ), closeButton()] : [closeButton()];
const restart = () => [positive(texts.MESSAGE_REBOOT)];

export const showUpdateErrorNoRebootWithFaq = (dialogId: number, detail?: string) =>
  showFailure(dialogId, detail, { button: faqAndClose() });

export const showUpdateErrorNoReboot = (dialogId: number, detail?: string, withFaq = false) =>
  showFailure(dialogId, detail, { button: closeWithFaqIf(withFaq) });

export const showUpdateErrorNeedChargeInCase = (
  dialogId: number,
  detail?: string,
  withFaq = false,
) =>
  showFailure(dialogId, detail, {
    message: texts.MESSAGE_FAILED_NOTE_TW2,
    button: closeWithFaqIf(withFaq),
  });

/** For a device that the user can restart; no present flow ends so. */
export const showUpdateErrorNeedReboot = (dialogId: number, detail?: string) =>
  showFailure(dialogId, detail, {
    message: texts.MESSAGE_FAILED_NOTE_REBOOTABLE,
    button: restart(),
  });

/** For a device that only a charger restarts; no present flow ends so. */
export const showUpdateErrorNeedChargeByUsb = (dialogId: number, detail?: string) =>
  showFailure(dialogId, detail, { message: texts.MESSAGE_FAILED_NOTE_NOT_REBOOTABLE });

/** The device did not come back from its restart. A pair is restarted by its case. */
export const showUnreachableDialog = (dialogId: number, isPair: boolean) =>
  showNote(
    dialogId,
    texts.MESSAGE_CONNECTION_FAIL,
    lines(isPair ? messages.ME_068 : messages.ME_070, messages.ME_071),
  );

// A device that an earlier run left in its update mode

const invalidBootMode = () => ({
  title: texts.MESSAGE_FW_UPDATE,
  message: texts.MESSAGE_INVALID_BOOT_MODE,
});

/** For a device that only a charger restarts; no present flow ends so. */
export const showInvalidBootModeNeedChargeByUsb = (dialogId: number) =>
  showFailure(dialogId, texts.MESSAGE_FAILED_NOTE_NOT_REBOOTABLE, invalidBootMode());

/** For a device that the user can restart; no present flow ends so. */
export const showInvalidBootModeNeedReboot = (dialogId: number) =>
  showFailure(dialogId, texts.MESSAGE_FAILED_NOTE_REBOOTABLE, {
    ...invalidBootMode(),
    button: restart(),
  });

export const showGuideToChangeNormalMode = (dialogId: number, isRebootable: boolean) =>
  showMessageDialog(dialogId, {
    title: texts.MESSAGE_FW_UPDATE,
    message: lines(
      texts.MESSAGE_INVALID_BOOT_MODE,
      isRebootable ? texts.MESSAGE_FAILED_NOTE_REBOOTABLE : messages.ME_FW_08,
    ),
    button: isRebootable ? restart() : [closeButton()],
  });

// Buds that are updated one by one

export const showConnectionErrorDialog = (dialogId: number) =>
  showNote(dialogId, texts.MESSAGE_CONNECTION_FAIL, texts.MESSAGE_CONNECTION_FAIL_R_GUIDE);

export const showLchCanceledDialog = (dialogId: number) =>
  showNote(dialogId, texts.MESSAGE_CANCELED, texts.MESSAGE_FAILED_NOTE_TW);

// CUB2 may be left with half of its new voice prompts

const showCub2Warning = (dialogId: number, title: string, reason: string) =>
  showMessageDialog(dialogId, {
    title,
    message: lines(reason, '', bullet(messages.ME_FW_50_01), bullet(messages.ME_FW_50_02)),
    button: faqAndClose(),
  });

export const showCub2VpUpdateCancelDialog = (dialogId: number) =>
  showCub2Warning(dialogId, texts.MESSAGE_CANCELED, messages.ME_FW_49_01);

export const showCub2VpUpdateErrorDialog = (dialogId: number) =>
  showCub2Warning(dialogId, texts.MESSAGE_UPDATE_FAILED, messages.ME_FW_49_02);
