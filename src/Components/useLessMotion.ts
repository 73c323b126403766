import { atom, useAtomValue } from 'jotai';
import { AccessibilityInfo } from 'react-native';
import { logDebugError } from '../Utils/log';

const LessMotionState = atom(false);
LessMotionState.onMount = (set) => {
  AccessibilityInfo.isReduceMotionEnabled().then(set).catch(logDebugError);
  const changes = AccessibilityInfo.addEventListener('reduceMotionChanged', set);
  return () => changes.remove();
};

/** Whether the phone asks for less motion. */
export const useLessMotion = (): boolean => useAtomValue(LessMotionState);
