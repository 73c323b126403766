import { operations } from '../../../Transports/CommandTransport';
import { logDebug } from '../../../Utils/log';
import { setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { asSwitch, deviceSetting } from '../deviceSetting';
import {
  EarDetectionAutoPlayPauseState,
  EarDetectionModeState,
  EarDetectionPowerOffState,
} from './EarDetectionState';
import { EarDetectionUtils } from './EarDetectionUtils';

const common = {
  ...asSwitch,
  isSupport: EarDetectionUtils.isSupport,
  describe: (isOn: boolean) => `isOn=${isOn}`,
};

const mode = deviceSetting({
  ...common,
  cell: EarDetectionModeState,
  read: operations.getEarDetectionMode,
  write: operations.setEarDetectionMode,
  reports: operations.setOnEarDetectionModeChanged,
  report: (isOn) => setAnalyticsLogEvent('setEarDetectionMode', isOn),
});

const autoPlayPause = deviceSetting({
  ...common,
  cell: EarDetectionAutoPlayPauseState,
  read: operations.getAutoPlayPauseMode,
  write: operations.setAutoPlayPauseMode,
  report: (isOn) => setAnalyticsLogEvent('setEarDetectAutoPlayPause', isOn),
});

const powerOff = deviceSetting({
  ...common,
  cell: EarDetectionPowerOffState,
  read: operations.getEarDetectionPowerOffTimer,
  write: operations.setEarDetectionPowerOffTimer,
  report: (isOn) => setAnalyticsLogEvent('setEarDetectAutoPowerOff', isOn),
});

export const EarDetectionFunc = {
  init(): void {
    logDebug('init: EarDetection');
    for (const { init } of [mode, autoPlayPause, powerOff]) init();
  },
  queryMode: mode.query,
  queryAutoPlayPause: autoPlayPause.query,
  queryPowerOff: powerOff.query,
  mutateMode: mode.mutate,
  mutateAutoPlayPause: autoPlayPause.mutate,
  mutatePowerOff: powerOff.mutate,
  getRefEarDetectionMode: mode.getRef,
  getRefEarDetectionAutoPlayPause: autoPlayPause.getRef,
  getRefEarDetectionPowerOff: powerOff.getRef,
};
