import { joinSentences } from '../../Localization/compose';
import { messages } from '../../Localization/messages';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { onOffLabel } from '../DeviceSettings/onOffLabel';

export const MisplaceAlertUtils = {
  toString: onOffLabel,
  isSupport: (device: NkDevice | null | undefined): boolean =>
    !!device?.modelInfo.supportFeatures.misplaceNotification,
  createNoteMessage: (device: NkDevice | null | undefined): string =>
    device?.modelInfo.isTw
      ? joinSentences(messages.MISPLACE_ALERT_NOTE, messages.MISPLACE_ALERT_NOTE_TWS)
      : messages.MISPLACE_ALERT_NOTE,
};
