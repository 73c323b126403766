import { joinSentences } from '../../Localization/compose';
import { messages } from '../../Localization/messages';
import type { NkDevice } from '../../Models/NkDevice';

export const MisplaceAlertUtils = {
  toString: (on: boolean) => (on ? messages.ON : messages.OFF),
  isSupport: (device: NkDevice | null | undefined): boolean =>
    !!device?.modelInfo.supportFeatures.misplaceNotification,
  createNoteMessage: (device: NkDevice | null | undefined): string =>
    device?.modelInfo.isTw
      ? joinSentences(messages.MISPLACE_ALERT_NOTE, messages.MISPLACE_ALERT_NOTE_TWS)
      : messages.MISPLACE_ALERT_NOTE,
};
