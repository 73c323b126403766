import { getDefaultStore } from 'jotai';
import { logDebug } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { resetCell, setAsTold } from '../deviceCells';
import { readSetting } from '../settingAccess';
import { CallState } from './CallState';
import { CallStateUtils } from './CallStateUtils';

const store = getDefaultStore();

function onCallStateChanged(state: number): void {
  setAsTold(CallState, state !== 0);
  logDebug(`onCallStateChanged: ${state !== 0}`);
}

function init(): void {
  resetCell(CallState);
  const device = getConnectedDevice();
  if (!device) return;
  device.transport.setOnCallStateChanged?.(onCallStateChanged);
  logDebug('init: CallState');
}

const query = () =>
  readSetting('getCallState', CallStateUtils.canGetCallState, (state) => {
    setAsTold(CallState, state !== 0);
    return `getCallState: isActive=${state !== 0}`;
  });

export const CallStateFunc = { init, query, getRefCallIsActive: () => store.get(CallState) };
