import { type BudId, isBudId, isKeyTypeId, type KeyTypeId } from '../../Models/KeyTypes';
import { VoiceAssistantOption } from '../../Models/SoundTypes';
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
  type Field,
  int8,
  list,
  nothing,
  optional,
  type Reading,
  record,
  uint8,
} from '../fields';
import { NkBasicCommandIds as id, NkBasicNotificationIds as notified } from './ids';

/** Media texts come from the phone that plays, by way of the device. */
const MEDIA_TIMEOUT_MS = 15000;

/** Four hexadecimal digits, sent as characters: "0104" is 0x0104. */
const versionText: Reading<number> = {
  read: (bytes) => {
    const digits = /^[\da-f]+/i.exec(String.fromCharCode(...bytes.take(4)));
    if (!digits) throw bytes.malformed();
    return Number.parseInt(digits[0], 16);
  },
};

/** A device that sends one byte means the high one. */
const vpId: Reading<number> = {
  read: (bytes) => byte2Uint16(...bytes.rest(1)),
};

/** These devices number the assistants the other way round. */
const voiceAssistant: Field<number> = {
  read: (bytes) => {
    const option = bytes.next();
    if (option === 1) return VoiceAssistantOption.GAA;
    return option === 2 ? VoiceAssistantOption.AMA : option;
  },
  write: (option) => {
    if (option === VoiceAssistantOption.GAA) return [1];
    return [option === VoiceAssistantOption.AMA ? 2 : 0];
  },
};

const assistantKey: Reading<[BudId, KeyTypeId, number]> = {
  read: (bytes) => {
    const [bud, key, value] = bytes.take(3) as [number, number, number];
    if (!isBudId(bud) || !isKeyTypeId(key)) throw bytes.malformed();
    return [bud, key, value];
  },
};

const { command, notification } = feature(FeatureId.NK_BASIC);

export const getPrimaryFirmwareVersion = command(
  id.GET_PRIMARY_FIRMWARE_VERSION,
  nothing,
  versionText,
);

export const basicCommands = {
  getSecondaryFirmwareVersion: command(id.GET_SECONDARY_FIRMWARE_VERSION, nothing, versionText),
  getBuildNumber: command(id.GET_BUILD_NUMBER, nothing, list(uint8, uint8)),
  getDeviceName: command(id.GET_DEVICE_NAME, nothing, deviceName(16)),
  setDeviceName: command(id.SET_DEVICE_NAME, deviceName(), nothing),
  getGfpsModelId: command(id.GET_GFPS_MODEL_ID, nothing, gfpsModelId(3)),
  getLrInfo: command(id.GET_LR_INFO, nothing, uint8),
  getVpId: command(id.GET_VP_ID, nothing, vpId),
  getBatteryInfo: command(id.GET_BATTERY_INFO, nothing, batteryInfo),

  getStreamingCodec: command(id.GET_STREAMING_CODEC, nothing, uint8),
  getCodecMode: command(id.GET_CODEC_MODE, nothing, uint8),
  setCodecMode: command(id.SET_CODEC_MODE, uint8, nothing),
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
  getVpType: command(id.GET_AUDIO_PROMPT_CONTROL, nothing, uint8),
  setVpType: command(id.SET_AUDIO_PROMPT_CONTROL, uint8, nothing),

  avRemoteControlPlay: command(id.AV_REMOTE_CONTROL, fixed(avRemoteControl.play), nothing),
  avRemoteControlPause: command(id.AV_REMOTE_CONTROL, fixed(avRemoteControl.pause), nothing),
  avRemoteControlForward: command(id.AV_REMOTE_CONTROL, fixed(avRemoteControl.forward), nothing),
  avRemoteControlBackward: command(id.AV_REMOTE_CONTROL, fixed(avRemoteControl.backward), nothing),
  getPlayingMediaTitle: command(id.GET_PLAYING_MEDIA_TITLE, nothing, mediaText, MEDIA_TIMEOUT_MS),
  getPlayingMediaAlbum: command(id.GET_PLAYING_MEDIA_ALBUM, nothing, mediaText, MEDIA_TIMEOUT_MS),
  getPlayingMediaArtist: command(id.GET_PLAYING_MEDIA_ARTIST, nothing, mediaText, MEDIA_TIMEOUT_MS),
  getPlayingMediaState: command(id.GET_PLAYING_MEDIA_STATE, nothing, uint8, MEDIA_TIMEOUT_MS),

  getKeyAssignMode: command(id.GET_KEY_ASSIGN_MODE, nothing, uint8),
  setKeyAssignMode: command(id.SET_KEY_ASSIGN_MODE, uint8, nothing),
  getKeyAssignSettings: command(id.GET_KEY_ASSIGN_SETTINGS, args(uint8, uint8), keyFunctions),
  setKeyAssignSettings: command(id.SET_KEY_ASSIGN_SETTINGS, keyFunctions, nothing),
  getFunctionKeySetting: command(
    id.GET_FUNCTION_KEY_SETTING,
    args(uint8, uint8),
    list(uint8, uint8, uint8),
  ),
  setFunctionKeySetting: command(id.SET_FUNCTION_KEY_SETTING, args(uint8, uint8, uint8), nothing),
  getTouchSensitivity: command(id.GET_TOUCH_SENSITIVITY, nothing, list(uint8, optional(uint8))),
  setTouchSensitivity: command(id.SET_TOUCH_SENSITIVITY, args(uint8, uint8), nothing),
  getMultiClickInterval: command(id.GET_MULTI_CLICK_INTERVAL, nothing, clickInterval),
  setMultiClickInterval: command(id.SET_MULTI_CLICK_INTERVAL, clickInterval, nothing),
  getAssistantKeySetting: command(id.GET_ASSISTANT_SETTINGS, nothing, assistantKey),
  setAssistantKeySetting: command(id.SET_ASSISTANT_SETTINGS, args(uint8, uint8, uint8), nothing),

  getEarDetectionMode: command(id.GET_EAR_DETECTION_MODE, nothing, uint8),
  setEarDetectionMode: command(id.SET_EAR_DETECTION_MODE, uint8, nothing),
  getAutoPlayPauseMode: command(id.GET_AUTO_PLAY_PAUSE_MODE, nothing, uint8),
  setAutoPlayPauseMode: command(id.SET_AUTO_PLAY_PAUSE_MODE, uint8, nothing),
  getEarDetectionPowerOffTimer: command(id.GET_EAR_DETECTION_POWER_OFF_TIMER, nothing, uint8),
  setEarDetectionPowerOffTimer: command(id.SET_EAR_DETECTION_POWER_OFF_TIMER, uint8, nothing),
  getVoiceAssistant: command(id.GET_VOICE_ASSISTANT, nothing, voiceAssistant),
  setVoiceAssistant: command(id.SET_VOICE_ASSISTANT, voiceAssistant, nothing),
  enterBluetoothPairingMode: command(id.ENTER_PAIRING_MODE, nothing, nothing),
  deviceReset: command(id.DEVICE_RESET, nothing, nothing),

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
};
