import { joinSentences } from '../../Localization/compose';
import { messages } from '../../Localization/messages';
import { askToChoose } from './askToChoose';

interface Question {
  title?: string;
  message: string;
  yes: string;
  no?: string;
  /** A yes throws something away. */
  isDestructive?: boolean;
  isNoFirst?: boolean;
}

/** Asks in a system alert before a setting of the connected device is changed. */
export async function confirmSetting({
  title = '',
  message,
  yes,
  no = messages.BU_25,
  isDestructive = false,
  isNoFirst = false,
}: Question): Promise<boolean> {
  const choices = [
    { text: yes, style: isDestructive ? 'destructive' : 'default', answer: true },
    { text: no, style: 'cancel', answer: false },
  ] as const;
  return !!(await askToChoose(title, message, isNoFirst ? [...choices].reverse() : choices));
}

/** For a setting that the device takes on only when it starts anew. */
export const confirmRestart = (...more: string[]): Promise<boolean> =>
  confirmSetting({ message: joinSentences(messages.ME_034, ...more), yes: messages.BU_20 });
