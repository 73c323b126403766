/** The switches whose effect no screen of the hidden menu shows. */
import { screen } from '@testing-library/react-native';
import { after } from '../../../simulator/testing/after';
import {
  barButton,
  openApp,
  runUpdate,
  untilConnected,
} from '../../../simulator/testing/areas/update/app';
import { pass } from '../../../simulator/testing/areas/update/user';
import { phone } from '../../../simulator/testing/phone';
import { type DebugFlag, debugFlagTitles, init } from '../../Logics/DeveloperSettings/DebugFlags';
import { SoundscapeFunc } from '../../Logics/Soundscape/SoundscapeFunc';
import { getCurrentScreenName } from '../../Utils/navigation';

function switchOn(flag?: DebugFlag): Promise<void> {
  for (const [each, title] of Object.entries(debugFlagTitles)) {
    phone.storage.set(title, each === flag ? 'on' : 'off');
  }
  return after(() => void init());
}

async function relink(code: string): Promise<void> {
  await after(() => phone.unlink(code), 30_000);
  phone.link(code);
}

afterEach(() => switchOn());

test.each([
  ['detectionFailureMode', 2000, 'DeviceDetection', 'DetectionFailure'],
  ['connectionFailureMode', 2000, 'DeviceConnection', 'ConnectionFailure'],
  ['connectionDelayMode', 5500, 'DeviceConnection', 'DeviceHome'],
] as const)('%s holds a healthy device up', async (flag, ms, meanwhile, atLast) => {
  await openApp('LUN6');
  await switchOn(flag);
  await relink('LUN6');
  await pass(ms);
  expect(getCurrentScreenName()).toBe(meanwhile);
  await pass(30_000);
  expect(getCurrentScreenName()).toBe(atLast);
});

test('the downgrade offers firmware that is older than the device’s', async () => {
  const device = await openApp('LUN6');
  phone.set({ latestFirmware: { LUN6: device.state.firmware.primary - 1 } });
  const offers = [];
  for (const flag of [undefined, 'enableFwDowngrade'] as const) {
    await switchOn(flag);
    await relink('LUN6');
    await untilConnected();
    offers.push(barButton());
  }
  expect(offers).toEqual([undefined, 'Download']);
});

test('an update may skip the left bud', async () => {
  await switchOn('skipSlaveUpdate');
  const device = await openApp('QEN2');
  const { primary, secondary } = device.state.firmware;
  await runUpdate(device);
  expect(device.state.firmware).toMatchObject({ primary: primary + 1, secondary });
});

test('all soundscapes are those of other models and editions, too', async () => {
  await switchOn('enableAllSoundscape');
  await openApp('CUB2');
  const ids = SoundscapeFunc.getSoundList().map(({ id }) => id);
  expect(ids).toEqual(expect.arrayContaining(['gxdr', 'chim']));
});

test('the capture mode fills the batteries of the home at once', async () => {
  await openApp('LUN6', { battery: { primary: 40, secondary: 40 } });
  const shown = () => [/^40/, /^100/].map((level) => screen.queryAllByText(level).length > 0);
  await switchOn('fwUpdateCaptureMode');
  expect(shown()).toEqual([false, true]);
  await switchOn();
  expect(shown()[0]).toBe(true);
});
