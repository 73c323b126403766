/** Keys, voice assistant and ambience cycle, from the operation to the device's record and back. */
import type { DeviceRecord, Patch } from '../../../simulator/devices/DeviceRecord';
import { HEALTHY, putDevicesAway, synchronise } from '../../../simulator/testing/connection';
import { holdDevice } from '../../../simulator/testing/heldDevice';
import { phone, wait } from '../../../simulator/testing/phone';
import { NoSecondaryBudError } from '../../Models/errors';
import { BudId, KeyTypeId } from '../../Models/KeyTypes';
import { getFunctionFromKeyAssignSettings } from '../../Models/keyAssignRecords';
import { LUN6_MODEL_INFO } from '../../Models/records/LUN6';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import { DeviceLoadingFunc } from '../DeivceLoading/DeviceLoadingFunc';
import { AmbienceModeCycleFunc } from './AmbienceModeCycle/AmbienceModeCycleFunc';
import { FunctionKeyFunc } from './FunctionKey/FunctionKeyFunc';
import { KeyAssignPatternFunc } from './KeyAssignPattern/KeyAssignPatternFunc';
import { KeyAssignSettingsFunc } from './KeyAssignSettings/KeyAssignSettingsFunc';
import { MultiClickIntervalFunc } from './MultiClickInterval/MultiClickIntervalFunc';
import { VoiceAssistantFunc } from './VoiceAssistant/VoiceAssistantFunc';
import { VoiceAssistantUtils } from './VoiceAssistant/VoiceAssistantUtils';
import { VoiceAssistantKeySettingFunc } from './VoiceAssistantKeySetting/VoiceAssistantKeySettingFunc';

const { L, R } = BudId;
const { Touch, Switch } = KeyTypeId;

function connect(code: string, patch: Patch<DeviceRecord> = {}) {
  phone.device(code).fault(HEALTHY);
  phone.device(code).change(patch);
  return synchronise(code);
}

/** The error that a change ends with, once its re-read is over too. */
async function outcome(change: Promise<void>): Promise<unknown> {
  const ended = change.catch((error: unknown) => error);
  await wait(20_000);
  return ended;
}

afterEach(putDevicesAway);

interface Case {
  name: string;
  code: string;
  write: string;
  change(): Promise<void>;
  inApp(): unknown;
  inDevice(record: DeviceRecord): unknown;
  /** In the app before and after, and in the device after. */
  values: [unknown, unknown, unknown];
}

const pattern = (code: string, write: string): Case => ({
  name: 'pattern',
  code,
  write,
  change: () => KeyAssignPatternFunc.mutate(2),
  inApp: KeyAssignPatternFunc.getRefKeyAssignPattern,
  inDevice: ({ keys }) => keys.pattern,
  values: [1, 2, 2],
});

const assistant = (code: string, write: string): Case => ({
  name: 'assistant',
  code,
  write,
  change: () => VoiceAssistantFunc.mutate(1),
  inApp: VoiceAssistantFunc.getRefVoiceAssistant,
  inDevice: ({ voice }) => voice.assistant,
  values: [0, 1, 1],
});

const cycle = (code: string, write: string): Case => ({
  name: 'cycle',
  code,
  write,
  change: () => AmbienceModeCycleFunc.mutate(3),
  inApp: AmbienceModeCycleFunc.getRefAmbienceModeCycle,
  inDevice: ({ ambience }) => ambience.cycle,
  values: [0, 3, 3],
});

/** A press of the left button gets another function. */
const key = (
  code: string,
  write: string,
  [state, operation]: [number, number],
  from: number,
  to: number,
): Case => ({
  name: 'key',
  code,
  write,
  change: () => KeyAssignSettingsFunc.mutate(L, Switch, [{ state, operation, function: to }]),
  inApp: () =>
    getFunctionFromKeyAssignSettings(
      KeyAssignSettingsFunc.getRefKeyAssignSettings(),
      L,
      Switch,
      state,
      operation,
    ),
  inDevice: ({ keys }) =>
    keys.assigned['0/1']?.find((entry) => entry.state === state && entry.operation === operation)
      ?.function,
  values: [from, to, to],
});

test.each<Case>([
  pattern('DAR1', 'v13'),
  pattern('LUN6', '112/10'),
  assistant('STV2', 'setVoiceAssistant'),
  assistant('ORB8', '112/42'),
  cycle('ORB6', 'setAmbienceModeCycle'),
  cycle('LUN6', '113/16'),
  cycle('LUN7', '113/10'),
  key('ORB6', 'setKeyAssignSettings', [33, 1], 19, 16),
  key('LUN6', '112/46', [0, 0], 4, 1),
  key('LUN7', '112/35', [1, 0], 129, 128),
  {
    name: 'function key',
    code: 'LUN6',
    write: '112/31',
    change: () => FunctionKeyFunc.mutate(1, 0, 4),
    inApp: () => Object.values(FunctionKeyFunc.getRefFunctionKey()).map(({ func }) => func),
    inDevice: ({ keys }) => keys.functionKeys['1/0'],
    values: [[0, 1], [0, 4], 4],
  },
  {
    name: 'assistant key',
    code: 'ORB8',
    write: '112/48',
    change: () => VoiceAssistantKeySettingFunc.mutate({ bud: L, key: Touch, value: 'AMA' }),
    inApp: () => VoiceAssistantKeySettingFunc.getRefVoiceAssistantKeySetting().value,
    inDevice: ({ keys }) => keys.assistant,
    values: ['None', 'AMA', [0, 0, 2]],
  },
])('$name of $code: undone when it fails, kept when it arrives', async (row) => {
  const [before, after, inDevice] = row.values;
  const device = await connect(row.code);
  expect(row.inApp()).toEqual(before);

  for (const fault of [{ refuse: [row.write] }, { silent: [row.write] }, { silent: true }]) {
    device.fault(fault);
    const change = row.change();
    expect(row.inApp()).toEqual(after);
    expect(await outcome(change)).toBeInstanceOf(Error);
    expect(row.inApp()).toEqual(before);
    device.fault(HEALTHY);
  }

  expect(await outcome(row.change())).toBeUndefined();
  expect(row.inDevice(device.state)).toEqual(inDevice);
  await putDevicesAway();
  await connect(row.code);
  expect(row.inApp()).toEqual(after);
});

test('sensors are read before buttons, left before right, and a change leaves the rest', async () => {
  await connect('ORB6');
  const read = KeyAssignSettingsFunc.getRefKeyAssignSettings();
  const keys = new Set(read.map(({ bud, keyType }) => `${keyType}/${bud}`));
  expect([...keys]).toEqual(['0/0', '0/1', '1/0', '1/1']);

  await outcome(
    KeyAssignSettingsFunc.mutate(L, Touch, [{ state: 16, operation: 1, function: 54 }]),
  );
  expect(KeyAssignSettingsFunc.getRefKeyAssignSettings()).toEqual([
    ...read.slice(1),
    { bud: L, keyType: Touch, state: 16, operation: 1, function: 54 },
  ]);
});

test('a key that gets no answer is undone, though the other key is changed meanwhile', async () => {
  const device = await connect('ORB6');
  const before = KeyAssignSettingsFunc.getRefKeyAssignSettings();
  const entry = { state: 16, operation: 1, function: 54 };

  device.fault({ silent: true });
  const lost = KeyAssignSettingsFunc.mutate(L, Touch, [entry]).catch((error: unknown) => error);
  await wait(1000);
  device.fault({ silent: ['getKeyAssignSettings'] });
  expect(await outcome(KeyAssignSettingsFunc.mutate(R, Touch, [entry]))).toBeUndefined();

  expect(await lost).toBeInstanceOf(Error);
  const changed = KeyAssignSettingsFunc.getRefKeyAssignSettings().filter(
    (setting) => !before.includes(setting),
  );
  expect(changed).toEqual([{ bud: R, keyType: Touch, ...entry }]);
});

test('a key that is changed while a refused one makes the app read them all keeps its function', async () => {
  const device = await connect('ORB6');
  const entry = { state: 16, operation: 1, function: 54 };
  const functionOf = (bud: BudId) =>
    getFunctionFromKeyAssignSettings(
      KeyAssignSettingsFunc.getRefKeyAssignSettings(),
      bud,
      Touch,
      entry.state,
      entry.operation,
    );
  const before = functionOf(R);
  device.fault({ refuse: ['setKeyAssignSettings'], delayMs: 100 });
  const refused = outcome(KeyAssignSettingsFunc.mutate(R, Touch, [entry]));
  // The left sensor is read first.
  await wait(400);
  device.fault({ refuse: undefined });
  const taken = KeyAssignSettingsFunc.mutate(L, Touch, [entry]);
  expect(await refused).toBeInstanceOf(Error);
  await taken;
  expect([functionOf(L), functionOf(R)]).toEqual([54, before]);
});

test('a button speed that the protocol cannot write is read anew', async () => {
  const asked = jest.fn(async () => 500);
  const supportFeatures = { multiClickInterval: () => true };
  holdDevice({ ...LUN6_MODEL_INFO, supportFeatures }, { getMultiClickInterval: asked });
  const change = MultiClickIntervalFunc.mutate(320);
  await expect(change).rejects.toThrow('setMultiClickInterval: This method is not implemented');
  expect([asked.mock.calls.length, DeviceLoadingFunc.getIsLoading()]).toEqual([1, false]);
  holdDevice(null);
});

test('without the second bud, keys that need it are left alone', async () => {
  await connect('LUN3', { buds: { secondary: false } });
  const before = KeyAssignSettingsFunc.getRefKeyAssignSettings();
  const change = KeyAssignSettingsFunc.mutate(R, Touch, [{ state: 33, operation: 1, function: 0 }]);
  expect(await outcome(change)).toBeInstanceOf(NoSecondaryBudError);
  expect(KeyAssignSettingsFunc.getRefKeyAssignSettings()).toBe(before);
});

test.each([
  { firmware: 0x1012, labels: ['Speech Recognition Feature', 'Amazon Alexa'], keys: false },
  { firmware: 0x1013, labels: ['OFF', 'Amazon Alexa', 'Google Assistant'], keys: true },
])('ORB8 at $firmware offers $labels', async ({ firmware, labels, keys }) => {
  await connect('ORB8', { firmware: { primary: firmware } });
  const { isSupport, getSupportedOptions, optionToString } = VoiceAssistantUtils;
  expect(isSupport(getConnectedDevice())).toBe(true);
  expect(getSupportedOptions().map(optionToString)).toEqual(labels);
  expect(KeyAssignSettingsFunc.getRefKeyAssignSettings().length > 0).toBe(keys);
  expect(KeyAssignPatternFunc.getRefKeyAssignPattern() > 0).toBe(!keys);
});
