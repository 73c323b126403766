/*
 * Builds the guide's tables for a model with touch sensors and buttons on both sides. Each preset
 * hands over four values in the order of the headings: left sensor, right sensor, left button,
 * right button. Presets come in mirrored pairs, so a change to one of a pair usually belongs in
 * the other too.
 */
import type { GuideOperation, KeyAssignPattern } from '../KeyPatterns';
import {
  AMBIENCE_TOUCH,
  click,
  endCall,
  functionKey,
  hold,
  PLAYBACK_WITH_MUTE,
  patternOver,
  says,
  VOLUME,
} from './operations';

const QUICK_HEAR_THROUGH = click(3, says('OP_03', 'GU_QHT_NOTE'));

const AMBIENCE_KEYS = [
  click(1, says('FU_CU_03', 'GU_AMB_NOTE')),
  click(2, says('OP_03', 'GU_QHT_NOTE')),
  click(3, says('FU_CU_17', 'GU_OPTIMIZE_NOTE')),
];

/**
 * Only the first two patterns use this list. The last two take VOLUME without the triple click, as
 * their AMBIENCE_KEYS already offer OP_03 on two clicks.
 */
const VOLUME_BUTTON = [...VOLUME, QUICK_HEAR_THROUGH, endCall(2)];
const PLAYBACK_BUTTON = [...PLAYBACK_WITH_MUTE, endCall(2)];

const pattern = patternOver(
  ['GU_TOUCH_SENSORS', 'L'],
  ['GU_TOUCH_SENSORS', 'R'],
  ['GU_BUTTON', 'L'],
  ['GU_BUTTON', 'R'],
);

/** By the device's pattern number, which counts from 1. */
export const Orb8Patterns: readonly KeyAssignPattern[] = [
  pattern(AMBIENCE_TOUCH, functionKey(0), VOLUME_BUTTON, PLAYBACK_BUTTON),
  pattern(functionKey(0), AMBIENCE_TOUCH, PLAYBACK_BUTTON, VOLUME_BUTTON),
  pattern(PLAYBACK_WITH_MUTE, functionKey(0), [...VOLUME, endCall(2)], AMBIENCE_KEYS),
  pattern(functionKey(0), PLAYBACK_WITH_MUTE, AMBIENCE_KEYS, [...VOLUME, endCall(2)]),
];

/** By the function number that the device holds for its function key. */
export const Orb8FunctionKeyOperations: readonly (readonly GuideOperation[])[] = [
  [{ ...hold(2, says('OP_30_01', 'GU_V_ASSISTANT_NOTE')), isVoiceAssistant: true }],
  [click(2, says('GU_CHK_BATTERY_NOTE', 'GU_V_GUIDE_NOTE'))],
  AMBIENCE_TOUCH,
];
