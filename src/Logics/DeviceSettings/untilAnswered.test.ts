/** A device that does not answer for a while: the app shows what it holds all the same, once it does. */
import type { DeviceRecord, Patch } from '../../../simulator/devices/DeviceRecord';
import { connectAnew, countAnew } from '../../../simulator/testing/connection';
import { failureOf } from '../../../simulator/testing/operations';
import { wait } from '../../../simulator/testing/phone';
import { requestsSent } from '../../../simulator/testing/requests';
import { wrongCells } from '../../../simulator/testing/settings/wrongCells';
import { AmbienceMode, CodecModeType } from '../../Models/SoundTypes';
import { FwUpdateServiceStatusFunc } from '../FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusFunc';
import { FwUpdateServiceStatus } from '../FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusState';
import { AutoPowerOffOnIdleFunc } from './AutoPowerOffOnIdle/AutoPowerOffOnIdleFunc';
import { CodecModeFunc } from './CodecMode/CodecModeFunc';
import { SidetoneFunc } from './Sidetone/SidetoneFunc';

const { OFF, HEAR_THROUGH, NOISE_CANCEL } = AmbienceMode;

interface Report {
  name: string;
  code: string;
  before: Patch<DeviceRecord>;
  /** What the device does not tell by itself. */
  untold: Patch<DeviceRecord>;
  told: Patch<DeviceRecord>;
  answers?: boolean;
}

test.each<Report>([
  {
    name: 'the end of talk-through',
    code: 'LUN7',
    before: { talkThrough: { on: true }, ambience: { mode: OFF } },
    untold: { ambience: { mode: NOISE_CANCEL } },
    told: { talkThrough: { on: false } },
  },
  ...['ORB6', 'QEN4'].map((code) => ({
    name: 'hear-through by a key',
    code,
    before: { ambience: { mode: NOISE_CANCEL, level: 2 } },
    untold: { ambience: { level: 3 } },
    told: { ambience: { mode: HEAR_THROUGH } },
  })),
  {
    name: 'the return of a bud',
    code: 'LUN6',
    before: { buds: { secondary: false } },
    untold: {},
    told: { buds: { secondary: true } },
  },
  {
    name: 'a swap of the buds, of whose batteries it has told before',
    code: 'CUB2',
    before: { buds: { primary: 'R' }, battery: { primary: 40, secondary: 90 } },
    untold: {},
    told: { buds: { primary: 'L' } },
    answers: true,
  },
])('$code tells of $name', async ({ code, before, untold, told, answers = false }) => {
  const device = await connectAnew(code, before);
  device.change(untold);
  device.fault({ silent: !answers });
  device.change(told);
  await wait(8000);
  device.fault({ silent: undefined });
  await wait(10_000);
  expect(wrongCells(device.state)).toEqual({});
});

test.each([
  ['LUN7', 'a time', () => AutoPowerOffOnIdleFunc.mutate(true, 60)],
  ['QEN8', 'a codec', () => CodecModeFunc.mutate(CodecModeType.SBC)],
  ['LUN3', 'a sidetone', () => SidetoneFunc.mutate(1, 1)],
])('%s takes %s after the app has given it up', async (code, _, change) => {
  const device = await connectAnew(code);
  const before = JSON.stringify(device.state);
  device.fault({ delayMs: 9000 });
  expect(await failureOf(change(), 18_000)).toBeInstanceOf(Error);
  expect(JSON.stringify(device.state)).not.toBe(before);
  device.fault({ delayMs: undefined });
  await wait(20_000);
  expect(wrongCells(device.state)).toEqual({});
});

test('an update is not disturbed by questions that were missed before it', async () => {
  const device = await connectAnew('ORB6', { buds: { secondary: false } });
  device.fault({ silent: true });
  device.change({ buds: { secondary: true } });
  await wait(2000);
  FwUpdateServiceStatusFunc.set(FwUpdateServiceStatus.UPDATING);
  await wait(20_000);
  countAnew();
  await wait(60_000);
  expect(requestsSent()).toEqual([]);

  FwUpdateServiceStatusFunc.set(FwUpdateServiceStatus.IDLE);
  device.fault({ silent: undefined });
  await wait(10_000);
  expect(wrongCells(device.state)).toEqual({});
});
