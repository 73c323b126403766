/**
 * Updates with trouble at random moments. Whatever happens, they end, their last word is true, and no
 * device gets a foreign file.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AppDialogs } from '../../../src/Components/Dialog/AppDialogs';
import { execFwUpdateService, FwUpdateService } from '../../../src/FwUpdate/FwUpdateService';
import { getConnectedDevice } from '../../../src/Logics/ConnectedDevice/ConnectedDevice';
import { ConnectionStatusFunc } from '../../../src/Logics/ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { FwUpdateServiceStatusFunc } from '../../../src/Logics/FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusFunc';
import { FwUpdateServiceStatus } from '../../../src/Logics/FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusState';
import { modelByCode, modelCode } from '../../devices/newRecord';
import type { DeviceFaults, SimulatedDevice } from '../../devices/SimulatedDevice';
import { seededRandom } from '../../random';
import { forgetUpdates, outdated, UPDATABLE_MODELS } from '../../testing/areas/update/afresh';
import {
  goOn,
  isAllClosed,
  pass,
  press,
  STEP_MS,
  shownText,
} from '../../testing/areas/update/user';
import {
  allowBluetooth,
  HEALTHY,
  pickLinkedDevice,
  startConnection,
} from '../../testing/connection';
import { phone, wait } from '../../testing/phone';
import { drawConditions } from '../conditions';
import type { FaultRun } from './faultRuns';

const { IDLE, VERSION_CHECKING, DOWNLOADABLE, DOWNLOADING, UPDATABLE, UPDATING } =
  FwUpdateServiceStatus;
const COMPLETE = 'Firmware update is complete';
const FAILED = 'Failed to update the firmware';

const STEPS = 150;
const STEPS_TO_END = 1500;

/** What the protocols call the command. */
const RESTARTS = ['deviceReset', '0x0202', '112/39', '112/30'];

const ignore = () => {};
const status = FwUpdateServiceStatusFunc.getRef;

pickLinkedDevice();

interface Scene {
  first: SimulatedDevice;
  second: SimulatedDevice;
  pick<T>(...choices: T[]): T;
}

const unlinkAll = () => {
  for (const code of phone.state.links) phone.unlink(code);
};

/** Something that is undone a little or a lot later. */
const forAWhile = ({ pick }: Scene, begin: () => void, end: () => void) => {
  begin();
  phone.later(end, pick(200, 1500, 8000, 20_000));
};

/** As `FirmwareUpdateNotificationBar` does: a transfer that runs outlives it. */
function leaveHome(): void {
  if (status() !== UPDATING) FwUpdateService.stop();
}

const troubles: Record<string, (scene: Scene) => unknown> = {
  'link lost': (scene) => forAWhile(scene, unlinkAll, () => phone.link(scene.first.code)),
  'command link lost': ({ first }) => first.fault({ dropLink: 0 }),
  'Bluetooth off': (scene) =>
    forAWhile(
      scene,
      () => phone.setBluetooth(false),
      () => phone.setBluetooth(true),
    ),
  background: (scene) =>
    forAWhile(
      scene,
      () => phone.background(),
      () => phone.foreground(),
    ),
  'network off': (scene) =>
    forAWhile(
      scene,
      () => phone.setNetwork(false),
      () => phone.setNetwork(true),
    ),
  'device silent': (scene) =>
    forAWhile(
      scene,
      () => scene.first.fault({ silent: true }),
      () => scene.first.fault({ silent: undefined }),
    ),
  'device out of reach': ({ first, pick }) => first.fault({ stallsMs: pick(3000, 12_000, 30_000) }),
  Cancel: async () => (await press('Cancel')) || press('No'),
  'second device in its place': ({ second }) => {
    unlinkAll();
    phone.link(second.code);
  },
  'second device beside it': ({ second }) => phone.link(second.code),
  'the home goes away': leaveHome,
  'screens built anew': async () => {
    if (phone.os === 'ios') return;
    await screen.unmount();
    leaveHome();
    await render(<AppDialogs />);
  },
  'bad download': ({ pick }) =>
    phone.facilities.internet.faults.set('.bin', pick('damaged', 'cut', 'stalls')),
  'stored byte flips': () => {
    // The file has just been found intact, and is being read.
    if (shownText().includes('%')) return;
    const { files } = phone.facilities;
    for (const uri of files.uris()) files.add(uri, files.get(uri)?.slice().fill(0, 999, 1000));
  },
  'bad transfer': ({ first, pick }) =>
    first.fault({
      update: pick('refuses', 'fails', 'losesLink', 'keepsOld', 'hangs'),
      updateAt: pick(1, 50, 99),
    }),
};

/** How a device may take the command to restart, all through a run. */
const HABITS: readonly DeviceFaults[] = [{}, {}, { silent: RESTARTS }, { refuse: RESTARTS }];

/** Compares what the dialog says of an update with what its device runs. */
function lastWords(devices: readonly SimulatedDevice[], problems: string[]) {
  const latest = new Map(devices.map(({ code, state }) => [code, state.firmware.primary + 1]));
  const isNew = ({ code, state }: SimulatedDevice) => state.firmware.primary === latest.get(code);
  let before = '';
  let updated: SimulatedDevice | undefined;
  return (inHand: SimulatedDevice) => {
    if (status() === UPDATING) updated = inHand;
    const text = shownText();
    const word = [COMPLETE, FAILED].find((candidate) => text.includes(candidate)) ?? '';
    // The word on an update may come when another device is in hand, or only with the device itself.
    const meant = [updated ?? inHand, inHand];
    if (word !== before && word && !meant.some((device) => isNew(device) === (word === COMPLETE))) {
      const told = meant.map(
        (device) => `${device.code} runs its ${isNew(device) ? 'new' : 'old'}`,
      );
      problems.push(`"${text}", while ${told.join(', ')} firmware`);
    }
    before = word;
  };
}

/** What the home does by itself, and a user who takes whatever its bar offers. */
function actAsTheHome(): void {
  if (ConnectionStatusFunc.getRefStatus() !== 'SYNCHRONIZED') return;
  if (status() === IDLE) execFwUpdateService().catch(ignore);
  if (status() === DOWNLOADABLE) FwUpdateService.requestDownloadCfm().catch(ignore);
  if (status() === UPDATABLE) FwUpdateService.requestUpdateCfm().catch(ignore);
}

/** DAR6 with one bud away cannot tell whether it needs an update, and its check stays open. */
const isChecking = () =>
  status() === VERSION_CHECKING && getConnectedDevice()?.modelInfo.modelName !== 'NKP-DAR6';

const isAtRest = () =>
  isAllClosed() &&
  !isChecking() &&
  ![DOWNLOADING, UPDATING].includes(status()) &&
  ConnectionStatusFunc.getRefStatus() !== 'PAUSED';

export async function updateFaultRun(seed: number): Promise<FaultRun> {
  const random = seededRandom(seed);
  const pick = <T,>(...choices: T[]) => choices[Math.floor(random() * choices.length)] as T;
  const firstCode = pick(...UPDATABLE_MODELS);
  const others = UPDATABLE_MODELS.filter((code) => code !== firstCode);
  // One that speaks the same protocol would take the other's file over the same module.
  const protocolOf = (code: string) => modelByCode(code).protocolType;
  const kin = others.filter((code) => protocolOf(code) === protocolOf(firstCode));
  const secondCode = pick(...pick(kin, kin, others));

  await render(<AppDialogs />);
  allowBluetooth();
  await startConnection();
  forgetUpdates();
  const conditions = drawConditions(phone, random, [firstCode, secondCode], outdated);
  const [first, second] = conditions.devices as [SimulatedDevice, SimulatedDevice];
  const scene = { first, second, pick };
  const story = [`${phone.os}: ${firstCode}, then ${secondCode}`, conditions.told];
  const problems: string[] = [];
  const checkLastWord = lastWords(conditions.devices, problems);
  const habit = pick(...HABITS);
  scene.first.fault(habit);
  story.push(JSON.stringify(habit));
  let inHand = scene.first;
  phone.link(firstCode);

  const eagerness = pick(0.15, 0.5, 1);
  const moments = Array.from({ length: pick(1, 2, 3, 5) }, () =>
    Math.floor(random() * pick(30, STEPS)),
  );
  for (let step = 0; step < STEPS; step += 1) {
    const model = getConnectedDevice()?.modelInfo.modelName;
    if (model) inHand = phone.device(modelCode(model));
    if (moments.includes(step)) {
      const [name, trouble] = pick(...Object.entries(troubles));
      story.push(`${step}: ${name}, while ${FwUpdateServiceStatus[status()]} "${shownText()}"`);
      await act(async () => void (await trouble(scene)));
    }
    if (random() < eagerness && phone.port.app.state === 'active') {
      actAsTheHome();
      await goOn(inHand);
    }
    await pass(STEP_MS);
    checkLastWord(inHand);
  }

  await act(() => wait(20_000));
  phone.facilities.internet.faults.clear();
  for (let step = 0; !isAtRest(); step += 1) {
    if (step === STEPS_TO_END) {
      problems.push(`No end: ${FwUpdateServiceStatus[status()]} "${shownText()}"`);
      break;
    }
    await goOn(inHand);
    // A guide waits for ever for a bud that does not come.
    if (step > 100 && step % 50 === 0) await press('Cancel');
    await pass(STEP_MS);
    checkLastWord(inHand);
  }
  for (const device of conditions.devices) {
    device.fault(HEALTHY);
    problems.push(...device.state.foreignFiles.map((file) => `${device.code} was offered ${file}`));
  }

  // Twice, since a device that restarts links again.
  for (const ms of [10_000, 70_000]) {
    unlinkAll();
    await act(() => wait(ms));
  }
  if (FwUpdateService.isRunning()) problems.push('The service runs without a device');
  await screen.unmount();
  // Thousands of runs would fill the memory with their records.
  phone.calls.length = 0;
  phone.facilities.internet.requests.length = 0;
  jest.clearAllMocks();
  return { seed, problems, story };
}
