import type { DeviceModelInfo } from '../../src/Models/DeviceModelInfo';
import { ProtocolType } from '../../src/Models/ProductIds';
import type {
  AudioRoute,
  BluetoothDeviceInfo,
} from '../../src/Native/modules/BluetoothManagerModule';
import type { FoundDevice } from '../../src/Native/modules/NkDeviceLeScanner';
import type { SimulatedPhone } from '../phone/SimulatedPhone';
import { agreedCodec, giveUpSlowCodec } from './codecs';
import type { DeviceCore } from './DeviceCore';
import {
  copy,
  type DeviceRecord,
  merge,
  type Patch,
  PHONE,
  type SourceRecord,
} from './DeviceRecord';
import { modelByCode, newRecord } from './newRecord';
import type { DeviceFaults } from './SimulatedDevice';
import { resumeTimers } from './timers';

const SERIAL_PORT = '00001101-0000-1000-8000-00805f9b34fb';
const GAIA = '00001100-d102-11e1-9b23-00025b00a5a5';
const AIROHA = '00000001-2950-4142-ad46-07a9889584d9';

const SERVICES: Record<ProtocolType, string[]> = {
  [ProtocolType.GAIA_V2]: [SERIAL_PORT, GAIA],
  [ProtocolType.GAIA_V3]: [SERIAL_PORT, GAIA],
  [ProtocolType.RTK]: [SERIAL_PORT],
  [ProtocolType.AIROHA]: [AIROHA],
};

const LEFT_BUD_ADVERTISES = 0x8000;
const LINK_LOSS_MS = 50;
const RENEWAL = { afterMs: 300, awayMs: 1200 };
const CLASSIC = 1;
const LE = 2;

const isPhone = ({ address }: SourceRecord) => address === PHONE.address;

export type ChangeListener = (before: DeviceRecord, after: DeviceRecord) => void;

/** One audio device near the phone. Its record is part of the phone's state and outlives the app. */
export class Device implements DeviceCore {
  readonly model: DeviceModelInfo;
  readonly protocol: ProtocolType;
  readonly hasCaseBattery: boolean;
  /** How many pairings it keeps. */
  readonly mostSources: number;
  /** iPhones reach some speakers without playing to them. */
  readonly answersUnlinked: boolean;
  faults: DeviceFaults = {};
  /** New firmware that waits for a restart. */
  atRestart: (() => void) | undefined;
  /** Until then nothing gets through, in either direction. */
  stalledUntil = 0;
  /** The command links that hang on the audio link. */
  readonly links = new Set<{ drop(): void }>();

  private readonly listeners = new Set<ChangeListener>();
  private keepsCommandLinks = false;

  constructor(
    readonly phone: SimulatedPhone,
    readonly code: string,
  ) {
    this.model = modelByCode(code);
    this.protocol = this.model.protocolType;
    this.hasCaseBattery = this.model.supportFeatures.getCaseBatteryInfo ?? false;
    this.mostSources = this.model.supportFeatures.multipointPairedDeviceMaxNum ?? 8;
    this.answersUnlinked = phone.os === 'ios' && (this.model.noNeedA2dpCheckOnIos ?? false);
    const known = phone.state.devices[code] as DeviceRecord | undefined;
    phone.state.devices[code] = merge(newRecord(this.model), known ?? {});
    this.beNamed();
    merge(this.state, this.withPhone(phone.isLinked(code)));
    resumeTimers(this);
  }

  get state(): DeviceRecord {
    return this.phone.state.devices[this.code] as DeviceRecord;
  }

  change(patch: Patch<DeviceRecord>): void {
    const before = copy(this.state);
    this.write(patch);
    const { buds, battery } = this.state;
    // Each bud keeps its own charge when they swap roles.
    if (buds.primary !== before.buds.primary && !patch.battery) {
      Object.assign(battery, {
        primary: before.battery.secondary,
        secondary: before.battery.primary,
      });
    }
    if (patch.lowLatency && !before.lowLatency) giveUpSlowCodec(this);
    for (const listener of [...this.listeners]) listener(before, this.state);
  }

  /** What the app wrote: only devices that echo tell the app about it. */
  write(patch: Patch<DeviceRecord>): void {
    merge(this.state, patch);
    this.phone.changed();
  }

  /** Forgets settings and pairings. What the device is, and the firmware that it runs, stay. */
  reset(): void {
    const { firmware, fastPair, colorId, battery, buds, signal } = this.state;
    const kept = { firmware, fastPair, colorId, battery, buds, signal };
    Object.assign(this.state, newRecord(this.model), kept, { sources: [] });
    this.phone.changed();
  }

  restarted(): void {
    this.atRestart?.();
    this.atRestart = undefined;
  }

  onChange(listener: ChangeListener): () => void {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  }

  fault(faults: DeviceFaults): void {
    const { stallsMs = 0, ...lasting } = faults;
    this.faults = { ...this.faults, ...lasting };
    this.stalledUntil = Math.max(this.stalledUntil, this.phone.clock.now() + stallsMs);
    if (this.faults.dropLink === 0) this.dropLinks();
  }

  dropLinks(): void {
    this.faults.dropLink = undefined;
    for (const link of [...this.links]) link.drop();
  }

  hasConnectionId(id: string): boolean {
    const { address, leAddress, peripheralId } = this.state;
    const ids = this.phone.os === 'ios' ? [peripheralId, this.budId('L')] : [address, leAddress];
    return ids.includes(id);
  }

  /** iOS knows the left bud of an Airoha pair under an id of its own. */
  private budId(side: 'L' | 'R'): string {
    const { peripheralId } = this.state;
    const isOwn = side === 'L' && this.protocol === ProtocolType.AIROHA;
    return isOwn ? peripheralId.replace('-8000-', '-8001-') : peripheralId;
  }

  bluetoothInfo(): BluetoothDeviceInfo {
    const { address, leAddress, leAudio } = this.state;
    const name = this.listedName();
    const uuids = SERVICES[this.protocol];
    return leAudio.linked
      ? { address: leAddress, name, uuids, type: LE }
      : { address, name, uuids, type: CLASSIC };
  }

  audioRoute(): AudioRoute {
    return { uid: `${this.state.address}-tacl`, name: this.listedName() };
  }

  private listedName(): string {
    const { address, name } = this.state;
    return (this.phone.os === 'ios' && this.phone.state.pairedNames[address]) || name;
  }

  /** A link pairs the device when it does not know the phone, or the phone it. */
  private beNamed(): void {
    const { address, name, sources } = this.state;
    const { pairedNames } = this.phone.state;
    if (!this.phone.isLinked(this.code)) return;
    if (!sources.some(isPhone)) delete pairedNames[address];
    pairedNames[address] ??= name;
  }

  advertisement(): FoundDevice {
    const { productId, buds, leName, address, leAddress, signal } = this.state;
    return {
      productId: buds.primary === 'L' ? productId | LEFT_BUD_ADVERTISES : productId,
      name: leName,
      isCompleteNameAndroid: true,
      brEdrAddr: address,
      connectionId: this.phone.os === 'ios' ? this.budId(buds.primary) : leAddress,
      rssiIos: signal.primary,
    };
  }

  gattOverEdrId(): string | null {
    return this.protocol === ProtocolType.AIROHA ? this.state.peripheralId : null;
  }

  /** Forms the audio link anew, for another codec. The command links stay. */
  renewAudioLink(): void {
    const { phone, code } = this;
    if (!phone.isLinked(code)) return;
    phone.later(() => {
      if (!phone.isLinked(code)) return;
      this.keepsCommandLinks = true;
      phone.unlink(code);
      this.keepsCommandLinks = false;
      phone.later(() => phone.link(code), RENEWAL.awayMs);
    }, RENEWAL.afterMs);
  }

  onAudioLink(linked: boolean): void {
    this.beNamed();
    this.change(this.withPhone(linked));
    if (linked && this.state.codec.isNew) {
      this.change({ codec: { isNew: false, streaming: agreedCodec(this) } });
    }
    if (linked || this.keepsCommandLinks) return;
    // Those of this moment: the app may have connected anew when they drop.
    const lost = [...this.links];
    this.phone.later(() => {
      for (const link of lost) link.drop();
    }, LINK_LOSS_MS);
  }

  /** The lists of sources with this phone's link. A link pairs it anew if its pairing was removed. */
  private withPhone(linked: boolean): Patch<DeviceRecord> {
    const { sources, leAudio } = this.state;
    const listed = (list: SourceRecord[], profiles: number) =>
      (profiles && !list.some(isPhone) ? [PHONE, ...list] : list).map((source) =>
        isPhone(source)
          ? { ...source, connected: profiles, active: profiles > 0 }
          : { ...source, active: !linked && source.connected > 0 },
      );
    return {
      sources: listed(sources, linked && !leAudio.linked ? PHONE.profiles : 0),
      leAudio: { sources: listed(leAudio.sources, linked && leAudio.linked ? 1 : 0) },
    };
  }
}
