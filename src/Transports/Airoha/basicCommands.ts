import { byte2Uint16 } from '../../Utils/Converters';
import {
  avRemoteControl,
  batteryInfo,
  batteryLevels,
  clickInterval,
  deviceName,
  fixed,
  gfpsModelId,
  keyFunctions,
  lowLatencyMode,
  mediaText,
} from '../deviceFields';
import { FeatureId, feature } from '../featureCommands';
import {
  args,
  int8,
  int16,
  list,
  nothing,
  optional,
  type Reading,
  record,
  uint8,
  uint16,
} from '../fields';
import { budsTimerSlot, budsTimerState, flag, slotWithTimer } from './budsTimerFields';
import { NkBasicCommandIds as id, NkBasicNotificationIds as notified } from './ids';

/** These reads wait for the other bud, or for the phone that plays. */
const SLOW_READ_MS = 15000;

/** The secondary bud's version comes in decimal digits: 18 stands for 0x18. */
const decimalDigitsVersion: Reading<number> = {
  read: (bytes) => byte2Uint16(...bytes.take(2).map((byte) => Number.parseInt(`${byte}`, 16))),
};

/** dBm: always negative, and sent without the sign. */
const signalStrength: Reading<number> = { read: (bytes) => bytes.next() - 256 };

const { command, notification } = feature(FeatureId.NK_BASIC);

export const getPrimaryFirmwareVersion = command(id.GET_PRIMARY_FIRMWARE_VERSION, nothing, uint16);

export const basicCommands = {
  getSecondaryFirmwareVersion: command(
    id.GET_SECONDARY_FIRMWARE_VERSION,
    nothing,
    decimalDigitsVersion,
  ),
  getBuildNumber: command(id.GET_BUILD_NUMBER, nothing, list(uint8, uint8)),
  getDeviceName: command(id.GET_DEVICE_NAME, nothing, deviceName()),
  setDeviceName: command(id.SET_DEVICE_NAME, deviceName(), nothing),
  getProductId: command(id.GET_PRODUCT_ID, nothing, int16),
  getColorId: command(id.GET_COLOR_ID, nothing, uint8),
  getLrInfo: command(id.GET_LR_INFO, nothing, uint8),
  getGfpsModelId: command(id.GET_GFPS_MODEL_ID, nothing, gfpsModelId(), SLOW_READ_MS),
  getBatteryInfo: command(id.GET_BATTERY_INFO, nothing, batteryInfo),
  getSecondaryRssi: command(id.GET_SECONDARY_RSSI, nothing, signalStrength),

  getStreamingCodec: command(id.GET_STREAMING_CODEC, nothing, uint8),
  getCodecModeV2: command(id.GET_CODEC_MODE_V2, nothing, uint8),
  setCodecModeV2: command(id.SET_CODEC_MODE_V2, uint8, nothing),
  getLowLatencyMode: command(id.GET_LOW_LATENCY_MODE, nothing, lowLatencyMode),
  setLowLatencyMode: command(id.SET_LOW_LATENCY_MODE, lowLatencyMode, nothing),
  getVolumeStep: command(id.GET_VOLUME_STEP, nothing, uint8),
  setVolumeStep: command(id.SET_VOLUME_STEP, uint8, nothing),
  getVolumeLevel: command(id.GET_VOLUME_LEVEL, nothing, uint8),
  setVolumeLevel: command(id.SET_VOLUME_LEVEL, uint8, nothing),
  getVolumeBalance: command(id.GET_VOLUME_BALANCE, nothing, int8),
  setVolumeBalance: command(id.SET_VOLUME_BALANCE, int8, nothing),
  getBgmMode: command(id.GET_BGM_MODE, nothing, uint8),
  setBgmMode: command(id.SET_BGM_MODE, uint8, nothing),
  getVpLanguage: command(id.GET_VP_LANGUAGE, nothing, uint16),
  setVpLanguage: command(id.SET_VP_LANGUAGE, uint16, nothing),

  avRemoteControlPlay: command(id.AV_REMOTE_CONTROL, fixed(avRemoteControl.play), nothing),
  avRemoteControlPause: command(id.AV_REMOTE_CONTROL, fixed(avRemoteControl.pause), nothing),
  avRemoteControlForward: command(id.AV_REMOTE_CONTROL, fixed(avRemoteControl.forward), nothing),
  avRemoteControlBackward: command(id.AV_REMOTE_CONTROL, fixed(avRemoteControl.backward), nothing),
  getPlayingMediaTitle: command(id.GET_PLAYING_MEDIA_TITLE, nothing, mediaText, SLOW_READ_MS),
  getPlayingMediaAlbum: command(id.GET_PLAYING_MEDIA_ALBUM, nothing, mediaText, SLOW_READ_MS),
  getPlayingMediaArtist: command(id.GET_PLAYING_MEDIA_ARTIST, nothing, mediaText, SLOW_READ_MS),
  getPlayingMediaState: command(id.GET_PLAYING_MEDIA_STATE, nothing, uint8, SLOW_READ_MS),

  getKeyAssignSettings: command(id.GET_KEY_ASSIGN_SETTINGS, args(uint8, uint8), keyFunctions),
  setKeyAssignSettings: command(id.SET_KEY_ASSIGN_SETTINGS, keyFunctions, nothing),
  getMultiClickInterval: command(id.GET_MULTI_CLICK_INTERVAL, nothing, clickInterval),
  setMultiClickInterval: command(id.SET_MULTI_CLICK_INTERVAL, clickInterval, nothing),

  getAutoPowerOffOnIdle: command(id.GET_AUTO_POWER_OFF_SETTING, nothing, list(uint8, uint8)),
  setAutoPowerOffOnIdle: command(id.SET_AUTO_POWER_OFF_SETTING, args(uint8, uint8), nothing),
  getBudsAttachSetting: command(id.GET_BUDS_ATTACH_SETTING, nothing, uint8),
  setBudsAttachSetting: command(id.SET_BUDS_ATTAÇH_SETTING, uint8, nothing),
  getBudsTimerParameters: command(id.GET_BUDS_TIMER_PARAMETERS, uint8, budsTimerSlot),
  setBudsTimerParameters: command(id.SET_BUDS_TIMER_PARAMETERS, slotWithTimer, nothing),
  setBudsTimerState: command(id.SET_BUDS_TIMER_STATE, args(uint8, budsTimerState), nothing),
  playBudsTimerSound: command(id.PLAY_BUDS_TIMER_SOUND, args(flag, uint8), nothing),

  getLeaMode: command(id.GET_LEA_MODE, nothing, uint8),
  setLeaMode: command(id.SET_LEA_MODE, uint8, nothing),
  deviceReset: command(id.DEVICE_RESET, nothing, nothing),
  factoryReset: command(id.FACTORY_RESET, nothing, nothing),

  setOnBatteryInfoChanged: notification(notified.BATTERY_INFO, record(batteryLevels)),
  setOnStreamingCodecChanged: notification(notified.STREAMINC_CODEC, uint8),
  setOnVolumeLevelChanged: notification(notified.VOLUME_LEVEL, uint8),
  setOnLowLatencyModeChanged: notification(notified.LOW_LATENCY, uint8, optional(uint8, 0)),
  setOnEarDetectionModeChanged: notification(notified.EAR_DETECTION_MODE, uint8),
  setOnPlayingMediaChanged: notification(
    notified.CHANGES_IN_PLAYING_MEDIA,
    optional(uint8),
    optional(uint8),
  ),
  setOnBudsTimerStateChanged: notification(notified.BUDS_TIMER_STATE, uint8, budsTimerState),
};
