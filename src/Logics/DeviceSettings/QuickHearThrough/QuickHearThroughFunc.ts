import { getDefaultStore } from 'jotai';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../../Utils/log';
import { analyticsEventType, setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { DeviceLoadingFunc } from '../../DeivceLoading/DeviceLoadingFunc';
import { AmbienceControlFunc } from '../AmbienceControl/AmbienceControlFunc';
import { AmbienceControlUtils } from '../AmbienceControl/AmbienceControlUtils';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readSetting } from '../settingAccess';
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
  if (!isOn) AmbienceControlFunc.query().catch(logDebugError);
}

function init(): void {
  resetCell(QuickHearThroughIsOnState);
  resetCell(QuickHearThroughModeState);
  resetCell(QuickHearThroughStreamingModeState);
  const device = getConnectedDevice();
  if (!device) return;
  device.transport.setOnQuickHearThroughStateChanged?.(onQuickHearThroughStateChanged);
  logDebug('init: QuickHearThrough');
}

const queryMode = () =>
  readSetting('getQhtMode', isSupportSetting, (mode) => {
    setAsTold(QuickHearThroughModeState, mode);
    return `getQhtMode: qhtMode=${mode}`;
  });

const queryStreamingMode = () =>
  readSetting('getQhtStreamingMode', isSupportSetting, (mode) => {
    setAsTold(QuickHearThroughStreamingModeState, mode);
    return `getQhtStreamingMode: mode=${mode}`;
  });

/** The device needs as long for another type as for another ambience mode. */
async function mutateMode(mode: number): Promise<void> {
  if (!isSupportSetting(getConnectedDevice())) return;
  await DeviceLoadingFunc.during(async () => {
    await changeSetting('setQhtMode', isSupportSetting, [mode], {
      set: () => tentatively(QuickHearThroughModeState, mode),
      reread: queryMode,
      line: `setQhtMode: qhtMode=${mode}`,
    });
    await sleep_promise(AmbienceControlUtils.ambienceBlockingTime());
  });
}

const mutateStreamingLevel = (mode: number) =>
  changeSetting('setQhtStreamingMode', isSupportSetting, [mode], {
    set: () => tentatively(QuickHearThroughStreamingModeState, mode),
    reread: queryStreamingMode,
    line: `setQhtStreamingMode: mode=${mode}`,
  });

export const QuickHearThroughFunc = {
  init,
  queryMode,
  queryStreamingMode,
  mutateMode,
  mutateStreamingLevel,
  getRefQuickHearThroughIsOn,
  getRefQuickHearThroughMode: () => store.get(QuickHearThroughModeState),
  getRefQuickHearThroughStreamingMode: () => store.get(QuickHearThroughStreamingModeState),
};
