import { useAtomValue } from 'jotai';
import {
  TalkThroughEqIndexState,
  TalkThroughIsOnState,
  TalkThroughStreamingLevelState,
} from '../../Logics/DeviceSettings/TalkThrough/TalkThroughState';

export const useTalkThroughIsOn = () => useAtomValue(TalkThroughIsOnState);
export const useTalkThroughEqIndex = () => useAtomValue(TalkThroughEqIndexState);
export const useTalkThroughStreamingLevel = () => useAtomValue(TalkThroughStreamingLevelState);
