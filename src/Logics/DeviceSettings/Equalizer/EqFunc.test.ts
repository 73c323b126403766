import { getDefaultStore } from 'jotai';
import { modelByCode, newRecord } from '../../../../simulator/devices/newRecord';
import { HEALTHY, settleIn, synchronise } from '../../../../simulator/testing/connection';
import { failureOf } from '../../../../simulator/testing/operations';
import { phone, wait } from '../../../../simulator/testing/phone';
import { NoSecondaryBudError } from '../../../Models/errors';
import { EqFunc } from './EqFunc';
import { EqIsBypassedState, EqIsEnabledState } from './EqState';

const MINE = [3, -2, 0.5, 4, -1];
const FLAT = [0, 0, 0, 0, 0];

async function connect(code: string) {
  for (const linked of phone.state.links) phone.unlink(linked);
  await settleIn('NO_A2DP_CONNECTION', 10_000);
  phone.device(code).fault(HEALTHY);
  return synchronise(code);
}

const setGains = (gains: number[]) =>
  EqFunc.changeParams({ ...EqFunc.getRefCurrentParam(), gains });
const bankOf = (code: string) => phone.device(code).state.eq.banks[EqFunc.getRefCurrentBank()];
const isBypassed = () => getDefaultStore().get(EqIsBypassedState);

test.each(['ORB6', 'LUN6', 'LUN7'])('%s keeps a named curve over a reconnection', async (code) => {
  await connect(code);
  expect(EqFunc.getRefNickname()).toBe('Original');
  await failureOf(setGains(MINE));
  await failureOf(EqFunc.mutateNickname('Évening'));
  await failureOf(EqFunc.saveParams());
  await failureOf(EqFunc.mutateIsEnabled(false));
  expect(bankOf(code)).toMatchObject({ gains: MINE, name: 'Évening', saved: true });

  await connect(code);
  expect(EqFunc.getRefCurrentParam().gains).toEqual(MINE);
  expect([EqFunc.getRefNickname(), EqFunc.getRefIsEnabled()]).toEqual(['Évening', false]);
});

test('a model without an equalizer has none switched on', async () => {
  await connect('ORB6');
  await failureOf(EqFunc.mutateIsEnabled(true));
  await connect('DAR9');
  expect(EqFunc.getRefIsEnabled()).toBe(false);
});

test('follows the switch at the device, and needs both earbuds', async () => {
  const device = await connect('ORB6');
  device.change({ eq: { on: true }, buds: { secondary: false } });
  await wait(3000);
  expect(EqFunc.getRefIsEnabled()).toBe(true);
  expect(await failureOf(setGains(FLAT))).toBeInstanceOf(NoSecondaryBudError);
  expect(EqFunc.getRefCurrentParam().gains).toEqual(MINE);
});

test('off and soon on again shows no step back, although the device reports both', async () => {
  await connect('LUN7');
  await failureOf(EqFunc.mutateIsEnabled(true));
  const shown: boolean[] = [];
  const stop = getDefaultStore().sub(EqIsEnabledState, () => {
    shown.push(EqFunc.getRefIsEnabled());
  });
  phone.pace.echoes = 'after';
  const off = EqFunc.mutateIsEnabled(false);
  await wait(800);
  await failureOf(Promise.all([off, EqFunc.mutateIsEnabled(true)]));
  await wait(1000);
  phone.pace.echoes = undefined;
  stop();
  expect(shown).toEqual([false, true]);
  expect(phone.device('LUN7').state.eq.on).toBe(true);
});

test('a device from the factory is put on the bank and bands of the app', async () => {
  phone.device('ORB8').change({ eq: { bank: 1, banks: { 63: { globalGain: 0 } } } });
  const { state } = await connect('ORB8');
  expect(state.eq.bank).toBe(63);
  expect(bankOf('ORB8')).toMatchObject({ name: 'Original', saved: true });
  expect(bankOf('ORB8')?.globalGain).toBeLessThan(0);
});

test.each([
  ['STV2', 'setEqParams'],
  ['ORB8', '114/6'],
  ['ORB8', '114/4'],
])('%s connects from the factory although it refuses or misses %s', async (code, request) => {
  const device = await connect(code);
  for (const fault of [{ refuse: [request] }, { silent: [request] }]) {
    phone.unlink(code);
    await settleIn('NO_A2DP_CONNECTION');
    const { eq } = newRecord(modelByCode(code));
    device.change({ eq: { ...eq, bank: request === '114/4' ? 1 : eq.bank } });
    device.fault({ ...HEALTHY, ...fault });
    await synchronise(code);
  }
  device.fault(HEALTHY);
});

describe('the global gain of a curve that was imported', () => {
  const loud = { gains: MINE, freq: [82, 247, 1000, 4000, 12500], globalGain: 12 };
  const write = (globalGain: number) =>
    failureOf(EqFunc.changeParams({ ...EqFunc.getRefCurrentParam(), globalGain }));

  test.each([
    ['is lowered to what the editors leave', 'OPA1', 12, -4],
    ['stays where it is lower', 'OPA1', -6, -6],
    ['stays on a model that imports none', 'NEK2', 5.5, 5.5],
  ])('%s: %s, %d dB', async (_, code, globalGain, expected) => {
    await connect(code);
    await write(globalGain);
    expect(bankOf(code)).toMatchObject({ globalGain: expected });
  });

  test('is lowered on a device that has it already, and in a bypass', async () => {
    phone.device('OPA1').change({ eq: { banks: { 5: loud } } });
    await connect('OPA1');
    expect(bankOf('OPA1')).toMatchObject({ ...loud, globalGain: -4, saved: true });

    phone.unlink('OPA1');
    await settleIn('NO_A2DP_CONNECTION', 10_000);
    phone.device('OPA1').change({ eq: { banks: { 5: loud } } });
    phone.device('OPA1').fault({ refuse: ['setEqParams'] });
    await synchronise('OPA1');
    phone.device('OPA1').fault(HEALTHY);
    await failureOf(EqFunc.bypass(true));
    expect(bankOf('OPA1')).toMatchObject({ gains: FLAT, globalGain: -4 });
    await failureOf(EqFunc.bypass(false));
    expect(bankOf('OPA1')).toMatchObject({ ...loud, globalGain: -4 });
  });
});

test('banks: one changed band travels alone, several together', async () => {
  const device = await connect('DAR6');
  expect(EqFunc.getRefParams(4)?.gains).toEqual(device.state.eq.banks[4]?.gains);
  await failureOf(EqFunc.mutateBank(1));
  phone.calls.length = 0;
  await failureOf(EqFunc.changeGains([null, null, null, null, null]));
  await failureOf(EqFunc.changeGains([null, 2, null, null, null]));
  await failureOf(EqFunc.changeGains([-1, null, null, null, 6]));
  const sent = phone.calls.filter(({ method }) => method === 'sendCommand');
  expect(sent.map(({ args }) => args[0])).toEqual([0x021a, 0x021b]);
  expect(device.state.eq.banks[1]?.gains).toEqual([-1, 2, 0, 0, 6]);

  device.fault({ refuse: ['0x021A', '0x0214'] });
  expect(await failureOf(EqFunc.changeGain(0, 5))).toBeInstanceOf(Error);
  expect(await failureOf(EqFunc.mutateBank(3))).toBeInstanceOf(Error);
  expect(EqFunc.getRefCurrentParam().gains).toEqual([-1, 2, 0, 0, 6]);
});

test('the graphic mode is told by frequencies and widths, not by gains', async () => {
  await connect('WDN1');
  await failureOf(setGains(MINE));
  expect(EqFunc.isGeqMode()).toBe(true);
  await failureOf(EqFunc.changeParams({ ...EqFunc.getRefCurrentParam(), q: [2, 1, 1, 1, 1] }));
  expect(EqFunc.isGeqMode()).toBe(false);
});

describe('bypass', () => {
  beforeEach(async () => {
    await connect('OPA1');
    await failureOf(setGains(MINE));
    await failureOf(EqFunc.mutateNickname('Mine'));
  });

  test('a save waits until the gains are back', async () => {
    await failureOf(EqFunc.bypass(true));
    await failureOf(EqFunc.saveParams());
    expect(bankOf('OPA1')).toMatchObject({ gains: FLAT, saved: false });
    await failureOf(EqFunc.bypass(false));
    expect(bankOf('OPA1')).toMatchObject({ gains: MINE, saved: true });
  });

  test.each([
    { on: false, refuse: ['setEqParams'] },
    { on: false, refuse: ['setEqParams', 'getEqParams'] },
    { on: true, refuse: ['setEqParams'] },
    { on: true, refuse: ['setEqParams', 'getEqParams'] },
    { on: true, refuse: ['setEqParams'], gains: FLAT },
  ])(
    'to $on while the device refuses $refuse: nothing changes',
    async ({ on, refuse, gains = MINE }) => {
      await failureOf(setGains(gains));
      await failureOf(EqFunc.bypass(!on));
      phone.device('OPA1').fault({ refuse });
      expect(await failureOf(EqFunc.bypass(on))).toBeDefined();
      expect(isBypassed()).toBe(!on);
      expect(EqFunc.getRefCurrentParam().gains).toEqual(gains);
    },
  );

  test.each([{ gains: FLAT }, { gains: [1, 1, 1, 1, 1] }])(
    'a preset that the device misses changes nothing: $gains',
    async ({ gains }) => {
      await failureOf(EqFunc.bypass(true));
      phone.device('OPA1').fault({ missOnce: ['setEqParams'] });
      expect(await failureOf(setGains(gains), 30_000)).toBeDefined();
      expect([isBypassed(), EqFunc.getRefCurrentParam().gains]).toEqual([true, MINE]);
      await connect('OPA1');
      expect(bankOf('OPA1')).toMatchObject({ gains: MINE, name: 'Mine' });
    },
  );

  test('a link lost meanwhile does not cost the user their equalizer', async () => {
    await failureOf(EqFunc.bypass(true));
    await connect('OPA1');
    expect(bankOf('OPA1')).toMatchObject({ gains: MINE, name: 'Mine', saved: true });
    expect(isBypassed()).toBe(false);

    // Only once: what another phone has set since stays.
    phone.device('OPA1').change({ eq: { banks: { 5: { gains: [1, 1, 1, 1, 1] } } } });
    await connect('OPA1');
    expect(EqFunc.getRefCurrentParam().gains).toEqual([1, 1, 1, 1, 1]);
  });

  describe('that meets trouble on a slow device', () => {
    const { replyMs } = phone.pace;
    const device = () => phone.device('OPA1');
    beforeEach(() => {
      phone.pace.replyMs = 200;
    });
    afterEach(() => {
      phone.pace.replyMs = replyMs;
    });

    async function loseLinkTwice() {
      await failureOf(EqFunc.bypass(true));
      phone.unlink('OPA1');
      await wait(3000);
      device().fault({ missOnce: ['setEqParams'] });
      phone.link('OPA1');
      await wait(12_100);
      device().fault({ dropLink: 0 });
      await settleIn('SYNCHRONIZED', 60_000);
      await wait(60_000);
    }

    test.each<{ name: string; saved?: number[]; story: () => Promise<unknown> }>([
      {
        name: 'the link is lost before the end that follows at once',
        async story() {
          const on = EqFunc.bypass(true);
          await wait(150);
          device().fault({ dropLink: 1 });
          await failureOf(Promise.allSettled([on, EqFunc.bypass(false)]));
        },
      },
      { name: 'the way back is lost, and then the new link', saved: MINE, story: loseLinkTwice },
      { name: 'the same with a curve never saved', saved: FLAT, story: loseLinkTwice },
      {
        name: 'it begins while the device is asked about one that it had refused',
        async story() {
          device().fault({ refuse: ['setEqParams'] });
          await failureOf(EqFunc.bypass(true), 10_500);
          device().fault(HEALTHY);
          await failureOf(EqFunc.bypass(true));
        },
      },
    ])('costs nothing: $name', async ({ saved, story }) => {
      if (saved) {
        await failureOf(setGains(saved));
        await failureOf(EqFunc.saveParams());
        await failureOf(setGains(MINE));
      }
      await story();
      await connect('OPA1');
      await wait(5000);
      expect(bankOf('OPA1')).toMatchObject({ gains: MINE, name: 'Mine' });
    });
  });

  test('a device that refuses its equalizer back connects all the same, and gets it the next time', async () => {
    await failureOf(EqFunc.bypass(true));
    phone.unlink('OPA1');
    await settleIn('NO_A2DP_CONNECTION', 10_000);
    phone.device('OPA1').fault({ refuse: ['setEqParams'] });
    await synchronise('OPA1');
    expect(bankOf('OPA1')).toMatchObject({ gains: FLAT, name: 'Mine' });
    expect(isBypassed()).toBe(true);
    expect(EqFunc.getRefCurrentParam().gains).toEqual(MINE);

    await connect('OPA1');
    expect(bankOf('OPA1')).toMatchObject({ gains: MINE, name: 'Mine', saved: true });
    expect(isBypassed()).toBe(false);
  });
});
