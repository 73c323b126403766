import { getDefaultStore } from 'jotai';
import { logDebug } from '../../../Utils/log';
import { analyticsEventType, setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readSetting } from '../settingAccess';
import {
  EarDetectionAutoPlayPauseState,
  EarDetectionModeState,
  EarDetectionPowerOffState,
} from './EarDetectionState';
import { EarDetectionUtils } from './EarDetectionUtils';

const store = getDefaultStore();
const { isSupport } = EarDetectionUtils;

const getRefEarDetectionMode = () => store.get(EarDetectionModeState);

function onEarDetectionModeChanged(mode: number): void {
  const isOn = mode !== 0;
  if (setAsTold(EarDetectionModeState, isOn)) logDebug(`onEarDetectionModeChanged: isOn=${isOn}`);
}

function init(): void {
  logDebug('init: EarDetection');
  resetCell(EarDetectionModeState);
  resetCell(EarDetectionAutoPlayPauseState);
  resetCell(EarDetectionPowerOffState);
  getConnectedDevice()?.transport.setOnEarDetectionModeChanged?.(onEarDetectionModeChanged);
}

const queryMode = () =>
  readSetting('getEarDetectionMode', isSupport, (state) => {
    setAsTold(EarDetectionModeState, state !== 0);
    return `getEarDetectionMode: isOn=${state !== 0}`;
  });

const mutateMode = (isOn: boolean) =>
  changeSetting('setEarDetectionMode', isSupport, [Number(isOn)], {
    set: () => tentatively(EarDetectionModeState, isOn),
    reread: queryMode,
    line: `setEarDetectionMode: isOn=${isOn}`,
    report: () => setAnalyticsLogEvent(analyticsEventType.setEarDetectionMode, isOn),
  });

const queryAutoPlayPause = () =>
  readSetting('getAutoPlayPauseMode', isSupport, (state) => {
    setAsTold(EarDetectionAutoPlayPauseState, state !== 0);
    return `getAutoPlayPauseMode: isOn=${state !== 0}`;
  });

const mutateAutoPlayPause = (isOn: boolean) =>
  changeSetting('setAutoPlayPauseMode', isSupport, [Number(isOn)], {
    set: () => tentatively(EarDetectionAutoPlayPauseState, isOn),
    reread: queryAutoPlayPause,
    line: `setAutoPlayPauseMode: isOn=${isOn}`,
    report: () => setAnalyticsLogEvent(analyticsEventType.setEarDetectAutoPlayPause, isOn),
  });

const queryPowerOff = () =>
  readSetting('getEarDetectionPowerOffTimer', isSupport, (state) => {
    setAsTold(EarDetectionPowerOffState, state !== 0);
    return `getEarDetectionPowerOffTimer: isOn=${state !== 0}`;
  });

const mutatePowerOff = (isOn: boolean) =>
  changeSetting('setEarDetectionPowerOffTimer', isSupport, [Number(isOn)], {
    set: () => tentatively(EarDetectionPowerOffState, isOn),
    reread: queryPowerOff,
    line: `setEarDetectionPowerOffTimer: isOn=${isOn}`,
    report: () => setAnalyticsLogEvent(analyticsEventType.setEarDetectAutoPowerOff, isOn),
  });

export const EarDetectionFunc = {
  init,
  queryMode,
  queryAutoPlayPause,
  queryPowerOff,
  mutateMode,
  mutateAutoPlayPause,
  mutatePowerOff,
  getRefEarDetectionMode,
  getRefEarDetectionAutoPlayPause: () => store.get(EarDetectionAutoPlayPauseState),
  getRefEarDetectionPowerOff: () => store.get(EarDetectionPowerOffState),
};
