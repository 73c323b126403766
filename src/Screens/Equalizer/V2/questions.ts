/** What the screens of the second generation ask before they drop or overwrite something. */
import { withName } from '../../../Localization/compose';
import { messages } from '../../../Localization/messages';
import { confirmSetting } from '../../../Logics/Alerts/confirmSetting';
import { EqMode } from '../../../Models/Equalizer';

const askToDiscard = (title: string, message: string) =>
  confirmSetting({ title, message, yes: messages.BU_37, isDestructive: true });

export const cancelWithoutSaveAlert = () => askToDiscard('', messages.CONFIRM_MESSAGE);

export const eqOffAlert = () => askToDiscard(messages.ME_131_01, messages.CONFIRM_MESSAGE_EQ_OFF);

export const modeName = (mode: EqMode) =>
  mode === EqMode.GEQ ? messages.ME_126_01 : messages.ME_127_01;

export const switchTitle = (target: EqMode) =>
  withName(messages.ME_131_05, modeName(target), '[xx]');

export const changeModeWithoutSaveAlert = (target: EqMode) =>
  askToDiscard(switchTitle(target), messages.CONFIRM_MESSAGE_CHANGE_MODE);

export const changeModeAlert = (target: EqMode) =>
  confirmSetting({
    title: switchTitle(target),
    message: withName(messages.DIALOG_MESSAGE_CHANGE_MODE, modeName(target), '[XXX]'),
    yes: messages.CHANGE_MODE_POSITIVE_BUTTON,
  });

export const cancelEditingAlert = () =>
  confirmSetting({
    title: messages.ME_105,
    message: messages.ME_106,
    yes: messages.CONFIRM_MESSAGE_NEGATIVE,
    no: messages.CONFIRM_MESSAGE_POSITIVE,
    isDestructive: true,
  });

export const replaceAlert = (mode: EqMode, name: string) =>
  confirmSetting({
    message: withName(messages.ME_130_02, name),
    yes: messages.ME_130_03,
    isNoFirst: true,
    ...(mode === EqMode.GEQ
      ? { title: messages.ME_130_01, no: messages.Back }
      : { title: messages.ME_130_03 }),
  });

/** True when the user wants to make room. */
export const libraryFullAlert = () =>
  confirmSetting({
    message: messages.ME_140,
    yes: messages.ME_131_02,
    no: messages.BU_23,
    isNoFirst: true,
  });
