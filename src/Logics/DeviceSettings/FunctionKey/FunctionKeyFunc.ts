import { getDefaultStore } from 'jotai';
import { operations } from '../../../Transports/CommandTransport';
import { logDebug } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { offers } from '../../DeviceUtils/DeviceUtils';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readSetting } from '../settingAccess';
import { FunctionKeyState, type FunctionKeys } from './FunctionKeyState';

const store = getDefaultStore();

const hasFunctionKeys = offers((features) => features.functionKeys !== undefined);

const withKey = (key: number, op: number, func: number) => (keys: FunctionKeys) => ({
  ...keys,
  [key]: { op, func },
});

function init(): void {
  resetCell(FunctionKeyState);
  logDebug('init: FunctionKey');
}

function takeReply([key, op, func]: [number, number, number]): string {
  setAsTold(FunctionKeyState, withKey(key, op, func));
  return `getFunctionKeySetting: key=${key} op=${op} func=${func}`;
}

const queryKey = (key: number, op: number) =>
  readSetting(operations.getFunctionKeySetting, hasFunctionKeys, takeReply, key, op);

/** The model lists a key once for every function that it can take. */
async function query(): Promise<void> {
  const listed = getConnectedDevice()?.modelInfo.supportFeatures.functionKeys ?? [];
  const keys = new Map(listed.map((entry) => [`${entry.key}/${entry.op}`, entry]));
  for (const { key, op } of keys.values()) await queryKey(key, op);
}

const mutate = (key: number, op: number, func: number) =>
  changeSetting(operations.setFunctionKeySetting, hasFunctionKeys, [key, op, func], {
    set: () => tentatively(FunctionKeyState, withKey(key, op, func)),
    reread: () => queryKey(key, op),
    line: `setFunctionKeySetting: key=${key} op=${op} func=${func}`,
  });

export const FunctionKeyFunc = {
  init,
  query,
  mutate,
  getRefFunctionKey: () => store.get(FunctionKeyState),
};
