/*
 * Builds the guide's tables for a model with one button on each side: the presets, and what a
 * function key does by its stored number. Each preset passes the left button's list first and the
 * right one's second, in the order of the headings given to patternOver.
 */
import type { GuideOperation, KeyAssignPattern } from '../KeyPatterns';
import {
  click,
  endCall,
  functionKey,
  hold,
  PLAYBACK,
  patternOver,
  says,
  VOLUME,
} from './operations';

/**
 * This replaces the whole list of one side, so in the last two patterns only the other side keeps
 * a function key.
 */
const GOOGLE_ASSISTANT = [
  click(1, says('ME_173_01')),
  click(2, says('ME_173_02')),
  hold(1.5, says('ME_173_03')),
];

const pattern = patternOver(['GU_BUTTON', 'L'], ['GU_BUTTON', 'R']);
/**
 * Left goes with 1 and right with 0, so the numbers run against the order of the columns.
 */
const left = functionKey(1);
const right = functionKey(0);

/** By the device's pattern number, which counts from 1. */
export const Lun6Patterns: readonly KeyAssignPattern[] = [
  pattern([left, ...VOLUME, endCall(2)], [right, ...PLAYBACK, endCall(2)]),
  pattern([left, ...PLAYBACK, endCall(2)], [right, ...VOLUME, endCall(2)]),
  pattern([left, ...PLAYBACK, endCall(2)], [right, ...PLAYBACK, endCall(2)]),
  pattern(GOOGLE_ASSISTANT, [right, ...PLAYBACK, endCall(1.5)]),
  pattern([left, ...PLAYBACK, endCall(2)], GOOGLE_ASSISTANT),
];

/** By the function number that the device holds for a function key. */
export const Lun6FunctionKeyOperations: readonly (readonly GuideOperation[])[] = [
  [hold(1, says('OP_03', 'GU_QHT_NOTE'))],
  [hold(1, says('OP_30_01', 'GU_V_ASSISTANT_NOTE'))],
  [hold(1, says('FU_CU_03', 'GU_AMB_NOTE'))],
  [hold(1, says('NONE'))],
  [hold(1, says('FU_CU_15'))],
];
