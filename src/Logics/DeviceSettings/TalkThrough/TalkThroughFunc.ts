import { getDefaultStore } from 'jotai';
import { operations } from '../../../Transports/CommandTransport';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebug } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { AmbienceControlFunc } from '../AmbienceControl/AmbienceControlFunc';
import { CallStateFunc } from '../CallState/CallStateFunc';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { asNumber, deviceSetting } from '../deviceSetting';
import { changeSetting } from '../settingAccess';
import { askOn } from '../untilAnswered';
import {
  TalkThroughEqIndexState,
  TalkThroughIsOnState,
  TalkThroughStreamingLevelState,
} from './TalkThroughState';
import { TalkThroughUtils } from './TalkThroughUtils';
import { queryTalkThroughIsOn } from './talkThroughQuery';

const { isSupport, isSupportType } = TalkThroughUtils;

/** Until the device is back in its ambience mode. */
const RETURN_MS = 500;

function onTalkThroughStateChanged(state: number): void {
  const isOn = state !== 0;
  logDebug(`onTalkThroughStateChanged ${isOn}`);
  setAsTold(TalkThroughIsOnState, isOn);
  if (!isOn) void sleep_promise(RETURN_MS).then(() => askOn(AmbienceControlFunc.query));
}

const eqIndex = deviceSetting({
  ...asNumber,
  cell: TalkThroughEqIndexState,
  isSupport: isSupportType,
  read: operations.getTtEqIndex,
  write: operations.setTtEqIndex,
  describe: (index) => `index=${index}`,
});

const streamingLevel = deviceSetting({
  ...asNumber,
  cell: TalkThroughStreamingLevelState,
  isSupport,
  read: operations.getTtStreamingLevel,
  write: operations.setTtStreamingLevel,
  describe: (level) => `level=${level}`,
});

function init(): void {
  resetCell(TalkThroughIsOnState);
  eqIndex.init();
  streamingLevel.init();
  const device = getConnectedDevice();
  if (!device) return;
  device.transport.setOnTalkThroughStateChanged?.(onTalkThroughStateChanged);
  logDebug('init: TalkThrough');
}

async function mutateIsOn(isOn: boolean): Promise<void> {
  if (isSupport(getConnectedDevice()) && CallStateFunc.getRefCallIsActive()) {
    throw new Error('setTalkThroughFunc.mutateIsOn: Call is active');
  }
  await changeSetting(operations.setTalkThroughState, isSupport, [Number(isOn)], {
    set: () => tentatively(TalkThroughIsOnState, isOn),
    reread: queryTalkThroughIsOn,
    line: `setTalkThroughState: isOn=${isOn}`,
  });
}

export const TalkThroughFunc = {
  init,
  queryIsOn: queryTalkThroughIsOn,
  queryEqIndex: eqIndex.query,
  queryStreamingLevel: streamingLevel.query,
  mutateIsOn,
  mutateEqIndex: eqIndex.mutate,
  mutateStreamingLevel: streamingLevel.mutate,
  getRefTalkThroughIsOn: () => getDefaultStore().get(TalkThroughIsOnState),
  getRefTalkThroughEqIndex: eqIndex.getRef,
  getRefTalkThroughStreamingLevel: streamingLevel.getRef,
};
