/** Seeded trouble for the locator, the out-of-range alert and the background connection. */
import { getConnectedDevice } from '../../../src/Logics/ConnectedDevice/ConnectedDevice';
import { ConnectionManagerFunc } from '../../../src/Logics/ConnectionManager/ConnectionManagerFunc';
import { MisplaceAlertFunc } from '../../../src/Logics/MisplaceAlert/MisplaceAlertFunc';
import { MisplaceAlertService } from '../../../src/Logics/MisplaceAlert/MisplaceAlertService';
import { MisplaceAlertUtils } from '../../../src/Logics/MisplaceAlert/MisplaceAlertUtils';
import { ProductLocatorFunc } from '../../../src/Logics/ProductLocator/ProductLocatorFunc';
import type { Coordinates } from '../../../src/Native/facilities/Geolocation';
import { seededRandom } from '../../random';
import { goTo, isConnected, startAfresh } from '../../testing/areas/locator';
import { settleIn } from '../../testing/connection';
import { soon } from '../../testing/operations';
import { clock, phone, wait } from '../../testing/phone';
import { drawConditions } from '../conditions';
import type { FaultRun } from './faultRuns';

const CODES = ['LUN7', 'ORB6', 'DAR6', 'NEK2'];
/** A fix has had its 30 seconds by then, and native timers that cannot be cancelled theirs. */
const QUIET_AFTER_MS = 45_000;

type Pick = <T>(list: readonly T[]) => T;

const tolerate = (operation: Promise<unknown>) => void operation.catch(() => {});

function swapDevice(code: string): void {
  for (const linked of phone.state.links) phone.unlink(linked);
  phone.link(code);
}

async function readAnew(): Promise<void> {
  ConnectionManagerFunc.pause();
  try {
    await ConnectionManagerFunc.reconnect();
  } finally {
    ConnectionManagerFunc.resume();
  }
}

/** Draws one of the values, and does with it what the event is. */
const draw =
  <T>(values: readonly T[], act: (value: T) => unknown) =>
  (pick: Pick) => {
    const value = pick(values);
    act(value);
    return JSON.stringify(value);
  };

const changeDevice = (patch: object) => phone.linkedDevices()[0]?.change(patch);
const mostly = [true, true, false];

const events: Record<string, (pick: Pick) => string> = {
  'another device': draw(CODES, swapDevice),
  'link drops for': draw([100, 2000, 40_000], (ms) => {
    const [code] = phone.state.links;
    if (!code) return;
    phone.unlink(code);
    phone.later(() => phone.state.links.length === 0 && phone.link(code), ms);
  }),
  'out of reach for': draw([3000, 12_000, 30_000], (stallsMs) => {
    const [code] = phone.state.links;
    if (code) phone.device(code).fault({ stallsMs });
  }),
  bluetooth: draw(mostly, (on) => phone.setBluetooth(on)),
  'in front': draw([true, false], (on) => (on ? phone.foreground() : phone.background())),
  locator: draw(mostly, (on) =>
    tolerate(on ? ProductLocatorFunc.enable() : ProductLocatorFunc.disable()),
  ),
  alert: draw(mostly, (on) => tolerate(MisplaceAlertFunc.setIsEnabled(on))),
  'fix takes': draw([300, 8000, 25_000, 60_000], (fixMs) => phone.set({ fixMs })),
  signal: draw([-50, -75, -95], (primary) => changeDevice({ signal: { primary } })),
  'primary bud': draw(['L', 'R'], (primary) => {
    if (getConnectedDevice()?.modelInfo.isTw) changeDevice({ buds: { primary } });
  }),
  'notices fail': draw([true, false], (notifications) =>
    Object.assign(phone.facilities.faults, { notifications }),
  ),
  screen: draw([true, false], (screenOn) => phone.set({ screenOn })),
  'read anew': draw([null], () => isConnected() && tolerate(readAnew())),
};

/** Writes into each fix the device that was connected last when it was asked for; records keep it. */
function markFixes(): () => void {
  let askedFor: string | undefined;
  const unsubscribe = ConnectionManagerFunc.setOnConnected(() => {
    askedFor = getConnectedDevice()?.deviceId;
  });
  const { geolocation } = phone.port;
  const plain = { ...geolocation };
  Object.assign(geolocation, {
    getLastKnownPosition: () => phone.answer(() => null),
    async getCurrentPosition() {
      const mark = { askedFor };
      return { ...(await plain.getCurrentPosition()), ...mark };
    },
  });
  return () => {
    unsubscribe();
    Object.assign(geolocation, plain);
  };
}

const isOfAnother = (deviceId: string) => (position: Coordinates) =>
  'askedFor' in position && position.askedFor !== deviceId;

const mixedUp = () =>
  ProductLocatorFunc.getSavedLocations()
    .filter((record) =>
      [record.leftPosition, record.rightPosition].some(isOfAnother(record.deviceId)),
    )
    .map(({ name }) => `${name} holds another device's position`);

function leftOver(): string[] {
  const { radio, shown } = phone.facilities;
  const isWaitingOnIos = phone.os === 'ios' && phone.port.app.state === 'background';
  const running = {
    monitor: MisplaceAlertService.isRunningService(),
    'scan for the signal': radio.signalScan !== undefined,
    'link for the signal': radio.signalLinks.size > 0,
    scan: radio.isScanning && !isWaitingOnIos,
    'pending connection': radio.pending.size > 0 && !isWaitingOnIos,
    service: shown.foregroundService !== undefined,
  };
  return Object.entries(running).flatMap(([name, isLeft]) => (isLeft ? `left: ${name}` : []));
}

export async function locatorRun(seed: number): Promise<FaultRun> {
  await startAfresh();
  const random = seededRandom(seed);
  const pick: Pick = (list) => list[Math.floor(random() * list.length)] as (typeof list)[number];
  const [start, timers] = [clock.now(), clock.pending()];
  const { told } = drawConditions(phone, seededRandom(~seed), CODES);
  const story = [told];
  const problems: string[] = [];
  const stopMarking = markFixes();

  phone.link(pick(CODES));
  await settleIn('SYNCHRONIZED', 15_000);
  tolerate(MisplaceAlertFunc.setIsEnabled(true));
  for (let count = 4 + Math.floor(random() * 12); count > 0; count -= 1) {
    await wait(Math.floor(random() ** 3 * 30_000));
    problems.push(...mixedUp());
    goTo(count);
    const name = pick(Object.keys(events));
    story.push(`${clock.now() - start} ${name}: ${events[name]?.(pick)}`);
  }

  await wait(QUIET_AFTER_MS);
  const isWatched =
    MisplaceAlertFunc.isEnabled() && MisplaceAlertUtils.isSupport(getConnectedDevice());
  if (isConnected() && isWatched !== MisplaceAlertService.isRunningService()) {
    problems.push(`the switch shows ${isWatched}, the monitor does otherwise`);
  }

  for (const code of phone.state.links) phone.unlink(code);
  await wait(QUIET_AFTER_MS);
  problems.push(...mixedUp(), ...leftOver());
  phone.foreground();
  await wait(QUIET_AFTER_MS);
  problems.push(...leftOver());
  if (!(await soon(() => clock.pending() <= timers))) {
    problems.push(`${clock.pending() - timers} timers are left`);
  }
  stopMarking();
  return { seed, story, problems };
}
