import {
  byte2Hex,
  byteArray2Hex,
  isPrintableAscii,
  stringToAsciiCodes,
  stringToUtf16Codes,
  utf16ByteArrayToString,
} from '../../Utils/Converters';
import type { AmbienceModeInfo, BatteryInfo, OperationTable } from '../CommandTransport';
import { address, mediaText, pairedDeviceInfo, profileChange } from '../deviceFields';
import {
  counted,
  int8,
  list,
  nothing,
  optional,
  type Reading,
  record,
  uint8,
  uint16,
  type Writing,
} from '../fields';
import { Command, Gaiav2CommandIds } from './Command';
import { sendCommandAsync } from './commandTasks';
import { NkCommandIds as Id } from './NkCommandIds';
import { echo, Reply } from './Reply';

/** A reply starts with a status, the id of its request and a result. */
function checkParseError(payload: number[], expectedId: number): void {
  const [status, id, result] = payload;
  const hex = byteArray2Hex(payload);
  if (id === undefined || result === undefined || status !== 0) {
    throw new Error(`nk command parse error: ${hex}`);
  }
  if (id !== expectedId) {
    const ids = `expected id = ${byte2Hex(expectedId)} received id = ${byte2Hex(id)}`;
    throw new Error(`nk command parse error: ${ids}`);
  }
  if (result !== 0) {
    throw new Error(`nk command error response: ${byte2Hex(result)}, payload: ${hex}`);
  }
}

/** An operation over a command of the maker: id, what goes out, what comes back after the result. */
const vendor =
  <Arguments extends unknown[], Result>(
    id: number,
    request: Writing<Arguments>,
    result: Reading<Result>,
  ) =>
  async (...values: Arguments): Promise<Result> => {
    const frame = [0, id, ...request.write(...values)];
    const { payload } = await sendCommandAsync(new Command(Gaiav2CommandIds.NK_COMMAND, frame));
    checkParseError(payload, id);
    const failure = `nk command parse error: ${byteArray2Hex(payload)}`;
    return result.read(new Reply(payload.slice(3), failure));
  };

const ambienceMode = record<AmbienceModeInfo>({
  mode: uint8,
  currentLevel: uint8,
  ncLevel: optional(uint8, 0),
  htLevel: optional(uint8, 0),
});

/** A device in one piece may leave out the second earbud. */
const batteryInfo = record<BatteryInfo>({
  level: uint8,
  lowBattState: uint8,
  slaveLevel: optional(uint8),
  slaveLowBattState: optional(uint8),
});

const gfpsModelId: Reading<string> = {
  read: (bytes) =>
    bytes
      .take(3)
      .map((byte) => byte2Hex(byte, false))
      .join(''),
};

const nickname: Reading<string> & Writing<[bank: number, name: string]> = {
  read: (bytes) => {
    bytes.take(1);
    const length = bytes.next();
    if (bytes.left < length) {
      throw new Error(`nk command GetEqNickName invalid length ${length}`);
    }
    return utf16ByteArrayToString(bytes.take(length));
  },
  write: (bank, name) => {
    const codes = stringToUtf16Codes(name);
    return [bank, codes.length, ...codes];
  },
};

// The name travels in three parts, the end filled up with zeros.
const NAME_LENGTH = 30;
const PART_LENGTH = 10;

const deviceName: Reading<string> = {
  read: (bytes) => {
    const name = bytes.rest(25).slice(0, NAME_LENGTH);
    return String.fromCharCode(...name.filter(isPrintableAscii));
  },
};

const namePart: Writing<[part: number[]]> = { write: (part) => part };
const setDeviceNameParts = [Id.SET_DEVICE_NAME_1, Id.SET_DEVICE_NAME_2, Id.SET_DEVICE_NAME_3].map(
  (id) => vendor(id, namePart, echo(PART_LENGTH)),
);

async function setDeviceName(name: string): Promise<void> {
  const codes = stringToAsciiCodes(name);
  if (codes.length > NAME_LENGTH) throw new Error(`The name is longer than ${NAME_LENGTH}`);
  const padded = [...codes, ...Array<number>(NAME_LENGTH - codes.length).fill(0)];
  for (const [i, setPart] of setDeviceNameParts.entries()) {
    await setPart(padded.slice(i * PART_LENGTH, (i + 1) * PART_LENGTH));
  }
}

export const vendorCommands = {
  getDeviceName: vendor(Id.GET_DEVICE_NAME, nothing, deviceName),
  setDeviceName,
  getBuildNumber: vendor(Id.GET_BUILD_NUMBER, nothing, list<[number, number]>(uint8, uint8)),
  getGfpsModelId: vendor(Id.GET_GFPS_MODEL_ID, nothing, gfpsModelId),
  getAppBdAddress: vendor(Id.GET_APP_BD_ADDRESS, nothing, address),
  getSecondaryState: vendor(Id.GET_SLAVE_STATE, nothing, uint8),
  getSecondaryFirmwareVersion: vendor(Id.GET_SLAVE_FIRMWARE_VERSION, nothing, uint16),
  getTwsPlusMode: vendor(Id.GET_TWSPLUS_MODE, nothing, uint8),
  getBatteryInfo: vendor(Id.GET_BATTERY_INFO, nothing, batteryInfo),
  setBootMode: vendor(Id.SET_BOOT_MODE, uint8, echo()),

  getCodecMode: vendor(Id.GET_CODEC_MODE, nothing, uint8),
  setCodecMode: vendor(Id.SET_CODEC_MODE, uint8, echo()),
  getStreamingCodec: vendor(Id.GET_STREAMING_CODEC, nothing, uint8),
  getVolumeStep: vendor(Id.GET_VOLUME_STEP, nothing, uint8),
  setVolumeStep: vendor(Id.SET_VOLUME_STEP, uint8, echo()),
  getVolumeLevel: vendor(Id.GET_VOLUME_LEVEL, nothing, uint8),
  setVolumeLevel: vendor(Id.SET_VOLUME_LEVEL, uint8, echo()),
  getVolumeBalance: vendor(Id.GET_VOLUME_BALANCE, nothing, int8),
  setVolumeBalance: vendor(Id.SET_VOLUME_BALANCE, int8, echo()),
  saveEqParameter: vendor(Id.SAVE_EQ_PARAMETER, uint8, nothing),
  getEqNickName: vendor(Id.GET_EQ_NICKNAME, uint8, nickname),
  setEqNickName: vendor(Id.SET_EQ_NICKNAME, nickname, nothing),

  getAmbienceMode: vendor(Id.GET_AMBIENCE_MODE, nothing, ambienceMode),
  setAmbiecneMode: vendor(
    Id.SET_AMBIENCE_MODE,
    { write: (mode: number, currentLevel: number = 0) => [mode, currentLevel] },
    echo(2),
  ),
  getVoiceAssistant: vendor(Id.GET_VOICE_ASSISTANT, nothing, uint8),
  setVoiceAssistant: vendor(Id.SET_VOICE_ASSISTANT, uint8, echo()),
  getCallState: vendor(Id.GET_CALL_STATE, nothing, uint8),
  getCallNoiseCancelling: vendor(Id.GET_CALL_NOISE_CANCELLING, nothing, uint8),
  setCallNoiseCancelling: vendor(Id.SET_CALL_NOISE_CANCELLING, uint8, echo()),

  getKeyAssignMode: vendor(Id.GET_KEY_ASSIGN_MODE, nothing, uint8),
  setKeyAssignMode: vendor(Id.SET_KEY_ASSIGN_MODE, uint8, echo()),
  getAutoPowerOffTimer: vendor(Id.GET_AUTO_POWER_OFF_TIMER, nothing, uint8),
  /** Gives back what the device has set. */
  setAutoPowerOffTimer: vendor(Id.SET_AUTO_POWER_OFF_TIMER, uint8, uint8),
  getAutoPlayPauseMode: vendor(Id.GET_AUTO_PLAY_PAUSE_MODE, nothing, uint8),
  setAutoPlayPauseMode: vendor(Id.SET_AUTO_PLAY_PAUSE_MODE, uint8, echo()),
  getEarDetectionMode: vendor(Id.GET_EAR_DETECTION_MODE, nothing, uint8),
  setEarDetectionMode: vendor(Id.SET_EAR_DETECTION_MODE, uint8, echo()),
  getEarDetectionPowerOffTimer: vendor(Id.GET_EAR_DETECTION_POWER_OFF_TIMER, nothing, uint8),
  setEarDetectionPowerOffTimer: vendor(Id.SET_EAR_DETECTION_POWER_OFF_TIMER, uint8, echo()),

  getPairedDeviceList: vendor(Id.GET_PAIRED_DEVICE_LIST, nothing, counted(address)),
  getPairedDeviceInfo: vendor(Id.GET_PAIRED_DEVICE_INFO, address, pairedDeviceInfo),
  connectToPairedDevice: vendor(Id.CONNECT_TO_PAIRED_DEVICE, address, nothing),
  disconnectPairedDevice: vendor(Id.DISCONNECT_PAIRED_DEVICE, address, nothing),
  changeProfileOfConnectedDevice: vendor(
    Id.CHANGE_PROFILE_OF_CONNECTED_DEVICE,
    profileChange,
    nothing,
  ),
  removePairedDevice: vendor(Id.REMOVE_PAIRED_DEVICE, address, nothing),
  enterPairingModeForMultipoint: vendor(Id.ENTER_PAIRING_MODE_FOR_MULTIPOINT, nothing, nothing),
  cancelPairingModeForMultipoint: vendor(Id.CANCEL_PAIRING_MODE_FOR_MULTIPOINT, nothing, nothing),

  getPlayingMediaState: vendor(Id.GET_PLAYING_MEDIA_STATE, nothing, uint8),
  getPlayingMediaTitle: vendor(Id.GET_PLAYING_MEDIA_TITLE, nothing, mediaText),
  getPlayingMediaAlbum: vendor(Id.GET_PLAYING_MEDIA_ALBUM, nothing, mediaText),
  getPlayingMediaArtist: vendor(Id.GET_PLAYING_MEDIA_ARTIST, nothing, mediaText),
} satisfies OperationTable;
