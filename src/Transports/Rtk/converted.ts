import { messages } from '../../Localization/messages';
import { isAmbienceModeCycle } from '../../Models/DeviceSettingTypes';
import type { EqParameter } from '../../Models/EqParameter';
import { nativeModule } from '../../Native/phone';
import { isIOS } from '../../Utils/Constants';
import { bdAddrStr2Bytes, isPrintableAscii, splitArray, to02dString } from '../../Utils/Converters';
import type { BudsTimerParam, BudsTimerSlot, OperationTable } from '../CommandTransport';
import { timed } from './nativeCall';
import { fromDevice, toDevice, toDeviceQ } from './qFactors';

const rtk = () => nativeModule('RtkModule');
const eq = () => nativeModule('RtkEqModule');

/** Hear-through level and noise-cancelling gain are one value to the device. */
const readAptVolume = (name: string) => timed(() => rtk().getAptVolume(), name);
const writeAptVolume = (volume: number, name: string) =>
  timed(() => rtk().setAptVolume(volume), name);

/** A media key, by its operation id in the remote control profile. */
const press = (key: number) => () => {
  // The native queue may have kept it behind a call that hung: sent again, it would count twice.
  let pressed: Promise<void> | undefined;
  return timed(() => {
    pressed ??= rtk().avRemoteControl(key);
    return pressed;
  });
};

/** What a device gives for a source without a name: the character 6 and a control character. */
const isNoName = (name: string) =>
  name.length === 2 &&
  name.startsWith('6') &&
  name.charCodeAt(1) < 128 &&
  !isPrintableAscii(name.charCodeAt(1));

/** Operations whose values mean something else to the device than to the app. */
export const converted = {
  getSecondaryState: async () =>
    (await timed(() => rtk().getSecondaryState(), 'getSecondaryState')).secondaryState,
  getLrInfo: async () => (await timed(() => rtk().getLrInfo(), 'getLrInfo')).primaryChannel,

  // Only Android asks for the model; iOS knows it from the advertising.
  getProductId: async () => (isIOS ? 0 : timed(() => rtk().getProductId(), 'getProductId', 2000)),
  // Android's own Bluetooth gives the signal strength of the linked earbud.
  getPrimaryRssiIos: async () =>
    isIOS ? timed(() => rtk().getPrimaryRssi(), 'getPrimaryRssi') : 0,
  getSecondaryRssi: async () => -(await timed(() => rtk().getSecondaryRssi(), 'getSecondaryRssi')),

  setDeviceName: async (name: string) => {
    await timed(() => rtk().setBrEdrName(name));
    await timed(() => rtk().setLeName(`LE_${name}`));
  },

  setLowLatencyMode: (mode: number) => timed(() => rtk().setLowLatencyMode(mode)),

  getEqParams: async (bank: number) => fromDevice(await timed(() => eq().getEqParams(bank))),
  setEqParams: (bank: number, parameters: EqParameter) =>
    timed(() => eq().setEqParams(bank, toDevice(parameters))),
  setEqGain: (bank: number, band: number, gain: number, freq: number, q?: number) =>
    timed(() => eq().setEqParam(bank, band, gain, freq, q === undefined ? q : toDeviceQ(q, gain))),
  getEqNickName: async (bank: number) => (await timed(() => rtk().getEqNickname(bank))) ?? '',

  getHearThroughLevel: async () => (await readAptVolume('getAptVolume')) + 1,
  setHearThroughLevel: (level: number) => writeAptVolume(level - 1, 'setAptVolume'),
  getNoiseCancellingGain: async () => {
    const gain = await readAptVolume('getNoiseCancellingGain');
    return { rch: gain, lch: gain };
  },
  setNoiseCancellingGain: ({ rch }: { rch: number; lch: number }) =>
    writeAptVolume(rch, 'setNoiseCancellingGain'),

  getAmbienceModeCycle: async () => {
    const cycle = await timed(() => rtk().getAmbienceModeCycle(), 'getAmbienceModeCycle');
    if (isAmbienceModeCycle(cycle)) return cycle;
    throw new Error('getAmbienceModeCycle: Ambience mode cycle is unknown.');
  },

  getTouchSensitivity: async (): Promise<[enabled: number, sensitivity: number]> => {
    const [enabled, level] = await timed(() => rtk().getTouchSensitivity(), 'getTouchSensitivity');
    return [enabled, level + 1];
  },
  setTouchSensitivity: (enabled: number, level: number) =>
    timed(() => rtk().setTouchSensitivity(enabled, level - 1), 'setTouchSensitivity'),
  setMultiTouchInterval: (ms: number) =>
    timed(() => rtk().setMultiTouchInterval(Math.round(ms / 100)), 'setMultiTouchInterval'),

  getPairedDeviceInfo: async (address: string) => {
    const source = await timed(
      () => rtk().getPairedDeviceInfo(bdAddrStr2Bytes(address)),
      'getPairedDeviceInfo',
    );
    return isNoName(source.name) ? { ...source, name: messages.OP_49 } : source;
  },
  connectToPairedDevice: (address: string) =>
    timed(() => rtk().connectToPairedDevice(bdAddrStr2Bytes(address)), 'connectToPairedDevice'),
  disconnectPairedDevice: (address: string) =>
    timed(() => rtk().disconnectToPairedDevice(bdAddrStr2Bytes(address)), 'disconnectPairedDevice'),
  removePairedDevice: (address: string) =>
    timed(() => rtk().removePairedDevice(bdAddrStr2Bytes(address)), 'removePairedDevice'),
  changeProfileOfConnectedDevice: (address: string, profile: number, connect: number) =>
    timed(
      () => rtk().changeProfileOfConnectedDevice(bdAddrStr2Bytes(address), profile, connect),
      'changeProfileOfConnectedDevice',
    ),

  getBudsTimerParameters: async (slot: number): Promise<BudsTimerSlot> => {
    const timer = await timed(() => rtk().getBudsTimerParameters(slot), 'getBudsTimerParameters');
    const { appId, label, soundId, time, state, remainingTime } = timer;
    const timerId = appId.map(to02dString).join('');
    return {
      param: { timerId, labelName: label, sound: soundId, time },
      state: { state, remainingTime },
    };
  },
  setBudsTimerParameters: (slot: number, param: BudsTimerParam) => {
    const { timerId, labelName, sound, time } = param;
    const appId = splitArray([...timerId], 2).map((digits) => Number(digits.join('')));
    return timed(
      () => rtk().setBudsTimerParameters(slot, { appId, label: labelName, soundId: sound, time }),
      'setBudsTimerParameters',
    );
  },
  playBudsTimerSound: (play: boolean, sound = 0) =>
    timed(() => rtk().playBudsTimerSound(play ? 1 : 0, sound), 'playBudsTimerSound'),

  avRemoteControlPlay: press(0x44),
  avRemoteControlPause: press(0x46),
  avRemoteControlForward: press(0x4b),
  avRemoteControlBackward: press(0x4c),

  // These give no result, so there is nothing to wait for.
  startToMeasureTouchSensorValue: () => rtk().startToMeasureTouchSensorValue(),
  stopToMeasureTouchSensorValue: () => rtk().stopToMeasureTouchSensorValue(),
  clearPairingDeviceList: () => {
    if (!isIOS) rtk().clearPairingDeviceList();
  },
  /** Pairs of hexadecimal digits; the answer comes as a received payload. */
  sendNkCommand: (digits: string) =>
    rtk().sendNkCommand(
      splitArray([...digits], 2).map((pair) => Number.parseInt(pair.join(''), 16)),
    ),
} satisfies OperationTable;
