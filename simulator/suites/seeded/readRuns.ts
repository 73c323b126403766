/**
 * Lets settings change at every moment while the app reads them, in the app and at the device. Afterwards
 * each cell must show what the device holds.
 */
import { getConnectedDevice } from '../../../src/Logics/ConnectedDevice/ConnectedDevice';
import { ConnectionManagerFunc } from '../../../src/Logics/ConnectionManager/ConnectionManagerFunc';
import { ConnectionStatusFunc } from '../../../src/Logics/ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { syncDeviceSettingsOnDebug } from '../../../src/Logics/ConnectionManager/SettingsSync/syncDeviceSettings';
import { BudsTimerFunc } from '../../../src/Logics/DeviceSettings/BudsTimer/BudsTimerFunc';
import { EqFunc } from '../../../src/Logics/DeviceSettings/Equalizer/EqFunc';
import { BudsTimerStateType } from '../../../src/Models/DeviceSettingTypes';
import { PHONE } from '../../devices/DeviceRecord';
import { pick, seededRandom } from '../../random';
import {
  allowBluetooth,
  pickLinkedDevice,
  putDevicesAway,
  startConnection,
  synchronise,
} from '../../testing/connection';
import { clock, phone, wait } from '../../testing/phone';
import { SettingsHand } from '../../testing/settings/SettingsHand';
import { wrongCells } from '../../testing/settings/wrongCells';
import { drawConditions } from '../conditions';
import { type FaultRun, newDevice } from './faultRuns';

/** Models that report much by themselves, of every protocol. */
const CODES = ['LUN6', 'ORB8', 'ORB6', 'CUB2', 'LUN7', 'NEK2', 'DAR6', 'WDN1'];
const SLOWEST_REPLY_MS = 300;
const REFUSES_MS = 600;
const MOST_STALLED_MS = 30_000;
/** About as many as all settings take. */
const READ_COMMANDS = 50;

/** So many that one can change its link after it was read and before the list is complete. */
const SOURCES = ['Tablet', 'TV', 'Player'].map((name, index) => ({
  address: `00:1B:66:00:00:0${index}`,
  name,
  connected: 0,
  active: false,
  profiles: 3,
}));

const { Enabled, Disabled } = BudsTimerStateType;

/** Longer than a run. */
const TIMERS = ['260101120000', '260101130000'].map((id) => ({
  id,
  label: id,
  sound: 0,
  seconds: 1e6,
  state: 'off' as const,
  endsAt: 0,
}));

export async function readRun(seed: number): Promise<FaultRun> {
  const random = seededRandom(seed);
  const story: string[] = [];
  allowBluetooth();
  await startConnection();
  const stopPicking = pickLinkedDevice();
  const { told } = drawConditions(phone, seededRandom(~seed), [], newDevice);
  const device = newDevice(pick(random, CODES));
  device.change({
    sources: [...device.state.sources, ...SOURCES],
    leAudio: { sources: [...device.state.leAudio.sources, ...SOURCES] },
    timers: TIMERS,
  });
  const isFirstReading = random() < 0.5;
  if (!isFirstReading) await synchronise(device.code);
  const hand = new SettingsHand(random);
  const delayMs = Math.floor(random() * SLOWEST_REPLY_MS);
  device.fault({ delayMs, lateResultsMs: random() < 0.5 ? SLOWEST_REPLY_MS : 0 });

  const start = clock.now();
  const tell = (text: string) => void story.push(`${clock.now() - start} ${text}`);
  const changes = {
    app: () => hand.changeAtApp(),
    device: () => hand.changeAtDevice(device, getConnectedDevice() !== null),
    source: () => hand.toggleSource(device),
    leSource() {
      const sources = device.state.leAudio.sources.map((source) =>
        source.address === PHONE.address
          ? source
          : { ...source, connected: Number(!source.connected) },
      );
      device.change({ leAudio: { sources } });
      return JSON.stringify(sources.map(({ connected }) => connected));
    },
    curve() {
      const param = EqFunc.getRefCurrentParam();
      const gains = param.gains.map(() => pick(random, [-2, 0, 3]));
      EqFunc.changeParams({ ...param, gains }).catch(() => {});
      return JSON.stringify(gains);
    },
    timer() {
      const { id } = pick(random, TIMERS);
      const state = pick(random, [Enabled, Disabled]);
      BudsTimerFunc.mutateState(id, state).catch(() => {});
      return `${id} ${state}`;
    },
    refusal() {
      if (isFirstReading) return 'not now';
      device.fault({ refuse: true });
      const ms = Math.floor(random() * REFUSES_MS);
      phone.later(() => device.fault({ refuse: undefined }), ms);
      return `for ${ms} ms`;
    },
    outOfReach() {
      if (isFirstReading) return 'not now';
      const stallsMs = Math.floor(random() * MOST_STALLED_MS);
      device.fault({ stallsMs });
      return `for ${stallsMs} ms`;
    },
  };
  if (isFirstReading) phone.link(device.code);
  else {
    syncDeviceSettingsOnDebug().then(
      () => tell('all is read'),
      (error) => tell(`reading fails: ${error}`),
    );
  }
  const lastsMs = READ_COMMANDS * (phone.pace.replyMs + delayMs);
  for (let count = 0; count < 12; count += 1) {
    const where = pick(random, Object.keys(changes) as (keyof typeof changes)[]);
    phone.later(() => tell(`${where}: ${changes[where]()}`), Math.floor(random() * lastsMs));
  }
  await wait(3 * lastsMs + 2 * MOST_STALLED_MS);
  // Low latency forms the audio link anew, and an iPhone takes no device that it does not hear.
  if (ConnectionStatusFunc.getRefStatus() === 'CONNECTION_FAILURE') {
    tell('the user taps on retry');
    ConnectionManagerFunc.retryToConnect();
    await wait(3 * lastsMs + 30_000);
  }

  const problems = Object.entries(wrongCells(device.state)).map(
    ([name, shown]) => `${device.code} shows ${name} ${shown}`,
  );
  const running = BudsTimerFunc.getRefBudsTimer().map(({ state }) => state.state === Enabled);
  if (running.some((isOn, index) => isOn !== (device.state.timers[index]?.state === 'running'))) {
    problems.push(`${device.code} shows timers ${running}`);
  }
  const status = ConnectionStatusFunc.getRefStatus();
  if (status !== 'SYNCHRONIZED') problems.push(`rests in ${status}`);
  stopPicking();
  await putDevicesAway();
  return { seed, story: [`${device.code}, ${delayMs} ms, ${told}`, ...story], problems };
}
