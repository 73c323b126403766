import { joinSentences, withName } from '../../../Localization/compose';
import { messages } from '../../../Localization/messages';
import { showErrorPopup } from '../../../Logics/Alerts/Alerts';
import { askToChoose, tell } from '../../../Logics/Alerts/askToChoose';
import { confirmSetting } from '../../../Logics/Alerts/confirmSetting';
import type { MultipointDevice } from '../../../Logics/DeviceSettings/Multipoint/MultipointDevice';

export const showCannotConnect = () =>
  tell(messages.ME_161_02, messages.ME_160_01, { style: 'cancel', cancelable: true });

export const showConnectionFailure = () => tell(messages.ME_FW_28, messages.ME_164);

export const showConnectionError = () => showErrorPopup(messages.ME_FW_28);

/** Asks before multipoint is switched from what it is now. */
export const confirmMultipoint = (isEnabled: boolean) =>
  confirmSetting(
    isEnabled
      ? { message: messages.MULTIPOINT_OFF_ALERT, yes: messages.MULTIPOINT_OFF }
      : { message: messages.MULTIPOINT_ON_ALERT, yes: messages.MULTIPOINT_ON },
  );

export const confirmLeavingThisPhone = () =>
  confirmSetting({
    title: messages.BU_18,
    message: messages.ME_160_05,
    yes: messages.BU_18,
    isDestructive: true,
  });

/** Who makes room in a full list. */
export const askWhoDeletes = () =>
  askToChoose(messages.BU_41, messages.ME_194, [
    { text: messages.BU_49_01, answer: 'user' },
    { text: messages.BU_49_02, style: 'cancel', answer: 'device' },
    { text: messages.Button_Cancel, style: 'cancel', answer: 'nobody' },
  ] as const);

export async function confirmDeletion(
  { name, isConnected }: MultipointDevice,
  isThisPhone: boolean,
) {
  const sentences = [
    ...(isConnected || isThisPhone ? [messages.ME_160_02] : []),
    ...(isThisPhone ? [messages.ME_160_03] : []),
    messages.ME_160_04,
  ];
  const message = joinSentences(...sentences.map((sentence) => withName(sentence, name)));
  return askToChoose(messages.ME_161_01, message, [
    { text: messages.Button_Cancel, answer: false },
    { text: messages.BU_36, style: 'destructive', answer: true },
  ]);
}
