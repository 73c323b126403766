import { ConnectionStatusFunc } from '../../../src/Logics/ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { FwUpdateServiceStatusFunc } from '../../../src/Logics/FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusFunc';
import { FwUpdateServiceStatus } from '../../../src/Logics/FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusState';
import type { DeviceFaults } from '../../devices/SimulatedDevice';
import { hasSingleBuds, takeOut } from '../../devices/update/singleBuds';
import { after } from '../../testing/after';
import { UPDATABLE_MODELS } from '../../testing/areas/update/afresh';
import { barButton, openApp, runUpdate, untilConnected } from '../../testing/areas/update/app';
import { follow, isAllClosed, pass, press, shownText } from '../../testing/areas/update/user';
import { callsOf } from '../../testing/observed';
import { phone } from '../../testing/phone';
import { wrongCells } from '../../testing/settings/wrongCells';

const COMPLETE = 'Firmware update is complete';
const FAILED = 'Failed to update the firmware';
const LOW = 'The battery level is low';
const BOTH = 'The L and R side of the product must be connected';
const LINK_LOST = 'Bluetooth Connection Lost';
const UNREACHABLE = 'Connection failure';
const INTO_CASE = 'Return the product to the charging case';

/** One model for each of the five sequences, and pairs that take two transfers. */
const ROADS = ['LUN6', 'ORB6', 'LUN7', 'NEK1', 'DAR6', 'DAR9'];

const each = <Row extends object>(codes: string[], row: Row) =>
  codes.map((code) => ({ code, ...row }));

const TROUBLES: Array<{ code: string; fault: DeviceFaults }> = [
  ...each(ROADS, { fault: { update: 'refuses' } as const }),
  ...each(ROADS, { fault: { update: 'fails' } as const }),
  ...each(ROADS, { fault: { update: 'hangs' } as const }),
  ...each(['LUN6', 'LUN7'], { fault: { update: 'silent' } as const }),
  ...each(['ORB6'], { fault: { update: 'stalls' } as const }),
  ...each(['NEK1', 'DAR9'], { fault: { update: 'stalls', updateAt: 99 } as const }),
  ...each(ROADS, { fault: { update: 'keepsOld' } as const }),
  ...[1, 50, 99].flatMap((updateAt) =>
    each(ROADS, { fault: { update: 'losesLink', updateAt } as const }),
  ),
];

function expectAtRest(): void {
  expect(isAllClosed()).toBe(true);
  expect(ConnectionStatusFunc.getRefStatus()).not.toBe('PAUSED');
  expect(FwUpdateServiceStatusFunc.getRef()).not.toBe(FwUpdateServiceStatus.UPDATING);
  expect(phone.facilities.shown.keptAwake).toBe(false);
}

/** The same for each kind of phone. */
export function testAllUpdates(): void {
  test.each(UPDATABLE_MODELS)('%s goes from the home’s bar to its new firmware', async (code) => {
    const device = await openApp(code);
    const { firmware, buds } = device.state;
    const latest = firmware.primary + 1;
    const isPair = buds.secondary;
    expect(barButton()).toBe('Download');

    if (code === 'STV1') {
      // It is finished from a computer.
      await runUpdate(device, 'To complete the update');
      await press('Close');
      device.change({ bootMode: 1 });
      await pass(2000);
    } else {
      const seen = (await runUpdate(device)).join();
      expect(seen).toContain(COMPLETE);
      if (!isPair) expect(seen).not.toContain(INTO_CASE);
    }
    expect(firmware).toMatchObject({ primary: latest, ...(isPair && { secondary: latest }) });
    expect([device.state.foreignFiles, firmware.voicePrompts]).toEqual([[], 0x12]);
    expectAtRest();

    if (hasSingleBuds(device)) await after(() => takeOut(phone, device, 'both'), 5000);
    await untilConnected();
    await follow(device);
    await after(() => phone.background());
    await after(() => phone.foreground(), 3000);
    expect(FwUpdateServiceStatusFunc.getRef()).toBe(FwUpdateServiceStatus.NO_NEED_UPDATE);
    // The app hears the device again, and holds what the device holds.
    await after(() => device.change({ volume: { level: 3 } }));
    expect(wrongCells(device.state)).toEqual({});
  });

  test.each(TROUBLES)('$code, $fault: the run ends in the failure dialog', async (row) => {
    const device = await openApp(row.code);
    const before = device.state.firmware.primary;
    const isPair = device.state.buds.secondary;
    device.fault(row.fault);
    await runUpdate(device, FAILED);
    if (!isPair) expect(shownText()).not.toContain(INTO_CASE);
    await follow(device);
    expectAtRest();
    expect(device.state.firmware.primary).toBe(before);
  });

  test.each(ROADS)('%s: a device that wakes slowly is asked again', async (code) => {
    const device = await openApp(code);
    device.fault({ wakesSlowly: true });
    expect((await runUpdate(device)).at(-1)).toContain(COMPLETE);
  });

  test.each(ROADS)('%s: a device that does not come back gets neither word', async (code) => {
    const device = await openApp(code);
    await runUpdate(device, code === 'ORB6' ? '100%' : 'restarting');
    device.fault({ refuseConnect: true });
    const seen = await follow(device, UNREACHABLE);
    expect(seen.join()).not.toMatch(`${COMPLETE}|${FAILED}`);
    await follow(device);
    device.fault({ refuseConnect: undefined });
    await pass(70_000);
    expectAtRest();
  });

  test.each(['LUN6', 'NEK1', 'DAR9'])('%s warns of a lost link, and goes on', async (code) => {
    const device = await openApp(code);
    device.fault({ update: 'losesLink' });
    await runUpdate(device, LINK_LOST);
    expect(shownText()).toContain('50%');
    phone.link(code);
    expect((await follow(device)).at(-1)).toContain(COMPLETE);
  });

  // These libraries have no time-out of the app's before their first progress.
  test.each(['ORB6', 'NEK1', 'DAR9'])('%s: Cancel ends a silent start', async (code) => {
    const device = await openApp(code);
    device.fault({ update: 'silent' });
    await runUpdate(device, '0% Cancel');
    await pass(60_000);
    expect(await press('Cancel')).toBe(true);
    await follow(device);
    expectAtRest();
  });

  test.each(['QEN8', 'FLT3'])(
    '%s: a phase that comes again is refused, and the version decides',
    async (code) => {
      const device = await openApp(code);
      await runUpdate(device, 'restarting');
      const answers = () => callsOf('sendUpdateConfirmation');
      while (answers().length < 3) await pass(100);
      phone.emit('GaiaV2Module', 'upgradeConfirmation', { confirmationType: 3 });
      expect((await follow(device)).join()).toContain(COMPLETE);
      expect(answers()).toEqual([
        [1, true],
        [3, true],
        [2, true],
        [3, false],
      ]);
    },
  );

  test.each(ROADS)('%s: Cancel keeps the old firmware, and a second try works', async (code) => {
    const device = await openApp(code);
    const before = device.state.firmware.primary;
    device.fault({ abortFails: true });
    await runUpdate(device, ' 20%');
    expect(phone.facilities.shown.keptAwake).toBe(true);
    expect(await press('Cancel')).toBe(true);
    expect((await follow(device)).join()).not.toContain(FAILED);
    expectAtRest();
    expect(device.state).toMatchObject({ firmware: { primary: before }, bootMode: 1 });
    expect(barButton()).toBe('Update');
    expect((await runUpdate(device)).at(-1)).toContain(COMPLETE);
  });

  test.each([
    ...each(['LUN6', 'ORB6', 'LUN7', 'NEK1', 'DAR9'], {
      patch: { battery: { primary: 1 } },
      text: LOW,
    }),
    ...each(['LUN6', 'LUN7'], { patch: { battery: { secondary: 10 } }, text: LOW }),
    ...each(['LUN6', 'ORB6', 'LUN7'], { patch: { buds: { secondary: false } }, text: BOTH }),
  ])('$code, low or missing (%#): nothing is sent', async ({ code, patch, text }) => {
    const device = await openApp(code);
    await after(() => device.change(patch));
    const seen = await runUpdate(device);
    expect(seen.at(-1)).toContain(text);
    expect(phone.calls.filter(({ method }) => /^start(Upgrad|Ota)/.test(method))).toEqual([]);
    expectAtRest();
    expect(barButton()).toBe('Update');
  });

  test.each(ROADS)('%s: a battery that runs out during the transfer is told', async (code) => {
    const device = await openApp(code);
    await runUpdate(device, ' 20%');
    device.change({ battery: { primary: 2 } });
    await follow(device, code === 'LUN6' ? FAILED : LOW);
    await follow(device);
    await pass(2000);
    expectAtRest();
  });
}
