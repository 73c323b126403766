import { getDefaultStore } from 'jotai';
import type { DeviceRecord, Patch } from '../../../simulator/devices/DeviceRecord';
import { connectAnew } from '../../../simulator/testing/connection';
import { usageEvents } from '../../../simulator/testing/observed';
import { failureOf } from '../../../simulator/testing/operations';
import { phone, wait } from '../../../simulator/testing/phone';
import { NoSecondaryBudError } from '../../Models/errors';
import { DeviceLoadingFunc } from '../DeivceLoading/DeviceLoadingFunc';
import { DeviceLoadingState } from '../DeivceLoading/DeviceLoadingState';
import { AutoPowerOffOnDisconnectFunc } from './AutoPowerOffOnDisconnect/AutoPowerOffOnDisconnectFunc';
import { AutoPowerOffOnIdleFunc } from './AutoPowerOffOnIdle/AutoPowerOffOnIdleFunc';
import { BudsAttachSettingFunc } from './BudsAttachSetting/BudsAttachSettingFunc';
import { CallMicSettingFunc } from './CallMicSetting/CallMicSettingFunc';
import { CallNoiseCancellingFunc } from './CallNoiseCancelling/CallNoiseCancellingFunc';
import { DeviceNameFunc } from './DeviceName/DeviceNameFunc';
import { EarDetectionFunc } from './EarDetection/EarDetectionFunc';
import { HfpCodecFunc } from './HfpCodec/HfpCodecFunc';
import { LeAudioFunc } from './LeAudio/LeAudioFunc';
import { LeAudioBroadcastFunc } from './LeAudioBroadcast/LeAudioBroadcastFunc';
import { MultiClickIntervalFunc } from './MultiClickInterval/MultiClickIntervalFunc';
import { MultipointFunc } from './Multipoint/MultipointFunc';
import { MultiTouchIntervalFunc } from './MultiTouchInterval/MultiTouchIntervalFunc';
import { OperationLockFunc } from './OperationLock/OperationLockFunc';
import { SidetoneFunc } from './Sidetone/SidetoneFunc';
import { TouchSensitivityFunc } from './TouchSensitivity/TouchSensitivityFunc';
import { VpLangeageFunc } from './VpLanguage/VpLangeageFunc';
import { VpTypeFunc } from './VpType/VpTypeFunc';

interface Setting {
  /** By model: the request that writes it. */
  requests: Record<string, string>;
  change: () => Promise<void>;
  cell: () => unknown;
  /** The cell and the device's record after the change. */
  value: unknown;
  record: Patch<DeviceRecord>;
  event?: [name: string, parameters: object];
  /** The model that takes it only with both buds. */
  needsBothOn?: string;
}

const settings: Record<string, Setting> = {
  'voice prompts': {
    requests: { DAR6: '0x020A', LUN6: '112/21', OPA1: 'setAudioPromptControl' },
    change: () => VpTypeFunc.mutate(1),
    cell: VpTypeFunc.getRefVpType,
    value: 1,
    record: { voice: { promptType: 1 } },
    event: ['SetGuideSound', { settingValue: 'On' }],
  },
  'prompt language': {
    requests: { NEK1: '0x0212', LUN7: '112/41' },
    change: () => VpLangeageFunc.mutate(1),
    cell: VpLangeageFunc.getRefVpLanguage,
    value: 1,
    record: { voice: { language: 1 } },
    event: ['setGuideSoundLanguage', { settingValue: 1 }],
    needsBothOn: 'LUN7',
  },
  sidetone: {
    requests: { LUN6: '116/4' },
    change: () => SidetoneFunc.mutate(1, 0),
    cell: SidetoneFunc.getRefSidetoneState,
    value: 1,
    record: { call: { sidetone: { state: 1 } } },
    event: ['setSidetone', { state: 1, gain: 0 }],
  },
  'sidetone level': {
    requests: { LUN3: 'setSidetoneSetting' },
    change: () => SidetoneFunc.mutate(1, 1),
    cell: SidetoneFunc.getRefSidetoneGain,
    value: 1,
    record: { call: { sidetone: { state: 1, gain: 1 } } },
    event: ['setSidetone', { state: 1, gain: 1 }],
  },
  'call noise cancelling': {
    requests: { NEK1: 'v80', LUN7: '116/4' },
    change: () => CallNoiseCancellingFunc.mutate(true),
    cell: CallNoiseCancellingFunc.getRefCallNoiseCancelling,
    value: true,
    record: { call: { noiseCancelling: true } },
    event: ['setCallNoiseCancelling', { settingValue: true }],
    needsBothOn: 'LUN7',
  },
  'call microphone': {
    requests: { ORB6: 'setDspConfigImage' },
    change: () => CallMicSettingFunc.mutate(1),
    cell: CallMicSettingFunc.getRefCallMicSetting,
    value: 1,
    record: { call: { microphone: 1 } },
  },
  'LE Audio': {
    requests: { LUN7: '112/62' },
    change: () => LeAudioFunc.mutateLeaMode(true),
    cell: LeAudioFunc.getRefLeaMode,
    value: true,
    record: { leAudio: { on: true } },
    event: ['SetLeAudio', { settingValue: true }],
    needsBothOn: 'LUN7',
  },
  'touch sensor': {
    requests: { ORB6: 'setTouchSensitivity', ORB8: '112/33' },
    change: () => TouchSensitivityFunc.mutate(false, 2),
    cell: TouchSensitivityFunc.getRefTouchSensitivity,
    value: { isEnabled: false, sensitivity: 2 },
    record: { keys: { touch: { on: false, sensitivity: 2 } } },
    event: ['SetTouchSensor', { settingValue: false, sensitivity: 0 }],
  },
  'operation lock': {
    requests: { ORB6: 'setOperationLock' },
    change: () => OperationLockFunc.mutate(true),
    cell: OperationLockFunc.getRefOperationLock,
    value: true,
    record: { keys: { locked: true } },
    event: ['SetOperationLock', { settingValue: true }],
  },
  'click interval': {
    requests: { LUN6: '112/50', LUN7: '112/39' },
    change: () => MultiClickIntervalFunc.mutate(550),
    cell: MultiClickIntervalFunc.getRefMultiClickInterval,
    value: 550,
    record: { keys: { multiClickMs: 550 } },
    event: ['SetMultiClickInterval', { settingValue: 550 }],
  },
  'ear detection': {
    requests: { DAR6: 'v72', ORB8: '112/23' },
    change: () => EarDetectionFunc.mutateMode(false),
    cell: EarDetectionFunc.getRefEarDetectionMode,
    value: false,
    record: { wearing: { detection: false } },
    event: ['SetEarDetectionMode', { settingValue: false }],
  },
  'pause when taken off': {
    requests: { DAR6: 'v68', ORB8: '112/25' },
    change: () => EarDetectionFunc.mutateAutoPlayPause(false),
    cell: EarDetectionFunc.getRefEarDetectionAutoPlayPause,
    value: false,
    record: { wearing: { playPause: false } },
    event: ['SetEarDetectAutoPlayPause', { settingValue: false }],
  },
  'off when taken off': {
    requests: { DAR6: 'v70', ORB8: '112/27' },
    change: () => EarDetectionFunc.mutatePowerOff(true),
    cell: EarDetectionFunc.getRefEarDetectionPowerOff,
    value: true,
    record: { wearing: { powerOff: true } },
    event: ['SetEarDetectAutoPowerOff', { settingValue: true }],
  },
  'off without a source': {
    requests: { QEN2: 'v45' },
    change: () => AutoPowerOffOnDisconnectFunc.mutate(false),
    cell: AutoPowerOffOnDisconnectFunc.getRefAutoPowerOffOnDisconnect,
    value: false,
    record: { power: { offOnDisconnect: false } },
    event: ['SetAutoPowerOff', { settingValue: false }],
  },
  'off when idle': {
    requests: { ORB6: 'setAutoPowerOffSetting', LUN7: '112/49' },
    change: () => AutoPowerOffOnIdleFunc.mutate(true, 15),
    cell: AutoPowerOffOnIdleFunc.getRefAutoPowerOffOnIdle,
    value: { isEnabled: true, timeoutMin: 15 },
    record: { power: { offWhenIdle: true, idleMinutes: 15 } },
    event: ['SetAutoPowerOffOnIdle', { settingValue: true, timeout: 15 }],
  },
  'joined buds': {
    requests: { LUN7: '112/60' },
    change: () => BudsAttachSettingFunc.mutate(2),
    cell: BudsAttachSettingFunc.getRefBudsAttachSetting,
    value: 2,
    record: { wearing: { attach: 2 } },
    event: ['SetClipLatch', { settingValue: 2 }],
    needsBothOn: 'LUN7',
  },
  multipoint: {
    requests: { ORB6: 'setMultipointState' },
    change: () => MultipointFunc.mutateIsEnabled(true),
    cell: MultipointFunc.getRefIsMultipointEnabled,
    value: true,
    record: { multipoint: true },
    event: ['SetMultipointState', { settingValue: true }],
  },
  name: {
    requests: { NEK1: 'v25', LUN7: '112/4', ORB6: 'setBrEdrName' },
    change: () => DeviceNameFunc.mutate('Morning run'),
    cell: DeviceNameFunc.getRefDeviceName,
    value: 'Morning run',
    record: { name: 'Morning run' },
    needsBothOn: 'LUN7',
  },
};

const rows = Object.entries(settings).flatMap(([name, setting]) =>
  Object.entries(setting.requests).map(([code, request]) => ({ name, code, request, ...setting })),
);

test.each(rows)('$name on $code', async (row) => {
  const { code, request, change, cell, value, record, event } = row;
  const device = await connectAnew(code);
  const before = cell();
  expect(before).not.toEqual(value);

  for (const fault of [{ refuse: [request] }, { refuse: [], silent: [request] }]) {
    device.fault(fault);
    expect(await failureOf(change(), 20_000)).toBeInstanceOf(Error);
    expect([cell(), DeviceLoadingFunc.getIsLoading(), usageEvents()]).toEqual([before, false, []]);
  }
  device.fault({ silent: false });

  if (row.needsBothOn === code) {
    device.change({ buds: { secondary: false } });
    await wait(100);
    expect(await failureOf(change())).toBeInstanceOf(NoSecondaryBudError);
    expect(cell()).toEqual(before);
    device.change({ buds: { secondary: true } });
    await wait(100);
  }

  expect(await failureOf(change())).toBeUndefined();
  expect(cell()).toEqual(value);
  expect(device.state).toMatchObject(record);
  expect(usageEvents()).toMatchObject(event ? [{ name: event[0], parameters: event[1] }] : []);

  await connectAnew(code);
  expect(cell()).toEqual(value);
});

test('a model without a setting, or with too old a firmware for it, is not asked', async () => {
  await connectAnew('LUN3', { firmware: { primary: 0x1008 } });
  await failureOf(Promise.all([OperationLockFunc.mutate(true), VpTypeFunc.mutate(1)]), 100);
  await failureOf(HfpCodecFunc.query(), 100);
  expect(phone.calls.filter(({ module }) => module === 'RtkModule')).toEqual([]);
  expect([OperationLockFunc.getRefOperationLock(), DeviceLoadingFunc.getIsLoading()]).toEqual([
    false,
    false,
  ]);
});

test('the interval of taps goes out in milliseconds and arrives in tenths of a second', async () => {
  const device = await connectAnew('ORB6');
  await failureOf(MultiTouchIntervalFunc.mutate(600));
  expect(device.state.keys.multiTouchInterval).toBe(6);
});

test('the codec of a call is read on request', async () => {
  await connectAnew('LUN6', { call: { codec: 1 } });
  expect(HfpCodecFunc.getRefHfpCodec()).toBe(0);
  await failureOf(HfpCodecFunc.query());
  expect(HfpCodecFunc.getRefHfpCodec()).toBe(1);
});

test.each([
  {
    code: 'DAR6',
    patch: { wearing: { detection: true } },
    cell: EarDetectionFunc.getRefEarDetectionMode,
  },
  {
    code: 'ORB8',
    patch: { wearing: { detection: true } },
    cell: EarDetectionFunc.getRefEarDetectionMode,
  },
  {
    code: 'LUN7',
    patch: { leAudio: { broadcast: true } },
    cell: LeAudioBroadcastFunc.getRefIsActive,
  },
])('$code reports $patch', async ({ code, patch, cell }) => {
  const device = await connectAnew(code, { wearing: { detection: false } });
  expect(cell()).toBe(false);
  device.change(patch);
  await wait(100);
  expect(cell()).toBe(true);
});

test.each([
  { delayMs: 200, flags: [] },
  { delayMs: 800, flags: [true, false] },
])(
  'a sidetone that takes $delayMs ms shows the busy flag as $flags',
  async ({ delayMs, flags }) => {
    const device = await connectAnew('LUN6', { call: { sidetone: { state: 0 } } });
    const seen: boolean[] = [];
    const stop = getDefaultStore().sub(DeviceLoadingState, () =>
      seen.push(DeviceLoadingFunc.getIsLoading()),
    );
    device.fault({ delayMs });
    const change = SidetoneFunc.mutate(1, 0);
    expect(SidetoneFunc.getRefSidetoneState()).toBe(0);
    await failureOf(change);
    stop();
    expect(seen).toEqual(flags);
  },
);
