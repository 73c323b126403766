import { messages } from '../../Localization/messages';
import { onFirstUse } from '../../Utils/onFirstUse';
import { lines } from '../dialogs/updateMessages';

export const v1Texts = onFirstUse({
  MESSAGE_FW_UPDATE: () => messages.ME_024,
  MESSAGE_NEXT: () => messages.BU_22,
  MESSAGE_START: () => messages.BU_09,
  MESSAGE_REBOOT: () => messages.BU_20,
  MESSAGE_CLOSE: () => messages.BU_23,
  MESSAGE_PREPARING: () => messages.ME_FW_07,
  MESSAGE_UPDATING: () => messages.ME_027,
  MESSAGE_REBOOTING: () => messages.ME_077,
  MESSAGE_REBOOT_FOR_CANCEL: () => messages.ME_FW_10,
  MESSAGE_UPDATE_NOTES: () => messages.FW_UPDATE_CAUTION,
  MESSAGE_STV1_REBOOT_NOTE: () => messages.ME_074,
  MESSAGE_UPDATE_FAILED: () => messages.ME_FW_05,
  MESSAGE_FAILED_NOTE_TW: () => messages.ME_068,
  MESSAGE_FAILED_NOTE_NOT_REBOOTABLE: () => messages.ME_FW_09,
  MESSAGE_FAILED_NOTE_REBOOTABLE: () => lines(messages.ME_070, messages.ME_071),
  MESSAGE_INVALID_BOOT_MODE: () => messages.ME_FW_13,
  MESSAGE_COMPLETE_UPDATE: () => messages.ME_028,
  MESSAGE_FINISH_NOTE_NOT_REBOOTABLE: () => messages.ME_FW_08,
  MESSAGE_FINISH_NOTE_NOT_REBOOTABLE_TW: () => messages.ME_068,
  MESSAGE_CANCELED_NOT_REBOOTABLE: () => messages.ME_FW_09,
  MESSAGE_LOW_BATTERY: () => lines(messages.ME_078, messages.ME_079),
});
