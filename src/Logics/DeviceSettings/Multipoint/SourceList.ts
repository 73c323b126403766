import { getDefaultStore } from 'jotai';
import type { OperationName } from '../../../Transports/CommandTransport';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebug, maskAddresses } from '../../../Utils/log';
import { isHeld } from '../../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { type DeviceCell, resetCell, setAsTold } from '../deviceCells';
import { readTogether } from '../settingAccess';
import { untilAnswered } from '../untilAnswered';
import { CallbackSlot } from './callbackSlot';
import type { MultipointDevice } from './MultipointDevice';

const store = getDefaultStore();

/** A device lists a source that has just paired only after a while, and learns its name later still. */
const UNTIL_LISTED_MS = 1000;
const UNTIL_NAMED_MS = 2000;

interface SourceReader {
  addresses(device: NkDevice): Promise<string[]>;
  source(address: string, device: NkDevice): Promise<MultipointDevice>;
}

/** One of a device's two lists of sources, as the app mirrors it. */
export class SourceList {
  readonly onConnected = new CallbackSlot<[MultipointDevice]>();
  readonly onStateChanged = new CallbackSlot<[MultipointDevice]>();
  readonly onRemoved = new CallbackSlot<[]>();

  constructor(
    private readonly cell: DeviceCell<readonly MultipointDevice[]>,
    private readonly read: SourceReader,
  ) {}

  readonly get = (): readonly MultipointDevice[] => store.get(this.cell);

  find(address: string): MultipointDevice | undefined {
    return this.get().find((source) => source.address === address);
  }

  reset(): void {
    resetCell(this.cell);
    for (const slot of [this.onConnected, this.onStateChanged, this.onRemoved]) slot.empty();
  }

  /** All of it or nothing. */
  readonly query = (operation: OperationName, isSupport: (device: NkDevice) => boolean) =>
    readTogether(
      operation,
      isSupport,
      async (_command, device) => {
        const sources: MultipointDevice[] = [];
        for (const address of await this.read.addresses(device)) {
          sources.push(await this.read.source(address, device));
        }
        return sources;
      },
      (sources) => {
        setAsTold(this.cell, sources);
        return maskAddresses(`sources: ${JSON.stringify(sources)}`);
      },
    );

  /** Tells nobody but those who watch the cell. */
  patch(address: string, patch: Partial<MultipointDevice>): void {
    setAsTold(this.cell, (sources) =>
      sources.map((source) => (source.address === address ? { ...source, ...patch } : source)),
    );
  }

  /** Takes a listed source's new connection state. */
  report(before: MultipointDevice, patch: Partial<MultipointDevice>): void {
    this.patch(before.address, patch);
    const source = { ...before, ...patch };
    this.announce(source, source.isConnected && !before.isConnected);
  }

  /** The list may just be read, and past this source already; or it was paired a moment ago. */
  async reportUnlisted(
    address: string,
    device: NkDevice,
    patch: Partial<MultipointDevice> & { isConnected: boolean },
  ): Promise<void> {
    this.patch(address, patch);
    if (patch.isConnected) await untilAnswered(() => this.add(address, device));
  }

  private async add(address: string, device: NkDevice): Promise<void> {
    await sleep_promise(UNTIL_LISTED_MS);
    if (!isHeld(device)) return;
    const addresses = await this.read.addresses(device);
    if (!addresses.includes(address)) return;
    let source = await this.read.source(address, device);
    if (!source.name) {
      await sleep_promise(UNTIL_NAMED_MS);
      if (!isHeld(device)) return;
      source = await this.read.source(address, device);
    }
    if (!isHeld(device) || this.find(address)) return;
    // A device with a full list has silently dropped another source for it.
    setAsTold(this.cell, (sources) =>
      sources.some((other) => other.address === address)
        ? sources
        : [...sources.filter((other) => addresses.includes(other.address)), source],
    );
    this.announce(source, true);
  }

  readonly remove = (address: string): void => {
    setAsTold(this.cell, (sources) => sources.filter((source) => source.address !== address));
    this.onRemoved.call(address);
    logDebug(maskAddresses(`source removed: ${address}`));
  };

  /** False when the source was the active one already. */
  markActive(address: string): boolean {
    const wasActive = this.find(address)?.isActive ?? false;
    setAsTold(this.cell, (sources) =>
      sources.map((source) => ({
        ...source,
        isActive: source.isConnected && source.address === address,
      })),
    );
    return !wasActive;
  }

  private announce(source: MultipointDevice, hasCome: boolean): void {
    this.onStateChanged.call(source.address, { ...source });
    if (hasCome) this.onConnected.call(source.address, { ...source });
  }
}
