import type { Device } from '../devices/Device';
import { modelByCode, modelCodes } from '../devices/newRecord';
import type { DeviceFaults, SimulatedDevice } from '../devices/SimulatedDevice';
import type { SimulatedPhone } from '../phone/SimulatedPhone';
import { pick, seededRandom } from '../random';

export interface Conditions {
  /** For the run's story. */
  told: string;
  /** Of the models that were asked for, and at times one more that speaks the protocol of the first. */
  devices: SimulatedDevice[];
}

/** The same question by its name in each protocol. */
const PRODUCT_ID = ['getProductId', '112/44'];
const RESTART = ['deviceReset'];

const PLAYERS = ['Tablet', 'Old Phone', 'Kitchen Radio', 'Games Console', 'Bicycle', 'Office PC'];

/** Pairings that nobody has ever removed, up to as many as the device keeps. */
function pairMany(device: SimulatedDevice): void {
  const { sources } = device.state;
  const more = PLAYERS.map((name, at) => ({
    address: `70:B3:D5:00:00:0${at}`,
    name,
    connected: 0,
    active: false,
    profiles: 3,
  }));
  const free = Math.max(0, (device as Device).mostSources - sources.length);
  device.change({ sources: [...sources, ...more.slice(0, free)] });
}

function kinOf(random: () => number, code: string): string {
  const { protocolType } = modelByCode(code);
  const kin = modelCodes().filter(
    (other) => other !== code && modelByCode(other).protocolType === protocolType,
  );
  return pick(random, kin);
}

/**
 * Draws what a run has to cope with, from the run's own dice: a slow phone whose answers are old when they
 * arrive, and slow devices with a long list of sources, which miss questions, answer out of turn and report
 * the app's own changes. Nothing of it is trouble that ends: an app that works, works under all of this.
 * `make` is for runs that take each device anew.
 */
export function drawConditions(
  phone: SimulatedPhone,
  random: () => number,
  codes: readonly string[] = phone.devicesNear().map(({ code }) => code),
  make: (code: string) => SimulatedDevice = (code) => phone.device(code),
): Conditions {
  const chance = (share: number) => random() < share;
  const latestMs = pick(random, [1, 20, 100, 300]);
  // Dice of their own: how often the phone is asked must not change what else happens in the run.
  const lateness = seededRandom(random() * 2 ** 32);
  phone.random = seededRandom(random() * 2 ** 32);
  const pace = {
    replyMs: pick(random, [15, 30, 80, 150, 300]),
    disconnectMs: pick(random, [1, 100, 700]),
    echoes: pick(random, [undefined, 'before', 'after'] as const),
    reportMs: pick(random, [0, 0, 40, 300]),
    babbles: chance(0.3),
    unevenMs: pick(random, [0, 0, 100, 300]),
  };
  Object.assign(phone.pace, pace, { answerMs: () => 1 + Math.floor(lateness() * latestMs) });

  const [first] = codes;
  const kin = first && chance(0.25) ? [kinOf(random, first)] : [];
  const devices = [...new Set([...codes, ...kin])].map(make);
  const told = devices.map((device) => {
    const isPairedOften = chance(0.25);
    if (isPairedOften) pairMany(device);
    const faults: DeviceFaults = {
      missOnce: [...(chance(0.2) ? PRODUCT_ID : []), ...(chance(0.2) ? RESTART : [])],
      wakesSlowly: chance(0.3),
      abortFails: chance(0.3),
    };
    device.fault(faults);
    return `${device.code} ${JSON.stringify({ isPairedOften, ...faults })}`;
  });
  return {
    told: [`answers up to ${latestMs} ms late`, JSON.stringify(pace), ...told].join(', '),
    devices,
  };
}
