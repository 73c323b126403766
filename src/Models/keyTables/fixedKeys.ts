/** Models whose keys cannot be assigned: one pattern each, of the main key and the volume keys. */
import { messages } from '../../Localization/messages';
import type { GuideOperation, KeyAssignPattern } from '../KeyPatterns';
import { texts } from './functionTexts';
import { click, hold } from './operations';

/**
 * This takes the detail objects out of the table without reading their texts, so their getters
 * still follow the language later.
 */
const { playPause, answerCall, endCall, rejectCall, skipForward, skipBack, speech } = texts;

/**
 * A function, not a constant, so that both labels are looked up at each call.
 */
export const plusMinusName = () => `${messages.GU_PLUS_BUTTON} / ${messages.GU_MINUS_BUTTON}`;

/**
 * Key 2 stands for the plus and minus buttons together. Its details go in that order, which is why
 * callers pass skipForward before skipBack. A short press is volume for all models here; only the
 * hold varies.
 */
const onlyPattern = (
  mainKey: 'GU_MFB' | 'GU_FUNCTION_BUTTON',
  operations: GuideOperation[],
  heldPlusMinus: GuideOperation,
): readonly KeyAssignPattern[] => [
  [
    {
      key: 1,
      get keyName() {
        return messages[mainKey];
      },
      operation: operations,
    },
    {
      key: 2,
      get keyName() {
        return plusMinusName();
      },
      operation: [click(1, texts.volumeUp, texts.volumeDown), heldPlusMinus],
    },
  ],
];

export const Nek1Patterns = onlyPattern(
  'GU_MFB',
  [click(1, playPause, answerCall, endCall), hold(2, speech, rejectCall)],
  hold(2, skipForward, skipBack),
);

export const Opa1Patterns = onlyPattern(
  'GU_FUNCTION_BUTTON',
  [click(1, playPause, answerCall), click(2, speech)],
  hold(1.5, skipForward, skipBack),
);

/**
 * Holding plus or minus goes on changing the volume here, so skipping sits on double and triple
 * clicks of the main key.
 */
export const Wdn1Patterns = onlyPattern(
  'GU_FUNCTION_BUTTON',
  [
    click(1, playPause, answerCall),
    click(2, skipForward, texts.mute),
    click(3, skipBack),
    hold(2, speech, endCall, rejectCall),
  ],
  hold(2, texts.heldVolumeUp, texts.heldVolumeDown),
);

export const Nek2Patterns = onlyPattern(
  'GU_MFB',
  [click(1, playPause, answerCall, endCall), click(2, speech), hold(2, rejectCall)],
  hold(2, skipForward, skipBack),
);
