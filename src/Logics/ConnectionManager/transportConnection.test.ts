import { clock, wait } from '../../../simulator/testing/phone';
import { AudioConnectionType } from '../../Models/AudioConnectionType';
import { DEVICE_MODEL_INFO_LIST } from '../../Models/DeviceModelInfoList';
import { DeviceModelType } from '../../Models/ProductIds';
import type { CommandTransport } from '../../Transports/CommandTransport';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { connectWithRetry, disconnectAndRelease } from './transportConnection';

/** Answers each connect as told: after so many milliseconds, or never. */
function deviceThat(...answers: [connected: boolean, afterMs: number][]) {
  const calls: string[] = [];
  const transport: Partial<CommandTransport> = {
    connect: (_id, done) => {
      calls.push('connect');
      const [connected, ms] = answers.shift() ?? [];
      if (connected !== undefined) clock.setTimeout(() => done(connected), ms ?? 0);
    },
    disconnect: () => void calls.push('disconnect'),
    dispose: () => void calls.push('dispose'),
    setConnectionMode: async (mode) => void calls.push(`mode ${mode}`),
  };
  const modelInfo = DEVICE_MODEL_INFO_LIST.get(DeviceModelType.NKP_LUN7);
  const device = {
    deviceId: 'A',
    connectionId: 'A',
    modelType: DeviceModelType.NKP_LUN7,
    modelInfo,
    connectionType: AudioConnectionType.CLASSIC,
    transport,
  } as NkDevice;
  return { device, calls, tries: () => calls.filter((call) => call === 'connect').length };
}

/** The outcome, and when it came. */
async function outcomeOf(connecting: Promise<void>): Promise<[string, number]> {
  const start = clock.now();
  let outcome: [string, number] | undefined;
  connecting.then(
    () => {
      outcome = ['connected', clock.now() - start];
    },
    ({ message }: Error) => {
      outcome = [message, clock.now() - start];
    },
  );
  while (!outcome) await wait(100);
  return outcome;
}

const FAILED = 'connectWithRetry: Failed to connect to device';
const never: [boolean, number][] = [];
const refusals = Array.from({ length: 9 }, (): [boolean, number] => [false, 0]);

test.each([
  { name: 'refuses', answers: refusals, tries: 5, outcome: [FAILED, 2500] },
  // The second try ends after the window, which then allows no third.
  { name: 'never answers', answers: never, tries: 2, outcome: [FAILED, 21_000] },
  {
    name: 'answers the second try',
    answers: [
      [false, 0],
      [true, 50],
    ],
    tries: 2,
    outcome: ['connected', 550],
  },
] as const)('a device that $name', async ({ answers, tries, outcome }) => {
  const tried = deviceThat(
    ...answers.map(([connected, ms]) => [connected, ms] as [boolean, number]),
  );
  expect(await outcomeOf(connectWithRetry(tried.device))).toEqual(outcome);
  expect(tried.tries()).toBe(tries);
  expect(getConnectedDevice()?.connectionId).toBe(outcome[0] === 'connected' ? 'A' : undefined);
});

test('nobody waits any more: no try is made', async () => {
  const { device, tries } = deviceThat([true, 0]);
  const [message] = await outcomeOf(connectWithRetry(device, { keepTrying: () => false }));
  expect([message, tries()]).toEqual([FAILED, 0]);
});

test('the late answer to a try leaves the link of the next one alone', async () => {
  // The first answer comes while the second try is under way, whose own comes later.
  const { device, calls } = deviceThat([false, 10_700], [true, 1000]);
  expect((await outcomeOf(connectWithRetry(device)))[0]).toBe('connected');
  expect(calls.slice(calls.lastIndexOf('connect'))).toEqual(['connect']);
});

test('whoever connects next ends what the last one left open', async () => {
  const first = deviceThat();
  const second = deviceThat([true, 10]);
  const lost = connectWithRetry(first.device, { tries: 1, tryTimeoutMs: 5000 });
  await wait(10);
  expect((await outcomeOf(connectWithRetry(second.device)))[0]).toBe('connected');
  expect(first.calls.slice(-2)).toEqual(['disconnect', 'dispose']);
  expect((await outcomeOf(lost))[0]).toBe(FAILED);
  expect(second.calls).toEqual(['mode 1', 'connect']);
  const released = disconnectAndRelease();
  expect(getConnectedDevice()).toBeNull();
  await wait(100);
  await released;
  expect(second.calls.slice(-2)).toEqual(['disconnect', 'dispose']);
});

test('a device that offers LE alone is connected over LE', async () => {
  const { device, calls } = deviceThat([true, 0]);
  device.connectionType = AudioConnectionType.LEAUDIO_LEONLY_MODE;
  await outcomeOf(connectWithRetry(device));
  expect(calls[0]).toBe('mode 2');
});
