import { getDefaultStore } from 'jotai';
import { holdDevice } from '../../../simulator/testing/heldDevice';
import { LUN6_MODEL_INFO } from '../../Models/records/LUN6';
import { ServiceType } from '../../Models/ServiceType';
import type { CommandTransport } from '../../Transports/CommandTransport';
import { BudsInfoState } from './BudsInfo/BudsInfoState';
import { deviceCell, resetCell, setAsTold, tentatively } from './deviceCells';
import { changeSetting, readSetting, readTogether } from './settingAccess';

const store = getDefaultStore();
const cell = deviceCell(0);

const query = () =>
  readSetting(
    'getVolumeBalance',
    () => true,
    (balance) => {
      setAsTold(cell, balance);
      return '';
    },
  );
const mutate = (balance: number) =>
  changeSetting('setVolumeBalance', () => true, [balance], {
    set: () => tentatively(cell, balance),
    reread: query,
    line: '',
    service: ServiceType.VolumeBalance,
  });

const settled = () => new Promise<void>((resolve) => setImmediate(resolve));

interface Case {
  name: string;
  operations?: Partial<CommandTransport>;
  isBudAway?: boolean;
  error?: string;
  after: number;
}

const refuses = async () => Promise.reject(new Error('refused'));

test.each<Case>([
  { name: 'goes through', operations: { setVolumeBalance: async () => {} }, after: 5 },
  { name: 'is refused', operations: { setVolumeBalance: refuses }, error: 'refused', after: 3 },
  {
    name: 'lacks its operation',
    error: 'setVolumeBalance: This method is not implemented',
    after: 0,
  },
  {
    name: 'needs the other bud',
    operations: { setVolumeBalance: async () => {} },
    isBudAway: true,
    error: 'Invalid state: Secondary is disconnected',
    after: 0,
  },
])('a change that $name', async ({ operations, isBudAway = false, error, after }) => {
  resetCell(cell);
  setAsTold(BudsInfoState, { primaryBud: 'R', isSecondaryConnected: !isBudAway });
  holdDevice(LUN6_MODEL_INFO, { getVolumeBalance: async () => 3, ...operations });
  const outcome = await mutate(5).catch(({ message }: Error) => message);
  await settled();
  expect([outcome, store.get(cell)]).toEqual([error, after]);
});

test.each([
  { name: 'both fail', fails: [5, 7], after: 0 },
  { name: 'the first fails', fails: [5], after: 7 },
  { name: 'the second fails', fails: [7], after: 5 },
])('of two overlapping changes $name, and so does every question', async ({ fails, after }) => {
  resetCell(cell);
  setAsTold(BudsInfoState, { primaryBud: 'R', isSecondaryConnected: true });
  holdDevice(LUN6_MODEL_INFO, {
    getVolumeBalance: refuses,
    setVolumeBalance: async (balance) => (fails.includes(balance) ? refuses() : undefined),
  });
  await Promise.allSettled([mutate(5), mutate(7)]);
  await settled();
  expect(store.get(cell)).toBe(after);
});

test.each([
  { name: 'taken by the device', other: 'confirm', after: { left: 0, right: 7 } },
  { name: 'taken back too', other: 'takeBack', after: { left: 0, right: 0 } },
  { name: 'reported anew', other: 'tell', after: { left: 0, right: 3 } },
] as const)('a key is taken back after a later one was $name', ({ other, after }) => {
  const keys = deviceCell({ left: 0, right: 0 });
  const left = tentatively(keys, (held) => ({ ...held, left: 5 }));
  const right = tentatively(keys, (held) => ({ ...held, right: 7 }));
  if (other === 'takeBack') right.takeBack();
  else right.confirm();
  if (other === 'tell') setAsTold(keys, (held) => ({ ...held, right: 3 }));
  left.takeBack();
  expect(store.get(keys)).toEqual(after);
});

test.each([
  { name: 'is taken', accepts: true, after: 5 },
  { name: 'fails like the next question', accepts: false, after: 3 },
])('a change that $name crosses the reply to an earlier question', async ({ accepts, after }) => {
  resetCell(cell);
  setAsTold(BudsInfoState, { primaryBud: 'R', isSecondaryConnected: true });
  const replies = [async () => 3, refuses];
  holdDevice(LUN6_MODEL_INFO, {
    getVolumeBalance: () => (replies.shift() ?? refuses)(),
    setVolumeBalance: () => settled().then(() => (accepts ? undefined : refuses())),
  });
  const [reading, changing] = [query(), mutate(5).catch(() => {})];
  await reading;
  expect(store.get(cell)).toBe(5);
  await changing;
  await settled();
  expect(store.get(cell)).toBe(after);
});

test.each([
  { name: 'a change that was answered first', meanwhile: () => mutate(5), after: 5 },
  { name: 'a report of the device', meanwhile: async () => setAsTold(cell, 5), after: 5 },
])('$name outlasts the reply to an earlier question', async ({ meanwhile, after }) => {
  resetCell(cell);
  setAsTold(BudsInfoState, { primaryBud: 'R', isSecondaryConnected: true });
  holdDevice(LUN6_MODEL_INFO, {
    getVolumeBalance: () => settled().then(() => 3),
    setVolumeBalance: async () => {},
  });
  await Promise.all([query(), meanwhile()]);
  expect(store.get(cell)).toBe(after);
});

test('what changes during a question of several commands stays, and the rest is taken', async () => {
  const keys = deviceCell({ left: 0, right: 0, middle: 0 });
  holdDevice(LUN6_MODEL_INFO, { getVolumeBalance: () => settled().then(() => 3) });
  const reading = readTogether(
    'getVolumeBalance',
    () => true,
    async (command) => ({
      left: await command('getVolumeBalance'),
      right: await command('getVolumeBalance'),
      middle: await command('getVolumeBalance'),
    }),
    (reply) => `${setAsTold(keys, reply)}`,
  );
  await settled();
  tentatively(keys, (held) => ({ ...held, left: 5 })).confirm();
  setAsTold(keys, (held) => ({ ...held, right: 7 }));
  await reading;
  expect(store.get(keys)).toEqual({ left: 5, right: 7, middle: 3 });
});

test.each([
  { name: 'another value', reported: 7, after: 3 },
  { name: 'the same value', reported: 5, after: 5 },
])('a device that reports $name during a change is asked when they differ', async (row) => {
  resetCell(cell);
  holdDevice(LUN6_MODEL_INFO, {
    getVolumeBalance: async () => 3,
    setVolumeBalance: () => settled(),
  });
  const changing = mutate(5);
  setAsTold(cell, row.reported);
  expect(store.get(cell)).toBe(5);
  await changing;
  await settled();
  expect(store.get(cell)).toBe(row.after);
});

test('a change that its transport sends late outlasts the reply to a later question', async () => {
  resetCell(cell, 3);
  let held = 3;
  holdDevice(LUN6_MODEL_INFO, {
    getVolumeBalance: async () => held,
    async setVolumeBalance(balance) {
      await settled();
      held = balance;
    },
  });
  const changing = mutate(5);
  await query();
  expect(store.get(cell)).toBe(5);
  await changing;
  await settled();
  expect(store.get(cell)).toBe(5);
});

test('the reply of a device that has gone does not reach the next one', async () => {
  resetCell(cell);
  let reply: (balance: number) => void = () => {};
  const late = new Promise<number>((resolve) => {
    reply = resolve;
  });
  holdDevice(LUN6_MODEL_INFO, { getVolumeBalance: () => late });
  const reading = query();
  holdDevice(LUN6_MODEL_INFO);
  reply(9);
  await reading;
  expect(store.get(cell)).toBe(0);
});
