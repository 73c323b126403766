import { getDefaultStore } from 'jotai';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { AmbienceControlFunc } from '../AmbienceControl/AmbienceControlFunc';
import { CallStateFunc } from '../CallState/CallStateFunc';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readSetting } from '../settingAccess';
import {
  TalkThroughEqIndexState,
  TalkThroughIsOnState,
  TalkThroughStreamingLevelState,
} from './TalkThroughState';
import { TalkThroughUtils } from './TalkThroughUtils';
import { queryTalkThroughIsOn } from './talkThroughQuery';

const store = getDefaultStore();
const { isSupport, isSupportType } = TalkThroughUtils;

/** Until the device is back in its ambience mode. */
const RETURN_MS = 500;

function onTalkThroughStateChanged(state: number): void {
  const isOn = state !== 0;
  logDebug(`onTalkThroughStateChanged ${isOn}`);
  setAsTold(TalkThroughIsOnState, isOn);
  if (!isOn) sleep_promise(RETURN_MS).then(AmbienceControlFunc.query).catch(logDebugError);
}

function init(): void {
  resetCell(TalkThroughIsOnState);
  resetCell(TalkThroughEqIndexState);
  resetCell(TalkThroughStreamingLevelState);
  const device = getConnectedDevice();
  if (!device) return;
  device.transport.setOnTalkThroughStateChanged?.(onTalkThroughStateChanged);
  logDebug('init: TalkThrough');
}

const queryEqIndex = () =>
  readSetting('getTtEqIndex', isSupportType, (index) => {
    setAsTold(TalkThroughEqIndexState, index);
    return `getTtEqIndex: index=${index}`;
  });

const queryStreamingLevel = () =>
  readSetting('getTtStreamingLevel', isSupport, (level) => {
    setAsTold(TalkThroughStreamingLevelState, level);
    return `getTtStreamingLevel: level=${level}`;
  });

async function mutateIsOn(isOn: boolean): Promise<void> {
  if (isSupport(getConnectedDevice()) && CallStateFunc.getRefCallIsActive()) {
    throw new Error('setTalkThroughFunc.mutateIsOn: Call is active');
  }
  await changeSetting('setTalkThroughState', isSupport, [Number(isOn)], {
    set: () => tentatively(TalkThroughIsOnState, isOn),
    reread: queryTalkThroughIsOn,
    line: `setTalkThroughState: isOn=${isOn}`,
  });
}

const mutateEqIndex = (index: number) =>
  changeSetting('setTtEqIndex', isSupportType, [index], {
    set: () => tentatively(TalkThroughEqIndexState, index),
    reread: queryEqIndex,
    line: `setTtEqIndex: index=${index}`,
  });

const mutateStreamingLevel = (level: number) =>
  changeSetting('setTtStreamingLevel', isSupport, [level], {
    set: () => tentatively(TalkThroughStreamingLevelState, level),
    reread: queryStreamingLevel,
    line: `setTtStreamingLevel: level=${level}`,
  });

export const TalkThroughFunc = {
  init,
  queryIsOn: queryTalkThroughIsOn,
  queryEqIndex,
  queryStreamingLevel,
  mutateIsOn,
  mutateEqIndex,
  mutateStreamingLevel,
  getRefTalkThroughIsOn: () => store.get(TalkThroughIsOnState),
  getRefTalkThroughEqIndex: () => store.get(TalkThroughEqIndexState),
  getRefTalkThroughStreamingLevel: () => store.get(TalkThroughStreamingLevelState),
};
