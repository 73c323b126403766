/** Every setting that the app mirrors: its cell, its place in the device's record, and its change. */

import { getConnectedDevice } from '../../../src/Logics/ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../../src/Logics/ConnectedDevice/NkDevice';
import { AmbienceControlFunc } from '../../../src/Logics/DeviceSettings/AmbienceControl/AmbienceControlFunc';
import { AmbienceModeCycleFunc } from '../../../src/Logics/DeviceSettings/AmbienceModeCycle/AmbienceModeCycleFunc';
import { canSetAmbienceModeCycle } from '../../../src/Logics/DeviceSettings/AmbienceModeCycle/AmbienceModeCycleUtils';
import { AutoPowerOffOnDisconnectFunc } from '../../../src/Logics/DeviceSettings/AutoPowerOffOnDisconnect/AutoPowerOffOnDisconnectFunc';
import { AutoPowerOffOnDisconnectUtils } from '../../../src/Logics/DeviceSettings/AutoPowerOffOnDisconnect/AutoPowerOffOnDisconnectUtils';
import { AutoPowerOffOnIdleFunc } from '../../../src/Logics/DeviceSettings/AutoPowerOffOnIdle/AutoPowerOffOnIdleFunc';
import { AutoPowerOffOnIdleUtils } from '../../../src/Logics/DeviceSettings/AutoPowerOffOnIdle/AutoPowerOffOnIdleUtils';
import { BgmModeFunc } from '../../../src/Logics/DeviceSettings/BgmMode/BgmModeFunc';
import { BgmModeUtils } from '../../../src/Logics/DeviceSettings/BgmMode/BgmModeUtils';
import { BudsAttachSettingFunc } from '../../../src/Logics/DeviceSettings/BudsAttachSetting/BudsAttachSettingFunc';
import { BudsAttachSettingUtils } from '../../../src/Logics/DeviceSettings/BudsAttachSetting/BudsAttachSettingUtils';
import { CallMicSettingFunc } from '../../../src/Logics/DeviceSettings/CallMicSetting/CallMicSettingFunc';
import { CallMicSettingUtils } from '../../../src/Logics/DeviceSettings/CallMicSetting/CallMicSettingUtils';
import { CallNoiseCancellingFunc } from '../../../src/Logics/DeviceSettings/CallNoiseCancelling/CallNoiseCancellingFunc';
import { CallNoiseCancellingUtils } from '../../../src/Logics/DeviceSettings/CallNoiseCancelling/CallNoiseCancellingUtils';
import { CallStateFunc } from '../../../src/Logics/DeviceSettings/CallState/CallStateFunc';
import { CallStateUtils } from '../../../src/Logics/DeviceSettings/CallState/CallStateUtils';
import { CodecModeFunc } from '../../../src/Logics/DeviceSettings/CodecMode/CodecModeFunc';
import { CodecModeUtils } from '../../../src/Logics/DeviceSettings/CodecMode/CodecModeUtils';
import { EarDetectionFunc } from '../../../src/Logics/DeviceSettings/EarDetection/EarDetectionFunc';
import { EarDetectionUtils } from '../../../src/Logics/DeviceSettings/EarDetection/EarDetectionUtils';
import { EqFunc } from '../../../src/Logics/DeviceSettings/Equalizer/EqFunc';
import { EqUtils, isEqV1, isEqV2 } from '../../../src/Logics/DeviceSettings/Equalizer/EqUtils';
import { FirmwareVersionFunc } from '../../../src/Logics/DeviceSettings/FirmwareVersion/FirmwareVersionFunc';
import { KeyAssignPatternFunc } from '../../../src/Logics/DeviceSettings/KeyAssignPattern/KeyAssignPatternFunc';
import { KeyAssignPatternUtils } from '../../../src/Logics/DeviceSettings/KeyAssignPattern/KeyAssignPatternUtils';
import { LeAudioUtils } from '../../../src/Logics/DeviceSettings/LeAudio/LeAudioUtils';
import { LeAudioBroadcastFunc } from '../../../src/Logics/DeviceSettings/LeAudioBroadcast/LeAudioBroadcastFunc';
import { LowLatencyModeFunc } from '../../../src/Logics/DeviceSettings/LowLatencyMode/LowLatencyModeFunc';
import { LowLatencyModeUtils } from '../../../src/Logics/DeviceSettings/LowLatencyMode/LowLatencyModeUtils';
import { MediaInformationFunc } from '../../../src/Logics/DeviceSettings/MediaInformation/MediaInformationFunc';
import { MediaInformationUtils } from '../../../src/Logics/DeviceSettings/MediaInformation/MediaInformationUtils';
import { MultiClickIntervalFunc } from '../../../src/Logics/DeviceSettings/MultiClickInterval/MultiClickIntervalFunc';
import { MultiClickIntervalUtils } from '../../../src/Logics/DeviceSettings/MultiClickInterval/MultiClickIntervalUtils';
import { MultipointFunc } from '../../../src/Logics/DeviceSettings/Multipoint/MultipointFunc';
import { MultipointUtils } from '../../../src/Logics/DeviceSettings/Multipoint/MultipointUtils';
import { MultiTouchIntervalFunc } from '../../../src/Logics/DeviceSettings/MultiTouchInterval/MultiTouchIntervalFunc';
import { MultiTouchIntervalUtils } from '../../../src/Logics/DeviceSettings/MultiTouchInterval/MultiTouchIntervalUtils';
import { NcPersonalizeFunc } from '../../../src/Logics/DeviceSettings/NcPersonalize/NcPersonalizeFunc';
import { NcPersonalizeUtils } from '../../../src/Logics/DeviceSettings/NcPersonalize/NcPersonalizeUtils';
import { OperationLockFunc } from '../../../src/Logics/DeviceSettings/OperationLock/OperationLockFunc';
import { OperationLockUtils } from '../../../src/Logics/DeviceSettings/OperationLock/OperationLockUtils';
import { QuickHearThroughFunc } from '../../../src/Logics/DeviceSettings/QuickHearThrough/QuickHearThroughFunc';
import { QuickHearThroughUtils } from '../../../src/Logics/DeviceSettings/QuickHearThrough/QuickHearThroughUtils';
import { SidetoneFunc } from '../../../src/Logics/DeviceSettings/Sidetone/SidetoneFunc';
import { SidetoneUtils } from '../../../src/Logics/DeviceSettings/Sidetone/SidetoneUtils';
import { StreamingCodecFunc } from '../../../src/Logics/DeviceSettings/StreamingCodec/StreamingCodecFunc';
import { StreamingCodecUtils } from '../../../src/Logics/DeviceSettings/StreamingCodec/StreamingCodecUtils';
import { TalkThroughFunc } from '../../../src/Logics/DeviceSettings/TalkThrough/TalkThroughFunc';
import { TalkThroughUtils } from '../../../src/Logics/DeviceSettings/TalkThrough/TalkThroughUtils';
import { TouchSensitivityFunc } from '../../../src/Logics/DeviceSettings/TouchSensitivity/TouchSensitivityFunc';
import { TouchSensitivityUtils } from '../../../src/Logics/DeviceSettings/TouchSensitivity/TouchSensitivityUtils';
import { TwsPlusFunc } from '../../../src/Logics/DeviceSettings/TwsPlus/TwsPlusFunc';
import { VoiceAssistantFunc } from '../../../src/Logics/DeviceSettings/VoiceAssistant/VoiceAssistantFunc';
import { VoiceAssistantUtils } from '../../../src/Logics/DeviceSettings/VoiceAssistant/VoiceAssistantUtils';
import { VoiceAssistantKeySettingFunc } from '../../../src/Logics/DeviceSettings/VoiceAssistantKeySetting/VoiceAssistantKeySettingFunc';
import type { VoiceAssistantKeySetting } from '../../../src/Logics/DeviceSettings/VoiceAssistantKeySetting/VoiceAssistantKeySettingState';
import { VoiceAssistantKeySettingUtils } from '../../../src/Logics/DeviceSettings/VoiceAssistantKeySetting/VoiceAssistantKeySettingUtils';
import { VolumeBalanceFunc } from '../../../src/Logics/DeviceSettings/VolumeBalance/VolumeBalanceFunc';
import { VolumeBalanceUtils } from '../../../src/Logics/DeviceSettings/VolumeBalance/VolumeBalanceUtils';
import { VolumeLevelFunc } from '../../../src/Logics/DeviceSettings/VolumeLevel/VolumeLevelFunc';
import { VolumeLevelUtils } from '../../../src/Logics/DeviceSettings/VolumeLevel/VolumeLevelUtils';
import { VolumeStepFunc } from '../../../src/Logics/DeviceSettings/VolumeStep/VolumeStepFunc';
import { VolumeStepUtils } from '../../../src/Logics/DeviceSettings/VolumeStep/VolumeStepUtils';
import { VpIdFunc } from '../../../src/Logics/DeviceSettings/VpId/VpIdFunc';
import { VpLangeageFunc } from '../../../src/Logics/DeviceSettings/VpLanguage/VpLangeageFunc';
import { VpLanguageUtils } from '../../../src/Logics/DeviceSettings/VpLanguage/VpLanguageUtils';
import { VpTypeFunc } from '../../../src/Logics/DeviceSettings/VpType/VpTypeFunc';
import { VpTypeUtils } from '../../../src/Logics/DeviceSettings/VpType/VpTypeUtils';
import { offers, supportVpUpdate } from '../../../src/Logics/DeviceUtils/DeviceUtils';
import { AmbienceModeCycle, CallMicSetting } from '../../../src/Models/DeviceSettingTypes';
import { BudId, KeyTypeId } from '../../../src/Models/KeyTypes';
import { ProtocolType } from '../../../src/Models/ProductIds';
import { CodecModeType, VoiceAssistantOption } from '../../../src/Models/SoundTypes';
import type { OperationName } from '../../../src/Transports/CommandTransport';
import { copy, type DeviceRecord, merge, type Patch } from '../../devices/DeviceRecord';

interface Mirrored<T> {
  has: (device: NkDevice) => boolean;
  /** All that the app asks the device for it. */
  reads: readonly OperationName[];
  cell: () => T;
  /** What the record holds when the cell is right. */
  record: (value: T) => Patch<DeviceRecord>;
  values: readonly [T, T];
  /** The device tells when it is changed at the device. */
  isReported?: (device: NkDevice) => boolean;
}

type Changed<T> =
  | { change?: undefined; event?: undefined }
  | {
      change: (value: T) => Promise<unknown>;
      /** The usage event that tells of it; null where none does. */
      event: string | null;
    };

export interface SettingRow {
  has: (device: NkDevice) => boolean;
  reads: readonly OperationName[];
  isReported: (device: NkDevice) => boolean;
  /** By the index of one of the row's two values. */
  patch: (index: 0 | 1) => Patch<DeviceRecord>;
  change: ((index: 0 | 1) => Promise<unknown>) | undefined;
  event: string | null;
  /** The part of the record as the cell has it. */
  shown: () => Patch<DeviceRecord>;
}

function row<T>(setting: Mirrored<T> & Changed<T>): SettingRow {
  const { has, reads, cell, record, values, change, event = null, isReported } = setting;
  return {
    has,
    reads,
    isReported: isReported ?? (() => false),
    patch: (index) => record(values[index]),
    change: change && ((index) => change(values[index])),
    event,
    shown: () => record(cell()),
  };
}

const flag = (setting: Omit<Mirrored<boolean>, 'values'> & Changed<boolean>) =>
  row({ ...setting, values: [false, true] });

const always = () => true;
const speaks =
  (...protocols: ProtocolType[]) =>
  ({ modelInfo }: NkDevice) =>
    protocols.includes(modelInfo.protocolType);
const { AIROHA, GAIA_V3, RTK } = ProtocolType;

const hasAmbience = offers((features) => features.ambienceModeSetting);

export const EQUALIZER_READS = [
  'getEqParams',
  'getEqState',
  'getEqBank',
  'getEqNickName',
  'getEqAppParameterId',
] as const;

export const settingRows: Readonly<Record<string, SettingRow>> = {
  // Sound
  'streaming codec': row({
    reads: ['getStreamingCodec'],
    has: StreamingCodecUtils.canGetStreamingCodec,
    cell: StreamingCodecFunc.getRefStreamingCodec,
    record: (streaming) => ({ codec: { streaming } }),
    values: [1, 2],
    isReported: speaks(GAIA_V3, RTK, AIROHA),
  }),
  codec: row<number>({
    reads: ['getCodecMode', 'getCodecModeV2'],
    has: CodecModeUtils.isSupport,
    cell: CodecModeFunc.getRefCodecMode,
    record: (mode) => ({ codec: { mode } }),
    values: [CodecModeType.SBC, CodecModeType.AAC],
    change: CodecModeFunc.mutate,
    event: 'SetCodec',
  }),
  'low latency': flag({
    reads: ['getLowLatencyMode'],
    has: LowLatencyModeUtils.isSupport,
    cell: LowLatencyModeFunc.getRefLowLatencyMode,
    record: (lowLatency) => ({ lowLatency }),
    change: LowLatencyModeFunc.mutate,
    event: 'SetLowLatencyMode',
    isReported: always,
  }),
  'TWS plus': flag({
    reads: ['getTwsPlusMode'],
    has: ({ modelInfo }) => modelInfo.twsPlus?.(FirmwareVersionFunc.getRefPrimary()) ?? false,
    cell: TwsPlusFunc.getRefIsTwsPlus,
    record: (twsPlus) => ({ codec: { twsPlus } }),
  }),
  'volume steps': row({
    reads: ['getVolumeStep'],
    has: VolumeStepUtils.isSupport,
    cell: VolumeStepFunc.getRefVolumeStep,
    record: (steps) => ({ volume: { steps } }),
    values: [1, 2],
    change: VolumeStepFunc.mutate,
    event: 'SetVolumeStep',
  }),
  playing: flag({
    reads: ['getPlayingMediaState'],
    has: MediaInformationUtils.canGetMediaInformation,
    cell: MediaInformationFunc.getRefIsPlaying,
    record: (playing) => ({ media: { playing } }),
    isReported: always,
  }),
  volume: row({
    reads: ['getVolumeLevel'],
    has: VolumeLevelUtils.isSupport,
    cell: VolumeLevelFunc.getRefVolumeLevel,
    record: (level) => ({ volume: { level } }),
    values: [3, 11],
    change: VolumeLevelFunc.mutate,
    event: null,
    isReported: always,
  }),
  balance: row({
    reads: ['getVolumeBalance'],
    has: VolumeBalanceUtils.isSupport,
    cell: VolumeBalanceFunc.getRefVolumeBalance,
    record: (balance) => ({ volume: { balance } }),
    values: [-20, 35],
    change: VolumeBalanceFunc.mutate,
    event: null,
  }),
  'background music': flag({
    reads: ['getBgmMode'],
    has: BgmModeUtils.isSupport,
    cell: BgmModeFunc.getRefBgmMode,
    record: (backgroundMusic) => ({ eq: { backgroundMusic } }),
    change: BgmModeFunc.mutate,
    event: 'SetBgmMode',
  }),

  // Equalizer
  equalizer: flag({
    reads: EQUALIZER_READS,
    has: isEqV2,
    cell: EqFunc.getRefIsEnabled,
    record: (on) => ({ eq: { on } }),
    change: EqFunc.mutateIsEnabled,
    event: null,
    isReported: speaks(RTK, AIROHA),
  }),
  'equalizer bank': row({
    reads: EQUALIZER_READS,
    has: isEqV1,
    cell: EqFunc.getRefCurrentBank,
    record: (bank) => ({ eq: { bank } }),
    values: [1, 2],
    change: EqFunc.mutateBank,
    event: null,
  }),
  'easy equalizer': row({
    reads: EQUALIZER_READS,
    has: EqUtils.supportsEqV2Easy,
    cell: EqFunc.getRefAppParameterId,
    record: (parameterId) => ({ eq: { parameterId } }),
    values: [0x0102, 0x0201],
    change: EqFunc.mutateAppParameterId,
    event: 'SetEqAppParameterId',
  }),

  // Ambience
  ambience: row({
    reads: ['getAmbienceMode', 'getAmbienceModeV2', 'getTalkThroughState'],
    has: hasAmbience,
    cell: AmbienceControlFunc.getRefAmbiemceMode,
    record: (mode) => ({ ambience: { mode } }),
    values: [0, 1],
    change: AmbienceControlFunc.mutateMode,
    event: 'SetAmbience',
    isReported: always,
  }),
  'ambience cycle': row<AmbienceModeCycle>({
    reads: ['getAmbienceModeCycle'],
    has: canSetAmbienceModeCycle,
    cell: AmbienceModeCycleFunc.getRefAmbienceModeCycle,
    record: (cycle) => ({ ambience: { cycle } }),
    values: [AmbienceModeCycle.NC_HT, AmbienceModeCycle.OFF_HT],
    change: AmbienceModeCycleFunc.mutate,
    event: null,
  }),
  personalized: flag({
    reads: ['getNcPersonalizationState'],
    has: NcPersonalizeUtils.isSupport,
    cell: NcPersonalizeFunc.getRefDidPersonalize,
    record: (personalized) => ({ ambience: { personalized } }),
  }),
  'quick hear-through type': row({
    reads: ['getQhtMode'],
    has: QuickHearThroughUtils.isSupportSetting,
    cell: QuickHearThroughFunc.getRefQuickHearThroughMode,
    record: (mode) => ({ quickHearThrough: { mode } }),
    values: [0, 1],
    change: QuickHearThroughFunc.mutateMode,
    event: null,
  }),
  'music in quick hear-through': row({
    reads: ['getQhtStreamingMode'],
    has: QuickHearThroughUtils.isSupportSetting,
    cell: QuickHearThroughFunc.getRefQuickHearThroughStreamingMode,
    record: (mode) => ({ quickHearThrough: { muted: mode === 1 } }),
    values: [0, 1],
    change: QuickHearThroughFunc.mutateStreamingLevel,
    event: null,
  }),
  'music in talk-through': row({
    reads: ['getTtStreamingLevel'],
    has: TalkThroughUtils.isSupport,
    cell: TalkThroughFunc.getRefTalkThroughStreamingLevel,
    record: (streamingLevel) => ({ talkThrough: { streamingLevel } }),
    values: [1, 2],
    change: TalkThroughFunc.mutateStreamingLevel,
    event: null,
  }),
  'talk-through type': row({
    reads: ['getTtEqIndex'],
    has: TalkThroughUtils.isSupportType,
    cell: TalkThroughFunc.getRefTalkThroughEqIndex,
    record: (type) => ({ talkThrough: { type } }),
    values: [1, 2],
    change: TalkThroughFunc.mutateEqIndex,
    event: null,
  }),

  // Voice and calls
  'voice prompts': row({
    reads: ['getVpType'],
    has: VpTypeUtils.isSupport,
    cell: VpTypeFunc.getRefVpType,
    record: (promptType) => ({ voice: { promptType } }),
    values: [0, 1],
    change: VpTypeFunc.mutate,
    event: 'SetGuideSound',
  }),
  'prompt language': row({
    reads: ['getVpLanguage'],
    has: VpLanguageUtils.isSupportVpSwitch,
    cell: VpLangeageFunc.getRefVpLanguage,
    record: (language) => ({ voice: { language } }),
    values: [0, 1],
    change: VpLangeageFunc.mutate,
    event: 'setGuideSoundLanguage',
  }),
  'prompt image': row({
    reads: ['getVpId'],
    has: supportVpUpdate,
    cell: VpIdFunc.getRefVpId,
    record: (id) => ({ firmware: { voicePrompts: Number.parseInt(id, 16) } }),
    values: ['0011', '0012'],
  }),
  'voice assistant': row<number>({
    reads: ['getVoiceAssistant'],
    // The oldest protocol's synchronisation leaves it to the home screen.
    has: (device) => VoiceAssistantUtils.isSupport(device) && speaks(GAIA_V3, RTK)(device),
    cell: VoiceAssistantFunc.getRefVoiceAssistant,
    record: (assistant) => ({ voice: { assistant } }),
    values: [0, 1],
    change: (option) =>
      VoiceAssistantFunc.mutate(option ? VoiceAssistantOption.AMA : VoiceAssistantOption.DEFAULT),
    event: 'SetVoiceAssistant',
  }),
  'assistant key': row<VoiceAssistantKeySetting>({
    reads: ['getAssistantKeySetting'],
    has: VoiceAssistantKeySettingUtils.isSupport,
    cell: VoiceAssistantKeySettingFunc.getRefVoiceAssistantKeySetting,
    record: ({ bud, key, value }) => ({
      keys: { assistant: [bud, key, ['None', 'GAA', 'AMA'].indexOf(value)] },
    }),
    values: [
      { bud: BudId.L, key: KeyTypeId.Switch, value: 'GAA' },
      { bud: BudId.R, key: KeyTypeId.Touch, value: 'AMA' },
    ],
    change: VoiceAssistantKeySettingFunc.mutate,
    event: null,
  }),
  call: flag({
    reads: ['getCallState'],
    has: CallStateUtils.canGetCallState,
    cell: CallStateFunc.getRefCallIsActive,
    record: (active) => ({ call: { active } }),
    isReported: always,
  }),
  sidetone: row({
    reads: ['getSidetoneSetting'],
    has: SidetoneUtils.isSupport,
    cell: SidetoneFunc.getRefSidetoneState,
    record: (state) => ({ call: { sidetone: { state } } }),
    values: [0, 1],
    change: (state) => SidetoneFunc.mutate(state, 0),
    event: 'setSidetone',
  }),
  'call noise cancelling': flag({
    reads: ['getCallNoiseCancelling'],
    has: CallNoiseCancellingUtils.isSupport,
    cell: CallNoiseCancellingFunc.getRefCallNoiseCancelling,
    record: (noiseCancelling) => ({ call: { noiseCancelling } }),
    change: CallNoiseCancellingFunc.mutate,
    event: 'setCallNoiseCancelling',
  }),
  'call microphone': row<number>({
    reads: ['getCallPreset'],
    has: CallMicSettingUtils.supportsFeature,
    cell: CallMicSettingFunc.getRefCallMicSetting,
    record: (microphone) => ({ call: { microphone } }),
    values: [0, 1],
    change: (mode) =>
      CallMicSettingFunc.mutate(
        mode ? CallMicSetting.NOISE_REDUCTION_MODE : CallMicSetting.NATURAL_MODE,
      ),
    event: null,
  }),

  // Keys
  'key pattern': row({
    reads: ['getKeyAssignMode'],
    has: KeyAssignPatternUtils.isSupport,
    cell: KeyAssignPatternFunc.getRefKeyAssignPattern,
    record: (pattern) => ({ keys: { pattern } }),
    values: [1, 2],
    change: KeyAssignPatternFunc.mutate,
    event: null,
  }),
  'touch sensor': row({
    reads: ['getTouchSensitivity'],
    has: TouchSensitivityUtils.isSupport,
    cell: TouchSensitivityFunc.getRefTouchSensitivity,
    record: ({ isEnabled, sensitivity }) => ({ keys: { touch: { on: isEnabled, sensitivity } } }),
    values: [
      { isEnabled: false, sensitivity: 1 },
      { isEnabled: true, sensitivity: 2 },
    ],
    change: ({ isEnabled, sensitivity }) => TouchSensitivityFunc.mutate(isEnabled, sensitivity),
    event: 'SetTouchSensor',
  }),
  'operation lock': flag({
    reads: ['getOperationLock'],
    has: OperationLockUtils.isSupport,
    cell: OperationLockFunc.getRefOperationLock,
    record: (locked) => ({ keys: { locked } }),
    change: OperationLockFunc.mutate,
    event: 'SetOperationLock',
  }),
  'tap interval': row({
    reads: ['getMultiTouchInterval'],
    has: MultiTouchIntervalUtils.isSupport,
    cell: MultiTouchIntervalFunc.getRefMultiTouchInterval,
    record: (multiTouchInterval) => ({ keys: { multiTouchInterval } }),
    values: [3, 5],
  }),
  'click interval': row({
    reads: ['getMultiClickInterval'],
    has: MultiClickIntervalUtils.isSupport,
    cell: MultiClickIntervalFunc.getRefMultiClickInterval,
    record: (multiClickMs) => ({ keys: { multiClickMs } }),
    values: [320, 600],
    change: MultiClickIntervalFunc.mutate,
    event: 'SetMultiClickInterval',
  }),

  // Wearing and power
  'ear detection': flag({
    reads: ['getEarDetectionMode'],
    has: EarDetectionUtils.isSupport,
    cell: EarDetectionFunc.getRefEarDetectionMode,
    record: (detection) => ({ wearing: { detection } }),
    change: EarDetectionFunc.mutateMode,
    event: 'SetEarDetectionMode',
    isReported: always,
  }),
  'pause when taken off': flag({
    reads: ['getAutoPlayPauseMode'],
    has: EarDetectionUtils.isSupport,
    cell: EarDetectionFunc.getRefEarDetectionAutoPlayPause,
    record: (playPause) => ({ wearing: { playPause } }),
    change: EarDetectionFunc.mutateAutoPlayPause,
    event: 'SetEarDetectAutoPlayPause',
  }),
  'off when taken off': flag({
    reads: ['getEarDetectionPowerOffTimer'],
    has: EarDetectionUtils.isSupport,
    cell: EarDetectionFunc.getRefEarDetectionPowerOff,
    record: (powerOff) => ({ wearing: { powerOff } }),
    change: EarDetectionFunc.mutatePowerOff,
    event: 'SetEarDetectAutoPowerOff',
  }),
  'joined buds': row({
    reads: ['getBudsAttachSetting'],
    has: BudsAttachSettingUtils.isSupport,
    cell: BudsAttachSettingFunc.getRefBudsAttachSetting,
    record: (attach) => ({ wearing: { attach } }),
    values: [1, 2],
    change: BudsAttachSettingFunc.mutate,
    event: 'SetClipLatch',
  }),
  'off without a source': flag({
    reads: ['getAutoPowerOffTimer'],
    has: AutoPowerOffOnDisconnectUtils.isSupport,
    cell: AutoPowerOffOnDisconnectFunc.getRefAutoPowerOffOnDisconnect,
    record: (offOnDisconnect) => ({ power: { offOnDisconnect } }),
    change: AutoPowerOffOnDisconnectFunc.mutate,
    event: 'SetAutoPowerOff',
  }),
  'off when idle': row({
    reads: ['getAutoPowerOffOnIdle'],
    has: AutoPowerOffOnIdleUtils.isSupport,
    cell: AutoPowerOffOnIdleFunc.getRefAutoPowerOffOnIdle,
    record: ({ isEnabled, timeoutMin }) => ({
      power: { offWhenIdle: isEnabled, idleMinutes: timeoutMin },
    }),
    values: [
      { isEnabled: false, timeoutMin: 5 },
      { isEnabled: true, timeoutMin: 60 },
    ],
    change: ({ isEnabled, timeoutMin = 0 }) => AutoPowerOffOnIdleFunc.mutate(isEnabled, timeoutMin),
    event: 'SetAutoPowerOffOnIdle',
  }),

  // Sources
  multipoint: flag({
    reads: ['getMultipointState'],
    has: MultipointUtils.isSupportState,
    cell: MultipointFunc.getRefIsMultipointEnabled,
    record: (multipoint) => ({ multipoint }),
    change: MultipointFunc.mutateIsEnabled,
    event: 'SetMultipointState',
  }),
  broadcast: flag({
    reads: ['getLeaBroadcastState'],
    has: LeAudioUtils.isSupportLea,
    cell: LeAudioBroadcastFunc.getRefIsActive,
    record: (broadcast) => ({ leAudio: { broadcast } }),
    isReported: always,
  }),
};

/** The rows of the connected device. */
export function offeredRows(): [name: string, row: SettingRow][] {
  const device = getConnectedDevice();
  return Object.entries(settingRows).filter(([, { has }]) => device && has(device));
}

/** True when the record has all that the patch names. */
export const holds = (record: DeviceRecord, patch: Patch<DeviceRecord>): boolean =>
  JSON.stringify(merge(copy(record), patch)) === JSON.stringify(record);
