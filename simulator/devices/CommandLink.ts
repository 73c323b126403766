import type { ProtocolType } from '../../src/Models/ProductIds';
import type { SimulatedPhone } from '../phone/SimulatedPhone';
import type { ChangeListener, Device } from './Device';
import { copy, type DeviceRecord } from './DeviceRecord';
import { RefusedRequest } from './RefusedRequest';
import { meets } from './SimulatedDevice';

export type Outcome<T> = { refused: true } | { refused: false; value: T };

interface Protocol {
  dropped(): void;
  /** Hands over all reports that the protocol has for a change, each as what its arrival does. */
  changed(before: DeviceRecord, after: DeviceRecord, report: (arrive: () => void) => void): void;
}

interface Session {
  device: Device;
  drop(): void;
  end(): void;
}

/**
 * The link that one native protocol module holds. There is one at a time, and whatever travels
 * over it keeps its order in both directions, unless the phone's pace says otherwise.
 */
export class CommandLink {
  private session: Session | undefined;
  /** Counts connects and disconnects, so that an overtaken connect can tell. */
  private attempts = 0;
  /** The app has ended a link, and the event that tells so is still to come. */
  private owesReport = false;
  /** When the device gets to the next request. */
  private busyUntil = 0;
  /** When it has dealt with the last request of each kind. */
  private readonly doneAt = new Map<string, number>();

  constructor(
    private readonly phone: SimulatedPhone,
    private readonly protocol: ProtocolType,
    private readonly on: Protocol,
  ) {}

  private get uplinkMs(): number {
    return Math.floor(this.phone.pace.replyMs / 2);
  }

  get device(): Device | undefined {
    return this.session?.device;
  }

  /** `reaches` tells whether the way that the module takes leads to the device. */
  connect(
    connectionId: string,
    done: (connected: boolean) => void,
    reaches: (device: Device) => boolean = () => true,
  ): void {
    this.attempts += 1;
    const attempt = this.attempts;
    this.phone.later(() => {
      const found = attempt === this.attempts ? this.find(connectionId) : undefined;
      const device = found && reaches(found) ? found : undefined;
      if (!device) return done(false);
      // The phone tells of the former link's end before the new link is there.
      this.reportEnd();
      const { dropsConnect = false } = device.faults;
      device.fault({ dropsConnect: undefined });
      if (dropsConnect) this.on.dropped();
      else this.start(device);
      this.phone.later(() => done(!dropsConnect));
    }, this.phone.pace.connectMs);
  }

  isConnected(connectionId?: string): Promise<boolean> {
    return this.phone.answer(
      () =>
        this.device !== undefined &&
        (connectionId === undefined || this.device.hasConnectionId(connectionId)),
    );
  }

  /** The app's own wish is reported like any lost link, and late. */
  disconnect(): void {
    this.attempts += 1;
    if (!this.session) return;
    this.session.end();
    this.owesReport = true;
    this.phone.later(() => this.reportEnd(), this.phone.pace.disconnectMs);
  }

  private reportEnd(): void {
    if (!this.owesReport) return;
    this.owesReport = false;
    this.on.dropped();
  }

  /** `handle` runs when the request reaches the device, `reply` when the answer is back. */
  request<T>(
    name: string,
    handle: (device: Device) => T,
    reply: (outcome: Outcome<T>) => void,
  ): void {
    const { session } = this;
    if (!session) return;
    const { device } = session;
    const now = this.phone.clock.now();
    this.busyUntil = Math.max(
      this.busyUntil,
      now + this.uplinkMs + (device.faults.delayMs ?? 0),
      device.stalledUntil,
    );
    const { echoes, unevenMs = 0 } = this.phone.pace;
    const ownMs = unevenMs && Math.floor(this.phone.random() * unevenMs);
    const doneAt = Math.max(this.busyUntil + ownMs, this.doneAt.get(name) ?? 0);
    this.doneAt.set(name, doneAt);
    this.phone.later(() => {
      if (this.session !== session || this.losesLink(device) || isMissed(device, name)) return;
      const before = echoes && copy(device.state);
      const outcome = attempt(() => {
        if (meets(device.faults.refuse, name)) throw new RefusedRequest(name);
        return handle(device);
      });
      if (before && echoes === 'before') this.report(before, device.state);
      this.deliver(() => reply(outcome));
      if (before && echoes === 'after') this.report(before, device.state);
    }, doneAt - now);
  }

  /** A request whose answer is the result of the native method itself. */
  call<T>(name: string, handle: (device: Device) => T): Promise<T> {
    if (!this.session) {
      return this.phone.answer(() => {
        throw new Error(`${name}: no device is connected`);
      });
    }
    return new Promise((resolve, reject) => {
      const settle = (outcome: Outcome<T>) =>
        outcome.refused ? reject(new Error(`${name}: refused`)) : resolve(outcome.value);
      // In line with the native events, which reach the app a turn later as well.
      this.request(name, handle, (outcome) => {
        const { lateResultsMs = 0 } = this.device?.faults ?? {};
        const lateMs = lateResultsMs && Math.floor(this.phone.random() * lateResultsMs);
        this.phone.later(() => settle(outcome), lateMs);
      });
    });
  }

  private readonly report: ChangeListener = (before, after) => {
    const { babbles, reportMs } = this.phone.pace;
    const reports: { arrive: () => void; place: number }[] = [];
    this.on.changed(before, after, (arrive) => {
      reports.push({ arrive, place: babbles ? this.phone.random() : 0 });
      if (babbles) reports.push({ arrive, place: this.phone.random() });
    });
    reports.sort((a, b) => a.place - b.place);
    for (const { arrive } of reports) this.deliver(arrive, reportMs);
  };

  /** Brings something from the device to the phone, unless the link ends on the way. */
  deliver(arrive: () => void, lateMs = 0): void {
    const { session } = this;
    const usualMs = this.phone.pace.replyMs - this.uplinkMs + lateMs;
    const stalledMs = (session?.device.stalledUntil ?? 0) - this.phone.clock.now();
    this.phone.later(
      () => {
        if (session && this.session === session) arrive();
      },
      Math.max(usualMs, stalledMs),
    );
  }

  private find(connectionId: string): Device | undefined {
    const devices = this.phone.devicesNear() as Device[];
    return devices.find(
      (device) =>
        (device.answersUnlinked || this.phone.isLinked(device.code)) &&
        device.protocol === this.protocol &&
        device.hasConnectionId(connectionId) &&
        !device.faults.refuseConnect,
    );
  }

  private start(device: Device): void {
    this.session?.end();
    this.busyUntil = 0;
    this.doneAt.clear();
    const stopListening = device.onChange(this.report);
    const session: Session = {
      device,
      end: () => {
        stopListening();
        device.links.delete(session);
        if (this.session === session) this.session = undefined;
      },
      drop: () => {
        if (this.session !== session) return;
        session.end();
        this.on.dropped();
      },
    };
    device.links.add(session);
    this.session = session;
  }

  private losesLink(device: Device): boolean {
    const { faults } = device;
    if (faults.dropLink === undefined) return false;
    faults.dropLink -= 1;
    if (faults.dropLink > 0) return false;
    device.dropLinks();
    return true;
  }
}

function isMissed(device: Device, name: string): boolean {
  const { silent, missOnce = [] } = device.faults;
  if (meets(silent, name)) return true;
  if (!missOnce.includes(name)) return false;
  device.fault({ missOnce: missOnce.filter((other) => other !== name) });
  return true;
}

function attempt<T>(handle: () => T): Outcome<T> {
  try {
    return { refused: false, value: handle() };
  } catch (error) {
    if (error instanceof RefusedRequest) return { refused: true };
    throw error;
  }
}
