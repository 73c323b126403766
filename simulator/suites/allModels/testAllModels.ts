import { getConnectedDevice } from '../../../src/Logics/ConnectedDevice/ConnectedDevice';
import { ConnectionStatusFunc } from '../../../src/Logics/ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { initDeviceSettings } from '../../../src/Logics/ConnectionManager/SettingsSync/initDeviceSettings';
import { DeviceLoadingFunc } from '../../../src/Logics/DeivceLoading/DeviceLoadingFunc';
import { modelCodes } from '../../devices/newRecord';
import { connectAnew, HEALTHY, pickLinkedDevice } from '../../testing/connection';
import { usageEvents } from '../../testing/observed';
import { failureOf } from '../../testing/operations';
import { phone, wait } from '../../testing/phone';
import { requestsSent } from '../../testing/requests';
import { holds, offeredRows } from '../../testing/settings/settingRows';
import { wrongCells } from '../../testing/settings/wrongCells';

/** Until everything that a change sets going has ended. */
const SETTLE_MS = 12_000;

/** Every model of the catalogue with every setting that it offers, the same on each kind of phone. */
export function testAllModels(): void {
  beforeAll(() => void pickLinkedDevice());

  describe.each(modelCodes())('%s', (code) => {
    const device = () => phone.device(code);
    const wrong = () => wrongCells(device().state);

    test('is read in full, and followed', async () => {
      await connectAnew(code);
      expect(getConnectedDevice()?.modelInfo.modelName).toBe(device().state.model);
      expect(wrong()).toEqual({});

      const initial: unknown[] = [];
      for (const index of [0, 1] as const) {
        for (const [, row] of offeredRows()) device().change(row.patch(index));
        await connectAnew(code);
        expect(wrong()).toEqual({});

        const rows = offeredRows();
        initDeviceSettings();
        initial.push(rows.map(([name, { shown }]) => [name, shown()]));
      }
      // What a cell keeps from the last device would show on the next one.
      expect(initial[1]).toEqual(initial[0]);
      await connectAnew(code);

      const connected = getConnectedDevice();
      for (const [, row] of offeredRows()) {
        if (!connected || !row.isReported(connected)) continue;
        for (const index of [0, 1] as const) {
          device().change(row.patch(index));
          await wait(SETTLE_MS);
          expect(wrong()).toEqual({});
        }
      }
    });

    test('takes every change, and keeps the app true when it fails one', async () => {
      await connectAnew(code, { media: { playing: true } });
      for (const [name, { change, event, patch }] of offeredRows()) {
        if (!change) continue;
        await failureOf(change(1), SETTLE_MS);
        // The last look after the failure before is no request of this change.
        await wait(SETTLE_MS);
        phone.calls.length = 0;
        usageEvents().length = 0;
        expect([name, await failureOf(change(0), SETTLE_MS)]).toEqual([name, undefined]);
        expect([name, holds(device().state, patch(0))]).toEqual([name, true]);
        expect([name, usageEvents()[0]?.name ?? null]).toEqual([name, event]);
        const write = requestsSent().slice(0, 1);

        for (const fault of [{ refuse: write }, { silent: write }, { silent: true }]) {
          device().fault(fault);
          expect([name, await failureOf(change(1), 2 * SETTLE_MS)]).toEqual([
            name,
            expect.any(Error),
          ]);
          device().fault(HEALTHY);
          expect([
            name,
            DeviceLoadingFunc.getIsLoading(),
            ConnectionStatusFunc.getRefStatus(),
          ]).toEqual([name, false, 'SYNCHRONIZED']);
          expect(wrong()[name]).toBeUndefined();
        }
      }
      await connectAnew(code);
      expect(wrong()).toEqual({});
    });
  });
}
