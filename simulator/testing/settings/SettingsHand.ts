import { getConnectedDevice } from '../../../src/Logics/ConnectedDevice/ConnectedDevice';
import { ConnectionStatusFunc } from '../../../src/Logics/ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { PHONE } from '../../devices/DeviceRecord';
import type { SimulatedDevice } from '../../devices/SimulatedDevice';
import { pick } from '../../random';
import { phone } from '../phone';
import { offeredRows, type SettingRow, settingRows } from './settingRows';

/** Until the device's report, or the read that follows a change, has surely arrived. */
const AFTERMATH_MS = 5000;

/**
 * A user who changes settings at random, in the app and at the device. One setting in both places at once
 * only where the device reports it: else the app cannot learn which of the two came last.
 */
export class SettingsHand {
  private readonly inUse = new Set<string>();

  constructor(private readonly random: () => number) {}

  /** Tells what it did. */
  changeAtApp(): string {
    if (ConnectionStatusFunc.getRefStatus() !== 'SYNCHRONIZED') return 'not now';
    return this.use(
      offeredRows().filter(([, { change }]) => change),
      (row, index) => row.change?.(index),
    );
  }

  /** What a device would not report changes only while no app is there to miss it. */
  changeAtDevice(device: SimulatedDevice, isConnected: boolean): string {
    const connected = isConnected ? getConnectedDevice() : null;
    const rows = connected
      ? offeredRows().filter(([, row]) => row.isReported(connected))
      : Object.entries(settingRows);
    return this.use(rows, (row, index) => device.change(row.patch(index)));
  }

  /** Another source comes or goes. */
  toggleSource(device: SimulatedDevice): string {
    const sources = device.state.sources.map((source) =>
      source.address === PHONE.address
        ? source
        : { ...source, connected: source.connected ? 0 : source.profiles, active: false },
    );
    device.change({ sources });
    return JSON.stringify(sources.map(({ connected }) => connected));
  }

  private use(
    rows: [string, SettingRow][],
    change: (row: SettingRow, index: 0 | 1) => unknown,
  ): string {
    const device = getConnectedDevice();
    const free = rows.filter(
      ([name, row]) => !this.inUse.has(name) || (device && row.isReported(device)),
    );
    if (free.length === 0) return 'nothing';
    const [name, row] = pick(this.random, free);
    const index = this.random() < 0.5 ? 0 : 1;
    const release = () => phone.later(() => this.inUse.delete(name), AFTERMATH_MS);
    this.inUse.add(name);
    Promise.resolve(change(row, index)).then(release, release);
    return JSON.stringify(row.patch(index));
  }
}
