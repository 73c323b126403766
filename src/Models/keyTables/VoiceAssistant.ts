import type { GuideOperation } from '../KeyPatterns';
import { VoiceAssistantOption } from '../SoundTypes';
import { click, hold, says, shows } from './operations';

/** What a key does that is handed to the voice assistant. */
export const VoiceAssistantOperations: Readonly<
  Record<VoiceAssistantOption, readonly GuideOperation[]>
> = {
  [VoiceAssistantOption.DEFAULT]: [hold(2, says('OP_30_01', 'GU_V_ASSISTANT_NOTE'))],
  [VoiceAssistantOption.AMA]: [click(1, shows('Alexa', 'ALEXA'))],
  [VoiceAssistantOption.GAA]: [
    click(1, shows('Google', 'ME_173_01')),
    click(2, shows('Google', 'ME_173_02')),
    hold(1.5, shows('Google', 'ME_173_03')),
  ],
};
