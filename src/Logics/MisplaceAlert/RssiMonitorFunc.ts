/** Shows developers each signal reading, and records the readings into a file. */
import { type Atom, getDefaultStore } from 'jotai';
import { phone } from '../../Native/phone';
import { getDateTimeString } from '../../Utils/Converters';
import { logDebug } from '../../Utils/log';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import {
  RssiMonitorLoggingState,
  RssiMonitorPrimaryState,
  RssiMonitorSecondaryState,
  type RssiSample,
} from './MisplaceAlertState';

const store = getDefaultStore();

interface Recording {
  samples: RssiSample[];
  stop(): void;
}

let recordings: { primary: Recording; secondary: Recording } | undefined;

function record(cell: Atom<RssiSample>): Recording {
  const samples: RssiSample[] = [];
  const stop = store.sub(cell, () => {
    const sample = store.get(cell);
    if (sample.timestamp !== samples.at(-1)?.timestamp) samples.push(sample);
  });
  return { samples, stop };
}

const isLogging = () => store.get(RssiMonitorLoggingState);

function startLogging(): void {
  if (isLogging()) return;
  logDebug('RssiMonitorFunc: startLogging');
  recordings = {
    primary: record(RssiMonitorPrimaryState),
    secondary: record(RssiMonitorSecondaryState),
  };
  store.set(RssiMonitorLoggingState, true);
}

function stopLogging(): void {
  logDebug('RssiMonitorFunc: stopLogging');
  recordings?.primary.stop();
  recordings?.secondary.stop();
  store.set(RssiMonitorLoggingState, false);
}

const canSave = () => !isLogging() && !!recordings?.primary.samples.length;

function line({ rssi, timestamp }: RssiSample): string {
  const time = new Date(timestamp);
  return `${time.getHours()}:${time.getMinutes()}:${time.getSeconds()},${rssi}\n`;
}

const section = (title: string, { samples }: Recording) =>
  `${title}\n${samples.map(line).join('')}\n`;

/** Gives the file's address, or null while there is nothing to save. */
async function saveLog(): Promise<string | null> {
  logDebug('RssiMonitorFunc: saveLog');
  if (!recordings || !canSave()) return null;
  const { files, timers } = phone();
  const model = getConnectedDevice()?.modelInfo.modelName.toLowerCase() ?? 'none';
  const uri = `${files.documents}rssi_monitor_values_${model}_${getDateTimeString(new Date(timers.now()))}.csv`;
  const { primary, secondary } = recordings;
  await files.write(uri, section('Primary Data', primary) + section('Secondary Data', secondary));
  return uri;
}

export const RssiMonitorFunc = {
  getRefPrimary: () => store.get(RssiMonitorPrimaryState),
  getRefSecondary: () => store.get(RssiMonitorSecondaryState),
  setPrimary: (sample: RssiSample) => store.set(RssiMonitorPrimaryState, sample),
  setSecondary: (sample: RssiSample) => store.set(RssiMonitorSecondaryState, sample),
  isLogging,
  startLogging,
  stopLogging,
  canSave,
  saveLog,
};
