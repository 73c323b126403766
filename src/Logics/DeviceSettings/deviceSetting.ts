import { getDefaultStore } from 'jotai';
import type { ServiceType } from '../../Models/ServiceType';
import type { DeviceOperations, OperationName, SlotName } from '../../Transports/CommandTransport';
import { logDebug } from '../../Utils/log';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { type DeviceCell, resetCell, setAsTold, tentatively } from './deviceCells';
import { changeSetting, type ReplyOf, readSetting } from './settingAccess';

/** A switch travels as 1 or 0; any other number reads as on. */
export const asSwitch = {
  fromDevice: (state: number | undefined) => state !== 0,
  toDevice: (isOn: boolean): [number] => [Number(isOn)],
};

/** The device and the app count alike. */
export const asNumber = {
  fromDevice: (value: number) => value,
  toDevice: (value: number): [number] => [value],
};

/** The operations that take no values. */
type Question = {
  [Name in OperationName]: [] extends Parameters<DeviceOperations[Name]> ? Name : never;
}[OperationName];

interface Told<T, Read extends Question> {
  /** For the log, at the start of a connection. */
  initLine?: string;
  cell: DeviceCell<T>;
  isSupport: (device: NkDevice) => boolean;
  read: Read;
  fromDevice: (reply: ReplyOf<Read>) => NoInfer<T>;
  /** The value in the lines of the log. */
  describe: (value: NoInfer<T>) => unknown;
  /** Where the device reports the setting when it has changed by itself, in the form of its replies. */
  reports?: SlotName;
  /** For the log, where a report has a line of its own. */
  reportLine?: (value: NoInfer<T>) => string;
  /** After a report that was news. */
  onReported?: (value: NoInfer<T>) => void;
}

/** What one command reads from the device, and what it may report of it. */
export function deviceValue<T, Read extends Question>({
  initLine,
  cell,
  isSupport,
  read,
  fromDevice,
  describe,
  reports,
  reportLine = (value) => `${reports?.replace('setOn', 'on')}: ${describe(value)}`,
  onReported,
}: Told<T, Read>) {
  function follow(reply: ReplyOf<Read>): void {
    const value = fromDevice(reply);
    if (!setAsTold<T>(cell, () => value)) return;
    logDebug(reportLine(value));
    onReported?.(value);
  }
  return {
    init(): void {
      resetCell(cell);
      const transport = getConnectedDevice()?.transport;
      if (reports && !transport) return;
      const register = reports && transport?.[reports];
      (register as ((callback: typeof follow) => void) | undefined)?.call(transport, follow);
      if (initLine) logDebug(initLine);
    },
    query: () =>
      readSetting(
        read,
        isSupport,
        (reply) => {
          const value = fromDevice(reply);
          setAsTold<T>(cell, () => value);
          return `${read}: ${describe(value)}`;
        },
        ...([] as unknown as Parameters<DeviceOperations[Read]>),
      ),
    getRef: (): T => getDefaultStore().get(cell),
  };
}

interface Changeable<T, Read extends Question, Write extends OperationName> extends Told<T, Read> {
  write: Write;
  toDevice: (value: NoInfer<T>) => Parameters<DeviceOperations[Write]>;
  /** For the log, where a change has a line of its own. */
  writeLine?: (value: NoInfer<T>) => string;
  /** Tells analytics, once the device has accepted. */
  report?: (value: NoInfer<T>) => void;
  service?: ServiceType;
}

/** A setting that one command reads and one changes, which is nearly every one. */
export function deviceSetting<T, Read extends Question, Write extends OperationName>(
  setting: Changeable<T, Read, Write>,
) {
  const { cell, isSupport, write, toDevice, describe, report, service } = setting;
  const { writeLine = (value) => `${write}: ${describe(value)}` } = setting;
  const value = deviceValue(setting);
  return {
    ...value,
    mutate: (wanted: T) =>
      changeSetting(write, isSupport, toDevice(wanted), {
        set: () => tentatively<T>(cell, () => wanted),
        reread: value.query,
        line: writeLine(wanted),
        report: () => report?.(wanted),
        service,
      }),
  };
}
