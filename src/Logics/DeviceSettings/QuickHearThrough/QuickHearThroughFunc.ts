import { getDefaultStore } from 'jotai';
import { operations } from '../../../Transports/CommandTransport';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebug } from '../../../Utils/log';
import { analyticsEventType, setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { DeviceLoadingFunc } from '../../DeivceLoading/DeviceLoadingFunc';
import { AmbienceControlFunc } from '../AmbienceControl/AmbienceControlFunc';
import { AmbienceControlUtils } from '../AmbienceControl/AmbienceControlUtils';
import { resetCell, setAsTold } from '../deviceCells';
import { asNumber, deviceSetting } from '../deviceSetting';
import { askOn } from '../untilAnswered';
import {
  QuickHearThroughIsOnState,
  QuickHearThroughModeState,
  QuickHearThroughStreamingModeState,
} from './QuickHearThroughState';
import { QuickHearThroughUtils } from './QuickHearThroughUtils';

const store = getDefaultStore();
const { isSupportSetting } = QuickHearThroughUtils;

const getRefQuickHearThroughIsOn = () => store.get(QuickHearThroughIsOnState);

function onQuickHearThroughStateChanged(state: number): void {
  const isOn = state !== 0;
  if (!setAsTold(QuickHearThroughIsOnState, isOn)) return;
  setAnalyticsLogEvent(analyticsEventType.setQuickHearThrough, isOn);
  if (!isOn) void askOn(AmbienceControlFunc.query);
}

const common = { ...asNumber, isSupport: isSupportSetting };

const mode = deviceSetting({
  ...common,
  cell: QuickHearThroughModeState,
  read: operations.getQhtMode,
  write: operations.setQhtMode,
  describe: (type) => `qhtMode=${type}`,
});

const streamingMode = deviceSetting({
  ...common,
  cell: QuickHearThroughStreamingModeState,
  read: operations.getQhtStreamingMode,
  write: operations.setQhtStreamingMode,
  describe: (muted) => `mode=${muted}`,
});

function init(): void {
  resetCell(QuickHearThroughIsOnState);
  mode.init();
  streamingMode.init();
  const device = getConnectedDevice();
  if (!device) return;
  device.transport.setOnQuickHearThroughStateChanged?.(onQuickHearThroughStateChanged);
  logDebug('init: QuickHearThrough');
}

/** The device needs as long for another type as for another ambience mode. */
async function mutateMode(type: number): Promise<void> {
  if (!isSupportSetting(getConnectedDevice())) return;
  await DeviceLoadingFunc.during(async () => {
    await mode.mutate(type);
    await sleep_promise(AmbienceControlUtils.ambienceBlockingTime());
  });
}

export const QuickHearThroughFunc = {
  init,
  queryMode: mode.query,
  queryStreamingMode: streamingMode.query,
  mutateMode,
  mutateStreamingLevel: streamingMode.mutate,
  getRefQuickHearThroughIsOn,
  getRefQuickHearThroughMode: mode.getRef,
  getRefQuickHearThroughStreamingMode: streamingMode.getRef,
};
