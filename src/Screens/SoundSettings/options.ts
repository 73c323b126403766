import type { Option } from '../../Components/settingRows';
import { messages } from '../../Localization/messages';

export const highAndLow = (): Option[] => [
  { id: 1, title: messages.OP_34_02 },
  { id: 0, title: messages.OP_34_03 },
];

/** How voices are let in. Quick hear-through counts the two types from 0, talk-through from 1. */
export const voiceTypes = (firstId: number): Option[] => [
  { id: firstId, title: messages.OP_36_02, note: messages.ME_158_01 },
  { id: firstId + 1, title: messages.OP_36_03, note: messages.ME_158_02 },
];
