import { atom, getDefaultStore } from 'jotai';
import { holdDevice } from '../../../simulator/testing/heldDevice';
import { LUN6_MODEL_INFO } from '../../Models/records/LUN6';
import { ServiceType } from '../../Models/ServiceType';
import type { CommandTransport } from '../../Transports/CommandTransport';
import { BudsInfoState } from './BudsInfo/BudsInfoState';
import { changeSetting, readSetting } from './settingAccess';
import { setAsTold, tentatively } from './tentatively';

const store = getDefaultStore();
const cell = atom(0);

const query = () =>
  readSetting(
    'getVolumeBalance',
    () => true,
    (balance) => {
      store.set(cell, balance);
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

const settled = () => new Promise((resolve) => setImmediate(resolve));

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
  store.set(cell, 0);
  store.set(BudsInfoState, { primaryBud: 'R', isSecondaryConnected: !isBudAway });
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
  store.set(cell, 0);
  store.set(BudsInfoState, { primaryBud: 'R', isSecondaryConnected: true });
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
  { name: 'read anew', other: 'tell', after: { left: 0, right: 3 } },
] as const)('a key is taken back after a later one was $name', ({ other, after }) => {
  const keys = atom({ left: 0, right: 0 });
  const left = tentatively(keys, (held) => ({ ...held, left: 5 }));
  const right = tentatively(keys, (held) => ({ ...held, right: 7 }));
  if (other === 'tell') setAsTold(keys, (held) => ({ ...held, right: 3 }));
  else right[other]();
  left.takeBack();
  expect(store.get(keys)).toEqual(after);
});

test.each([
  { name: 'is taken', accepts: true, after: 5 },
  { name: 'fails like the next question', accepts: false, after: 3 },
])('a change that $name crosses the reply to an earlier question', async ({ accepts, after }) => {
  store.set(cell, 0);
  store.set(BudsInfoState, { primaryBud: 'R', isSecondaryConnected: true });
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
  { name: 'no report of the device', meanwhile: () => setAsTold(cell, 5), after: 3 },
])('$name outlasts the reply to an earlier question', async ({ meanwhile, after }) => {
  store.set(cell, 0);
  store.set(BudsInfoState, { primaryBud: 'R', isSecondaryConnected: true });
  holdDevice(LUN6_MODEL_INFO, {
    getVolumeBalance: () => settled().then(() => 3),
    setVolumeBalance: async () => {},
  });
  await Promise.all([query(), meanwhile()]);
  expect(store.get(cell)).toBe(after);
});

test('the reply of a device that has gone does not reach the next one', async () => {
  store.set(cell, 0);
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
