/** Compares all that the app shows of the connected device with the device's own record. */

import { getConnectedDevice } from '../../../src/Logics/ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../../src/Logics/ConnectedDevice/NkDevice';
import { AmbienceControlFunc } from '../../../src/Logics/DeviceSettings/AmbienceControl/AmbienceControlFunc';
import { BatteryInfoFunc } from '../../../src/Logics/DeviceSettings/BatteryInfo/BatteryInfoFunc';
import { BatteryInfoUtils } from '../../../src/Logics/DeviceSettings/BatteryInfo/BatteryInfoUtils';
import { BudsInfoFunc } from '../../../src/Logics/DeviceSettings/BudsInfo/BudsInfoFunc';
import { BudsTimerFunc } from '../../../src/Logics/DeviceSettings/BudsTimer/BudsTimerFunc';
import { BudsTimerUtils } from '../../../src/Logics/DeviceSettings/BudsTimer/BudsTimerUtils';
import { DeviceNameFunc } from '../../../src/Logics/DeviceSettings/DeviceName/DeviceNameFunc';
import { EqFunc } from '../../../src/Logics/DeviceSettings/Equalizer/EqFunc';
import { EqUtils } from '../../../src/Logics/DeviceSettings/Equalizer/EqUtils';
import { FirmwareVersionFunc } from '../../../src/Logics/DeviceSettings/FirmwareVersion/FirmwareVersionFunc';
import { KeyAssignSettingsFunc } from '../../../src/Logics/DeviceSettings/KeyAssignSettings/KeyAssignSettingsFunc';
import { KeyAssignSettingsUtils } from '../../../src/Logics/DeviceSettings/KeyAssignSettings/KeyAssignSettingsUtils';
import { LeAudioFunc } from '../../../src/Logics/DeviceSettings/LeAudio/LeAudioFunc';
import { LeAudioUtils } from '../../../src/Logics/DeviceSettings/LeAudio/LeAudioUtils';
import { LeAudioMultipointFunc } from '../../../src/Logics/DeviceSettings/LeAudioMultipoint/LeAudioMultipointFunc';
import { MediaInformationFunc } from '../../../src/Logics/DeviceSettings/MediaInformation/MediaInformationFunc';
import { MediaInformationUtils } from '../../../src/Logics/DeviceSettings/MediaInformation/MediaInformationUtils';
import { MultipointFunc } from '../../../src/Logics/DeviceSettings/Multipoint/MultipointFunc';
import { MultipointUtils } from '../../../src/Logics/DeviceSettings/Multipoint/MultipointUtils';
import { TalkThroughFunc } from '../../../src/Logics/DeviceSettings/TalkThrough/TalkThroughFunc';
import { TalkThroughUtils } from '../../../src/Logics/DeviceSettings/TalkThrough/TalkThroughUtils';
import { offers } from '../../../src/Logics/DeviceUtils/DeviceUtils';
import type { OperationName } from '../../../src/Transports/CommandTransport';
import type { DeviceRecord } from '../../devices/DeviceRecord';
import { EQUALIZER_READS, holds, offeredRows, type SettingRow, settingRows } from './settingRows';

/** What has no two values to choose from: lists, and what the device only tells of itself. */
interface Mirror {
  has: (device: NkDevice) => boolean;
  /** Absent for what the comparison itself has asked for. */
  reads?: readonly OperationName[];
  shown: () => unknown;
  real: (record: DeviceRecord) => unknown;
}

const rounded = (gains: readonly number[] = []) => gains.map((gain) => Math.round(gain * 10) / 10);

const mirrors: Record<string, Mirror> = {
  firmware: {
    has: () => true,
    shown: FirmwareVersionFunc.getRefPrimary,
    real: ({ firmware }) => firmware.primary,
  },
  name: {
    reads: ['getDeviceName'],
    has: () => true,
    shown: DeviceNameFunc.getRefDeviceName,
    real: ({ name }) => name.trim(),
  },
  'other bud': {
    reads: ['getSecondaryState'],
    has: offers((features) => features.secondaryState),
    shown: BudsInfoFunc.getRefIsSecondaryConnected,
    real: ({ buds }) => buds.secondary,
  },
  battery: {
    has: BatteryInfoUtils.canGetBatteryInfo,
    shown: () => BatteryInfoFunc.getRefBatteryInfo().primaryLevel,
    real: ({ battery }) => battery.primary,
  },
  // While it is away, some devices go on telling its last level.
  'other battery': {
    has: (device) =>
      BatteryInfoUtils.isShowSlaveBatteryInfo(device) && BudsInfoFunc.getRefIsSecondaryConnected(),
    shown: () => BatteryInfoFunc.getRefBatteryInfo().secondaryLevel,
    real: ({ battery }) => battery.secondary,
  },
  track: {
    reads: ['getPlayingMediaTitle', 'getPlayingMediaAlbum', 'getPlayingMediaArtist'],
    has: MediaInformationUtils.canGetMediaInformation,
    shown: MediaInformationFunc.getRefInformation,
    real: ({ media: { title, album, artist } }) => ({ title, album, artist }),
  },
  'hear-through level': {
    reads: ['getAmbienceMode', 'getAmbienceModeV2', 'getHearThroughLevel', 'getTalkThroughState'],
    has: (device) =>
      offers((features) => features.hearThrough)(device) &&
      AmbienceControlFunc.getRefAmbiemceMode() === 1,
    shown: AmbienceControlFunc.getRefHearThroughLevel,
    real: ({ ambience }) => ambience.level,
  },
  'talk-through': {
    reads: ['getTalkThroughState'],
    has: TalkThroughUtils.isSupport,
    shown: TalkThroughFunc.getRefTalkThroughIsOn,
    real: ({ talkThrough }) => talkThrough.on,
  },
  'equalizer gains': {
    reads: EQUALIZER_READS,
    has: (device) => EqUtils.canSetEqualizer(device) && !EqUtils.supportsOnlyPresetEq(device),
    shown: () => rounded(EqFunc.getRefCurrentParam().gains),
    real: ({ eq }) => rounded(eq.banks[EqFunc.getRefCurrentBank()]?.gains),
  },
  keys: {
    reads: ['getKeyAssignSettings'],
    has: KeyAssignSettingsUtils.isSupport,
    shown: () =>
      KeyAssignSettingsFunc.getRefKeyAssignSettings()
        .map((key) => `${key.bud}/${key.keyType} ${key.operation} ${key.state} ${key.function}`)
        .sort(),
    real: ({ keys }) =>
      Object.entries(keys.assigned)
        .flatMap(([key, entries]) =>
          entries.map((entry) => `${key} ${entry.operation} ${entry.state} ${entry.function}`),
        )
        .sort(),
  },
  sources: {
    reads: ['getPairedDeviceList', 'getPairedDeviceInfo'],
    has: MultipointUtils.isSupportManagement,
    shown: () =>
      MultipointFunc.getRefPairedDeviceList().map((source) => [
        source.name,
        source.connectedProfile,
      ]),
    real: ({ sources }) => sources.map(({ name, connected }) => [name, connected]),
  },
  'LE Audio': {
    reads: ['getLeaMode', 'getLeaBondedDeviceList', 'getLeaBondedDeviceInfo'],
    has: LeAudioUtils.isSupportLea,
    shown: () => [
      LeAudioFunc.getRefLeaMode(),
      ...LeAudioMultipointFunc.getRefLeaBondedDeviceList().map(({ name, isConnected }) => [
        name,
        isConnected,
      ]),
    ],
    real: ({ leAudio }) => [
      leAudio.on,
      ...leAudio.sources.map(({ name, connected }) => [name, connected > 0]),
    ],
  },
  timers: {
    reads: ['getBudsTimerParameters'],
    has: BudsTimerUtils.isSupport,
    shown: () => BudsTimerFunc.getRefBudsTimer().map(({ param }) => [param.timerId, param.time]),
    real: ({ timers }) => timers.map(({ id, seconds }) => [id, seconds]),
  },
};

const cells: Readonly<Record<string, SettingRow | Mirror>> = { ...settingRows, ...mirrors };

/** The operations with which the cells are read. */
export const allReads = (): string[] => Object.values(cells).flatMap(({ reads = [] }) => reads);

/** By the name of each cell that differs, what it shows. */
export function wrongCells(record: DeviceRecord): Record<string, string> {
  const device = getConnectedDevice();
  const wrong: Record<string, string> = {};
  for (const [name, { shown }] of offeredRows()) {
    if (!holds(record, shown())) wrong[name] = JSON.stringify(shown());
  }
  for (const [name, { has, shown, real }] of Object.entries(mirrors)) {
    if (!device || !has(device)) continue;
    const [ofApp, ofDevice] = [shown(), real(record)].map((value) => JSON.stringify(value));
    if (ofApp !== ofDevice) wrong[name] = `${ofApp} instead of ${ofDevice}`;
  }
  return wrong;
}
