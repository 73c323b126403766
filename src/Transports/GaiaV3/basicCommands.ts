import { type BudId, isBudId, isKeyTypeId, type KeyTypeId } from '../../Models/KeyTypes';
import { VoiceAssistantOption } from '../../Models/SoundTypes';
import { byte2Uint16 } from '../../Utils/Converters';
import { deviceName, gfpsModelId } from '../deviceFields';
import { FeatureId, type FeatureTable, feature } from '../featureCommands';
import { args, type Field, list, nothing, optional, type Reading, uint8 } from '../fields';
import { NkBasicCommandIds as id } from './ids';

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

const { command } = feature(FeatureId.NK_BASIC);

export const getPrimaryFirmwareVersion = command(
  id.GET_PRIMARY_FIRMWARE_VERSION,
  nothing,
  versionText,
);

export const basicCommands = {
  getSecondaryFirmwareVersion: command(id.GET_SECONDARY_FIRMWARE_VERSION, nothing, versionText),
  getDeviceName: command(id.GET_DEVICE_NAME, nothing, deviceName(16)),
  getGfpsModelId: command(id.GET_GFPS_MODEL_ID, nothing, gfpsModelId(3)),
  getVpId: command(id.GET_VP_ID, nothing, vpId),

  getCodecMode: command(id.GET_CODEC_MODE, nothing, uint8),
  setCodecMode: command(id.SET_CODEC_MODE, uint8, nothing),
  getVpType: command(id.GET_AUDIO_PROMPT_CONTROL, nothing, uint8),
  setVpType: command(id.SET_AUDIO_PROMPT_CONTROL, uint8, nothing),

  getKeyAssignMode: command(id.GET_KEY_ASSIGN_MODE, nothing, uint8),
  setKeyAssignMode: command(id.SET_KEY_ASSIGN_MODE, uint8, nothing),
  getFunctionKeySetting: command(
    id.GET_FUNCTION_KEY_SETTING,
    args(uint8, uint8),
    list(uint8, uint8, uint8),
  ),
  setFunctionKeySetting: command(id.SET_FUNCTION_KEY_SETTING, args(uint8, uint8, uint8), nothing),
  getTouchSensitivity: command(id.GET_TOUCH_SENSITIVITY, nothing, list(uint8, optional(uint8))),
  setTouchSensitivity: command(id.SET_TOUCH_SENSITIVITY, args(uint8, uint8), nothing),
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
} satisfies FeatureTable;
