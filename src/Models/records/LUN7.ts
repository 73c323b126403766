/*
 * Describes the NKP-LUN7 as one constant record whose contents vary along two lines, colour id and
 * firmware version. The helpers at the top turn a colour id into home contents and timer sound
 * labels, and both ask isFranchise, which takes its answer from the theme table in colorIdDeps.
 * The record passes these helpers on as functions, so they run when a caller supplies a colour id.
 * Texts from messages are also read inside functions, at the time of the call and not at load.
 */
import { messages } from '../../Localization/messages';
import { isIOS } from '../../Native/facts';
import type { DeviceModelInfo } from '../DeviceModelInfo';
import { DeviceFunctionType, defaultHomeFunctionList } from '../HomeFunctions';
import { KeyTypeId, keyAssignScreenType } from '../KeyTypes';
import { modelSwitches } from '../modelSwitches';
import { DeviceModelType, ProtocolType } from '../ProductIds';
import { GEQ_PRESET } from '../presets/Lun7';
import { ServiceType } from '../ServiceType';
import { CodecModeType } from '../SoundTypes';

/** The colours 3 to 6 belong to the franchise edition. */
const colorIdDeps = {
  theme: { 3: 'galaxionQ1', 4: 'galaxionQ2', 5: 'galaxionQ3', 6: 'galaxionQ4' },
  fwUpdateFileSuffix: { 3: '_MORGRIM', 4: '_PIKKO', 5: '_RANGER', 6: '_BOLT' },
  soundscapeModelName: {
    3: 'NKP-LUN7_Q1',
    4: 'NKP-LUN7_Q2',
    5: 'NKP-LUN7_Q3',
    6: 'NKP-LUN7_Q4',
  },
  urlModelName: { 3: 'NKP-LUN7_GX', 4: 'NKP-LUN7_GX', 5: 'NKP-LUN7_GX', 6: 'NKP-LUN7_GX' },
  partsModelName: { 3: 'NKP_LUN7Q1', 4: 'NKP_LUN7Q2', 5: 'NKP_LUN7Q3', 6: 'NKP_LUN7Q4' },
};

/**
 * Tests the keys of the theme table, so that table decides which ids count: 3 to 6 give true, 0 to
 * 2 give false. An id added to theme also needs entries in the sibling tables, or lookups there
 * yield undefined.
 */
const isFranchise = (colorId: number) => colorId in colorIdDeps.theme;

/**
 * The standard branch spreads defaultHomeFunctionList into a new array, so a caller that reorders
 * the result does not disturb the shared list. The other branch builds its own array per call, in
 * the order written.
 */
const homeContents = (colorId: number): DeviceFunctionType[] =>
  isFranchise(colorId)
    ? [
        DeviceFunctionType.Soundscape,
        DeviceFunctionType.AmbienceControl,
        DeviceFunctionType.Equalizer,
        DeviceFunctionType.LowLatencyMode,
        DeviceFunctionType.PrivateTimer,
        DeviceFunctionType.MediaInfo,
      ]
    : [...defaultHomeFunctionList];

/**
 * The number of labels differs by colour: colour 3 gets two fixed strings, colour 0 gets three
 * built from messages.SOUNDLABEL. The built ones begin with a space, which matters to code that
 * compares or trims them.
 */
const timerSoundLabels = (colorId: number) =>
  isFranchise(colorId)
    ? ['GX Sound 1', 'GX Sound 2']
    : [1, 2, 3].map((number) => ` ${messages.SOUNDLABEL} ${number}`);

/** The last two entries are never listed; they give the choice between all and partial notices. */
const vpSwitchLanguage = () => [
  { id: 0x0100, name: messages.ENGLISH },
  { id: 0x0101, name: messages.JAPANESE },
  { id: 0, name: `${messages.ENGLISH}PartialNotification` },
  { id: 1, name: `${messages.JAPANESE}PartialNotification` },
];

/**
 * colorIds has its own order, with 5 ahead of 4, so index and id are not interchangeable: index 4
 * holds id 5 and index 5 holds id 4. The tables in colorIdDeps have no entries for ids 0 to 2, so
 * a lookup for those gives undefined and needs a fallback.
 */
export const LUN7_MODEL_INFO: DeviceModelInfo = {
  productId: DeviceModelType.NKP_LUN7,
  modelName: 'NKP-LUN7',
  protocolType: ProtocolType.AIROHA,

  isTw: true,
  twMirroring: true,
  needSlaveForSetting: [
    ServiceType.BudsAttach,
    ServiceType.ChangeName,
    ServiceType.CallNoiseCancelling,
    ServiceType.Equalizer,
    ServiceType.KeyAssign,
    ServiceType.VpSwitch,
    ServiceType.VolumeBalance,
    ServiceType.LeAudio,
  ],

  multipoint: true,
  rejectSecondaApp: true,

  lowBatteryPercent: 25,

  hasBuildNumber: () => true,
  needCustomizeTab: true,
  deviceHomeContents: homeContents,
  hasWebFaq: true,

  supportColorOptions: false,
  supportColorId: true,
  colorIds: [0, 1, 2, 3, 5, 4, 6],
  colorIdDeps,

  ownScreens: {
    keyAssign: 'Lun7KeyAssign',
    controlGuide: null,
    unlockGuide: null,
    // Kept as a function so the steps and notes are picked from messages at each call. The off
    // part has steps but no notes, so a reader must allow for notes being absent.
    leaPairing: () => ({
      on: {
        steps: [messages.ME_060, messages.ME_274_1, messages.ME_274_2],
        notes: [messages.ME_274_3, messages.ME_274_4],
      },
      off: { steps: [messages.ME_275_1, messages.ME_275_2] },
    }),
  },

  supportFeatures: {
    gattOverEdrIos: () => true,

    getBatteryInfo: true,
    secondaryState: true,
    getDeviceName: true,
    deviceNameSetting: () => true,
    deviceNameNoNeedSuffix: true,
    brEdrNameMaxLength: 16,
    leLocalNameMaxLength: 18,

    codecSetting: () => modelSwitches.limitedFeatures,
    codecSettingV2: () => true,
    codecTypes: () => [CodecModeType.AUTO, CodecModeType.AAC, CodecModeType.SBC],
    streamingCodecSetting: true,
    lowLatencyMode: true,

    ambienceModeSetting: true,
    ambienceModeV2: true,
    ambienceModeCycle: () => true,
    ambienceModeChangeTime: 1000,
    hearThrough: true,
    // The bound is strict: 0x0020 gives 0 and 0x0021 gives 2. Zero is a real answer here, so do
    // not treat it as a missing value.
    hearThroughLevelSteps: (firmware) => (firmware > 0x0020 ? 2 : 0),
    noiseCanceling: () => true,
    talkThrough: true,
    talkThroughType: false,

    eq: true,
    eqVersion: 'V2',
    eqV2Bank: 101,
    eqV2Presets: { geq: GEQ_PRESET, peq: [] },
    eqV2Peq: false,

    volumeLevel: true,
    volumeStep: true,
    volumeBalance: true,
    volumeBalanceBlockTime: 100,

    callState: true,
    callNoiseCancelling: true,
    vpSwitch: () => true,
    vpSwitchLanguage,

    keyAssignPattern: false,
    keyAssignImages: [
      ['keyAssign_LUN6_L', 'keyAssign_LUN6_L_dark'],
      ['keyAssign_LUN6_R', 'keyAssign_LUN6_R_dark'],
    ],
    keyFullAssign: () => true,
    keyTypes: [KeyTypeId.Switch],
    keyAssignType: () => keyAssignScreenType.V4,
    multiClickInterval: () => true,
    multiClickIntervalFastTime: 400,
    multiClickIntervalSlowTime: 600,

    multipointManagement: () => true,
    multipointPairingTimeout: 300000,
    multipointPairedDeviceMaxNum: 10,
    multipointBondedDeviceMaxNum: 7,
    multipointBlockTime: 2000,
    // Inclusive, so 0x1004 is the first version to give true, whereas hearThroughLevelSteps
    // excludes its own bound.
    leAudio: (firmware) => firmware >= 0x1004,

    autoPowerOffOnIdle: true,
    autoPowerOffOnIdleTimeoutList: [5, 15, 30, 60],
    budsAttachSetting: true,
    reboot: true,
    factoryReset: true,
    factoryResetWaitingTime: 5000,

    mediaInfo: true,
    Soundscape: true,
    budsTimer: () => true,
    budsTimerCorrectedValueMsec: 700,
    budsTimerSoundLabels: timerSoundLabels,
    misplaceNotification: true,
    misplaceThreshold: {
      primary: { low: isIOS ? -77 : -74, high: -58 },
      secondary: { low: -80, high: -65 },
    },

    fwUpdate: true,
    minFwUpdatableVersion: 0,
    fwUpdateMaxTimeAndroid: '15',
    fwUpdateMaxTimeIos: '15',
  },
};
