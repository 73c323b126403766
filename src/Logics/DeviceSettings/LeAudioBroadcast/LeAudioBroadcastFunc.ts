import { getDefaultStore } from 'jotai';
import { logDebug, logDebugError } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { resetCell, setAsTold } from '../deviceCells';
import { LeAudioUtils } from '../LeAudio/LeAudioUtils';
import { readSetting } from '../settingAccess';
import { VolumeLevelFunc } from '../VolumeLevel/VolumeLevelFunc';
import { LeaBroadcastState } from './LeAudioBroadcastState';

const store = getDefaultStore();

const getRefIsActive = () => store.get(LeaBroadcastState);

function onLeaBroadcastStateChanged(state?: number): void {
  const isActive = state !== 0;
  if (!setAsTold(LeaBroadcastState, isActive)) return;
  logDebug(`onLeaBroadcastStateChanged: isActive=${isActive}`);
  // A broadcast has a volume of its own.
  VolumeLevelFunc.query().catch(logDebugError);
}

function init(): void {
  resetCell(LeaBroadcastState);
  const device = getConnectedDevice();
  if (!device) return;
  device.transport.setOnLeaBroadcastStateChanged?.(onLeaBroadcastStateChanged);
  logDebug('init LeaBroadcastState');
}

const queryLeaBroadcastState = () =>
  readSetting('getLeaBroadcastState', LeAudioUtils.isSupportLea, (state) => {
    setAsTold(LeaBroadcastState, state !== 0);
    return `getLeaBroadcastState: isActive=${state !== 0}`;
  });

export const LeAudioBroadcastFunc = { init, queryLeaBroadcastState, getRefIsActive };
