import { act, screen } from '@testing-library/react-native';
import { takeOut } from '../../simulator/devices/update/singleBuds';
import { after } from '../../simulator/testing/after';
import { launchApp } from '../../simulator/testing/app';
import { outdated } from '../../simulator/testing/areas/update/afresh';
import {
  barButton,
  download,
  openApp,
  pressBar,
  runUpdate,
  untilConnected,
  updateEvents,
} from '../../simulator/testing/areas/update/app';
import {
  follow,
  isAllClosed,
  pass,
  press,
  shownText,
} from '../../simulator/testing/areas/update/user';
import { callsOf } from '../../simulator/testing/observed';
import { phone, wait } from '../../simulator/testing/phone';
import { getConnectedDevice } from '../Logics/ConnectedDevice/ConnectedDevice';
import { KnownDevices } from '../Logics/ConnectionManager/KnownDevices';
import { debugFlagTitles, init as initDebugFlags } from '../Logics/DeveloperSettings/DebugFlags';
import { BudsInfoFunc } from '../Logics/DeviceSettings/BudsInfo/BudsInfoFunc';
import type { DeviceModelType } from '../Models/ProductIds';
import { forceDebugMode } from '../Utils/log';
import { getCurrentScreenName } from '../Utils/navigation';
import * as bootModeCheck from './V1/checkBootModeForV1';

jest.mock('../Models/gfpsKeyData', () => {
  const row = { colorName: 'WH', modelId: 'A0B1C2', publicKey: [3], privateKey: [4] };
  return { gfpsKeyData: [{ device: 21, data: [row] }] };
});
jest.spyOn(console, 'error').mockImplementation(() => {});

const { files, internet, shown } = phone.facilities;
const PATH = '/data/norvek/files/fw_files/nkp-lun6_1012.bin';
const FILE = `file://${PATH}`;

test('LUN6 step by step: what is asked, sent and reported', async () => {
  const device = await openApp('LUN6');
  await pressBar();
  expect(shownText()).toContain('(0.61 MB)');
  await press('No');
  await download();
  expect(files.uris()).toEqual([FILE]);

  await runUpdate(device, 'up to 15 minutes on an Android phone and up to 30 minutes');
  await press('Cancel');
  await follow(device);
  await runUpdate(device, 'Firmware update is complete');
  expect(callsOf('startUpgrade')).toEqual([[PATH, 31]]);
  await press('User Manual');
  await pass(100);
  expect(shown.opened.at(-1)).toContain('/document/NKP-LUN6/Default.html');
  await follow(device);

  const update = { device: 'NKP-LUN6', targetFwVersion: '1012', prevFwVersion: '1011' };
  expect(updateEvents()).toMatchObject([
    { name: 'CancelFwUpdateInConfirmDownload', parameters: update },
    { name: 'CancelFwUpdateInNotes', parameters: { ...update, checked: 'true' } },
    { name: 'FwUpdateStart', parameters: update },
    { name: 'FwUpdateComplete', parameters: { ...update, prevFwVersion: 0x1011 } },
  ]);

  await after(() => device.fault({ dropLink: 0 }), 3000);
  await untilConnected();
  expect([barButton(), files.uris()]).toEqual([undefined, []]);
});

test('a flipped byte reaches no device, on the way or in the stored file', async () => {
  const device = await openApp('LUN6');
  internet.faults.set('.bin', 'damaged');
  await download();
  expect(barButton()).toBe('Download');
  internet.faults.clear();
  await download();

  const flip = () => files.add(FILE, files.get(FILE)?.slice().fill(0, 999, 1000));
  flip();
  await runUpdate(device);
  expect(barButton()).toBe('Download');

  // Past the service's own look at it.
  device.fault({ delayMs: 1000 });
  await runUpdate(device, 'Preparing');
  flip();
  await follow(device, 'Failed to update');
  await follow(device);
  expect(callsOf('startUpgrade')).toEqual([]);
});

test('a download that fails says so, and can be tried again', async () => {
  await openApp('LUN6');
  internet.faults.set('.bin', 404);
  await pressBar();
  await press('Yes');
  const notice = () => screen.queryByText('Download failed.');
  // Animations take no time here, so that it is gone at once.
  for (let ms = 0; ms < 2000 && !notice(); ms += 5) await act(() => wait(5));
  expect(notice()).not.toBeNull();
  await pass(400);
  expect([notice(), barButton()]).toEqual([null, 'Download']);
});

test.each(['question', 'download'])(
  'a device that leaves during its %s leaves nothing to the next, which gets its own offer',
  async (step) => {
    await openApp('LUN6');
    await pressBar();
    if (step === 'download') {
      internet.faults.set('LUN6_v', 'stalls');
      await press('Yes');
      await pass(1000);
    }
    const next = outdated('ORB8');
    await after(() => {
      phone.unlink('LUN6');
      phone.link('ORB8');
    }, 2000);
    await untilConnected();
    await press('Yes');
    await pass(25_000);
    await runUpdate(next);
    expect(next.state).toMatchObject({ firmware: { primary: 0x1014 }, foreignFiles: [] });
  },
);

test('DAR6 is offered its update once both buds are out of their case', async () => {
  const device = await openApp('DAR6', { buds: { secondary: false } });
  expect(barButton()).toBeUndefined();
  await after(() => device.change({ buds: { secondary: true } }), 5000);
  expect(barButton()).toBe('Download');
});

test.each(['ORB6', 'LUN7'])(
  '%s that falls silent before its transfer: the user is told',
  async (code) => {
    const device = await openApp(code);
    await runUpdate(device, 'Caution');
    device.fault({ silent: true });
    expect((await follow(device)).at(-1)).toContain('Failed to update the firmware');
    expect(barButton()).toBe('Update');
  },
);

test.each([
  { code: 'ORB6', fault: { update: 'fails' } as const },
  { code: 'LUN7', fault: {} },
])(
  'buds of $code that swap roles during a vain update keep their sides',
  async ({ code, fault }) => {
    const device = await openApp(code);
    await runUpdate(device, ' 20%');
    await after(() => device.change({ buds: { primary: 'L' } }), 1000);
    device.fault(fault);
    if (!fault.update) await press('Cancel');
    await follow(device);
    expect(BudsInfoFunc.getRefPrimaryBud()).toBe('L');
  },
);

test.each(['Download', 'Update'])(
  'a question about the %s that goes with the screens blocks no later update',
  async (step) => {
    await openApp('LUN6');
    if (step === 'Update') await download();
    await pressBar();
    expect(shownText()).toContain(`${step} the`);
    await screen.unmount();
    shown.alerts = [];
    await launchApp();
    await pass(3000);
    expect(barButton()).toBe(step);
  },
);

test('a lost device takes its dialog with it', async () => {
  const device = await openApp('LUN6');
  await runUpdate(device, 'Caution');
  await after(() => phone.unlink('LUN6'), 1000);
  await pass(2000);
  expect(isAllClosed()).toBe(true);
});

test('ORB8 wants its details opened once per version, and its notes agreed to', async () => {
  const device = await openApp('ORB8');
  await runUpdate(device, 'Not Checked');
  expect(await press('Next')).toBe(false);
  await press('Check Update Details');
  await pass(1200);
  expect(shown.opened.at(-1)).toContain('/document/NKP-ORB8-update/Default.html');
  await after(() => phone.foreground());
  await press('Next');
  await pass(400);
  expect(await press('Start')).toBe(false);
  await press('Cancel');
  await follow(device);

  await runUpdate(device, 'Check Update Details');
  expect(await press('Next')).toBe(true);
  await pass(400);
  await press('Cancel');
  await follow(device);
});

test('LE Audio mode keeps the update from starting, not the download', async () => {
  await openApp('LUN7', { leAudio: { on: true } });
  await download();
  await pressBar();
  expect(shownText()).toContain('LE Audio');
  expect(await press('Yes')).toBe(false);
  await press('Close');
});

test.each([
  { code: 'LUN7', patch: { colorId: 4 }, file: 'LUN7_v1005_PIKKO.bin' },
  { code: 'ORB6', patch: { firmware: { voicePrompts: 0x0003 } }, file: 'ORB6_v0515_vp0003.bin' },
  { code: 'ORB6', patch: { firmware: { voicePrompts: 0x0099 } }, file: 'ORB6_v0515_vp0012.bin' },
])('$code gets $file', async ({ code, patch, file }) => {
  const device = await openApp(code, patch);
  await runUpdate(device);
  expect(internet.requests.findLast(({ url }) => url.endsWith('.bin'))?.url).toContain(file);
  expect(device.state.foreignFiles).toEqual([]);
});

test.each(['LUN6', 'ORB6'])('%s sends a second phone away', async (code) => {
  const { sources } = outdated(code).state;
  const both = sources.map((source) => ({ ...source, connected: 3 }));
  const device = await openApp(code, { multipoint: true, sources: both });
  await runUpdate(device);
  expect(device.state.sources.map(({ connected }) => connected)).toEqual([3, 0]);
});

test('the log of an update holds only the ends of the sources’ addresses', async () => {
  const sources = outdated('LUN6').state.sources.map((source) => ({ ...source, connected: 3 }));
  const device = await openApp('LUN6', { multipoint: true, sources });
  const log = jest.spyOn(console, 'log').mockImplementation(() => {});
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  forceDebugMode(true);
  await runUpdate(device).finally(() => forceDebugMode(false));
  const lines = log.mock.calls.join('\n');
  for (const spy of [log, warn]) spy.mockRestore();

  const addresses = sources.map(({ address }) => address);
  expect(lines).toContain(`this phone: **:**:**:**:${addresses[0]?.slice(-5)}`);
  expect(lines.split('\n').filter((line) => addresses.some((one) => line.includes(one)))).toEqual(
    [],
  );
});

describe('a module that falls silent in a view without Cancel', () => {
  const FAILED = 'Failed to update the firmware';

  async function startSilently(code: string, method: string) {
    const device = await openApp(code);
    device.fault({ update: 'silent' });
    await runUpdate(device, '0%');
    while (callsOf(method).length === 0) await pass(400);
    return device;
  }

  test.each([
    ['a progress of 0', () => phone.emit('GaiaV3DfuModule', 'UPLOAD_PROGRESS', { progress: 0 })],
    ['the last phase', () => phone.emit('GaiaV3DfuModule', 'STATE', { state: 'VERIFICATION' })],
  ])('GAIA v3 fails after %s', async (_, lastSign) => {
    const device = await startSilently('LUN6', 'startUpgrade');
    lastSign();
    expect((await follow(device)).at(-1)).toContain(FAILED);
  });

  test('Airoha can be cancelled once it has started', async () => {
    const device = await startSilently('LUN7', 'startUpgrade');
    phone.emit('AirohaDfuModule', 'STATE', { state: 'STATUS_STARTED' });
    await pass(1000);
    expect(await press('Cancel')).toBe(true);
    expect((await follow(device)).join()).not.toContain(FAILED);
  });

  test('V1 keeps its time-out past a warning during the restart', async () => {
    const device = await openApp('FLT3');
    device.fault({ update: 'hangs' });
    await runUpdate(device, 'restarting');
    phone.emit('GaiaV2Module', 'upgradeConfirmation', { confirmationType: 5 });
    expect((await follow(device)).at(-1)).toContain(FAILED);
    expect(callsOf('sendUpdateConfirmation').at(-1)).toEqual([5, true]);
  });
});

test.each([
  { code: 'ORB6', kept: 'STV2', fault: {} },
  { code: 'ORB6', kept: 'STV2', fault: { silent: ['getProductId'] } },
  { code: 'LUN6', kept: 'ORB8', fault: {} },
])('$code that is kept as $kept gets no file for one, fault: $fault', async (row) => {
  const { code, kept, fault } = row;
  const nameHeld = () => getConnectedDevice()?.modelInfo.modelName;
  const device = await openApp(code);
  const [known] = KnownDevices.getByDeviceId(device.state.address);
  if (!known) throw new Error(`${code} is not known`);
  await after(() => phone.unlink(code), 5000);
  const { productId } = outdated(kept).state;
  const mistaken = { ...known, moodelType: productId as DeviceModelType };
  await after(() => void KnownDevices.add(mistaken));
  phone.set({ latestFirmware: { ...phone.state.latestFirmware, [kept]: 0x2000 } });
  phone.link(code);
  await untilConnected();
  device.fault(fault);
  expect(nameHeld()).toBe(`NKP-${kept}`);

  expect((await runUpdate(device)).at(-1)).toContain('Failed to update');
  expect(phone.calls.filter(({ method }) => /^start(Upgrad|Ota)/.test(method))).toEqual([]);
  device.fault({ silent: undefined });
  await untilConnected();
  expect(nameHeld()).toBe(`NKP-${code}`);
});

describe('RTK', () => {
  test('a pair shows its two halves as one bar, and an error with its code', async () => {
    const device = await openApp('ORB6');
    const seen = await runUpdate(device, '67.5%');
    expect(seen.join()).toContain(' 47.5%');
    device.fault({ update: 'stalls' });
    await follow(device, 'Error code: 0xFFFF');
    expect(callsOf('abortOta')).toHaveLength(1);
    await press('FAQ');
    await follow(device);
    expect(shown.opened.at(-1)).toContain('faq-connect.html');
    expect(updateEvents().at(-1)).toMatchObject({ parameters: { errorCode: 0xffff } });
  });

  test('OPA1 that has gained LDAC leads to the codec settings', async () => {
    const device = await openApp('OPA1', { firmware: { primary: 0x1002 } });
    await runUpdate(device, 'LDAC');
    await press('Set');
    await pass(3000);
    expect(getCurrentScreenName()).toBe('CodecMode');
  });

  test.each([
    [0x1003, { state: 1, gain: 1 }],
    [0x1004, { state: 0, gain: 0 }],
  ])('STV2 from %i has the side tone %j', async (primary, sidetone) => {
    const device = await openApp('STV2', { firmware: { primary } });
    await runUpdate(device);
    expect(device.state.call.sidetone).toEqual(sidetone);
  });

  test('CUB2 gets its Fast Pair identity back', async () => {
    const device = await openApp('CUB2', { fastPair: { modelId: 'A0B1C2' } });
    await runUpdate(device, ' 20%');
    device.change({ fastPair: { modelId: '111111' } });
    await follow(device);
    expect(device.state.fastPair).toEqual({ modelId: 'A0B1C2', publicKey: [3], privateKey: [4] });
  });
});

test.each([
  { code: 'ORB6', playing: true, keys: 1 },
  { code: 'ORB6', playing: false, keys: 0 },
  // It does not tell whether it plays.
  { code: 'STV2', playing: false, keys: 1 },
])('$code, playing: $playing: music is paused $keys times', async ({ code, playing, keys }) => {
  const device = await openApp(code, { media: { playing } });
  await runUpdate(device, ' 5%');
  expect(device.state.media.playing).toBe(false);
  expect(callsOf('avRemoteControl')).toHaveLength(keys);
});

test('Airoha: a run that failed before its start does not abort a later one', async () => {
  const device = await openApp('NEK2', { media: { playing: true } });
  device.fault({ update: 'refuses' });
  await runUpdate(device);
  expect(device.state.media.playing).toBe(false);
  await pass(300_000);
  expect(callsOf('abortUpgrade')).toEqual([]);
});

describe('GAIA v2', () => {
  test('a version with a letter is compared as a number', async () => {
    const device = await openApp('NEK1', { firmware: { primary: 0x0109 } });
    const { fetch } = internet.network;
    const lowerCase = jest.spyOn(internet.network, 'fetch').mockImplementation(async (url) => {
      const response = await fetch(url);
      const text = (await response.text()).replace('"version":"010A"', '"version":"010a"');
      return { ...response, json: async () => JSON.parse(text) };
    });
    await after(() => device.fault({ dropLink: 0 }), 3000);
    await untilConnected();
    lowerCase.mockRestore();
    const seen = await runUpdate(device);
    expect([seen[0], seen.at(-1)]).toEqual([
      expect.stringContaining('(010a)'),
      expect.stringContaining('Firmware update is complete'),
    ]);
  });

  test('an error event without content ends the run, too', async () => {
    const device = await openApp('QEN8');
    await runUpdate(device, ' 20%');
    phone.emit('GaiaV2Module', 'upgradeFailed', undefined);
    await follow(device, 'Failed to update');
    await follow(device);
  });

  test('after a cancelled right half, the next try leaves the left bud alone', async () => {
    const device = await openApp('DAR1');
    await runUpdate(device, 'R side will be updated');
    await press('Cancel');
    await follow(device, 'has been canceled');
    await follow(device);
    await after(() => takeOut(phone, device, 'both'), 5000);
    await untilConnected();
    expect((await runUpdate(device)).join()).not.toContain('L side will be updated');
    const sent = callsOf('startUpgrading').map(([path]) => String(path).split('/').at(-1));
    expect(sent).toEqual(['nkp-dar1_1007_slave.bin', 'nkp-dar1_1007.bin']);
    expect(device.state.firmware).toMatchObject({ primary: 0x1007, secondary: 0x1007 });
  });

  test('a left bud that does not answer leads to another try', async () => {
    const device = await openApp('QEN2');
    await runUpdate(device, '“L_NKP-QEN2”');
    device.fault({ refuseConnect: true });
    await follow(device, 'Connection failure');
    device.fault({ refuseConnect: undefined });
    const seen = await follow(device);
    expect(seen.join()).toMatch(
      /L side will be updated.*“R_NKP-QEN2”.*Firmware update is complete/,
    );
  });

  test('DAR6 with a new left bud takes one transfer and no guide', async () => {
    const device = await openApp('DAR6', { firmware: { secondary: 0x1007 } });
    expect((await runUpdate(device)).join()).not.toContain('side will be updated');
    expect(callsOf('startUpgrading')).toHaveLength(1);
  });
});

describe('V1', () => {
  test('a device that was left in its update mode is led out of it', async () => {
    const device = await openApp('DAR9', { bootMode: 2 });
    expect(shownText()).toContain('The previous update did not finish properly');
    await follow(device);
    expect(device.state.bootMode).toBe(1);
  });

  test('a device that is back in its normal mode, and misses a question, is not sent to a computer', async () => {
    const device = await openApp('DAR9');
    await runUpdate(device, 'restarting');
    while (device.state.bootMode !== 1) await pass(400);
    device.fault({ missOnce: ['0x0282'] });
    const seen = await follow(device);
    expect(device.faults.missOnce).toEqual([]);
    expect(seen.at(-1)).toContain('Firmware update is complete');
    expect(seen.join()).not.toContain('computer');
  });

  test.each([
    { end: 'a success', until: 'To complete the update', button: 'Close', notices: 0 },
    { end: 'a Cancel', until: ' 20%', button: 'Cancel', notices: 1 },
  ])('after $end, STV1 calls its update unfinished $notices times a link', async (row) => {
    const device = await openApp('STV1');
    const countNotices = async () => {
      let count = 0;
      for (let second = 0; second < 40; second += 1) {
        await pass(1000);
        const isNotice = shownText().includes('did not finish properly');
        if ((await press('Close')) && isNotice) count += 1;
      }
      return count;
    };
    await runUpdate(device, row.until);
    await press(row.button);
    expect(await countNotices()).toBe(row.notices);
    expect(getCurrentScreenName()).toBe('DeviceHome');
    await after(() => phone.unlink('STV1'), 5000);
    phone.link('STV1');
    expect(await countNotices()).toBe(row.notices);
  });

  test('a failing look at the boot mode gives the dialog back', async () => {
    const check = jest.spyOn(bootModeCheck, 'checkBootModeForV1');
    check.mockRejectedValueOnce(new Error('No boot mode'));
    await openApp('DAR9');
    expect(check).toHaveBeenCalled();
    check.mockRestore();
    expect([isAllClosed(), barButton()]).toEqual([true, 'Download']);
  });

  test('an update whose end the app missed is confirmed once', async () => {
    const device = await openApp('FLT3');
    await runUpdate(device, 'restarting');
    // The app's screens go, and the device finishes by itself.
    await screen.unmount();
    await wait(20_000);
    await launchApp();
    await after(() => device.fault({ dropLink: 0 }), 3000);
    await untilConnected();
    expect(shownText()).toBe('Firmware update is complete.');
    expect(phone.storage.get('UpdateSuccessCheck')).toBeNull();
  });
});

test.each(['LUN6', 'ORB6', 'LUN7', 'QEN8'])(
  'the stress test of %s counts until Cancel',
  async (code) => {
    const setStressTest = (value: string) => {
      phone.storage.set(debugFlagTitles.enableFwuStressTest, value);
      return after(() => void initDebugFlags());
    };
    const device = await openApp(code);
    await setStressTest('on');
    try {
      await runUpdate(device, '開始する');
      await press('開始する');
      await follow(device, '2 回目 成功');
      await follow(device, ' 20%');
      await press('Cancel');
      await follow(device, '成功回数: 2 回');
      await press('閉じる');
      await follow(device);
    } finally {
      await setStressTest('off');
    }
  },
);
