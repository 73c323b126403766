import type { OperationTable } from '../CommandTransport';
import { nothing, type Reading, uint8, uint16, type Writing } from '../fields';
import { Command, Gaiav2CommandIds as Id } from './Command';
import { sendCommandAsync } from './commandTasks';
import { echo, Reply } from './Reply';

/** An operation over a command of GAIA itself: id, what goes out, what comes back after the status. */
export const standard =
  <Arguments extends unknown[], Result>(
    id: number,
    request: Writing<Arguments>,
    result: Reading<Result>,
    timeoutMs?: number,
  ) =>
  async (...values: Arguments): Promise<Result> => {
    const reply = await sendCommandAsync(new Command(id, request.write(...values)), timeoutMs);
    return result.read(new Reply(reply.payload.slice(1), `gaia command parse error: ${reply}`));
  };

/** A media key, by its operation id in the remote control profile. */
const press = (key: number) => standard(Id.AV_REMOTE_CONTROL, { write: () => [key] }, nothing);

const version: Reading<number> = {
  read: (bytes) => {
    bytes.take(6);
    return uint16.read(bytes);
  },
};

export const standardCommands = {
  getApplicationVersion: (timeoutMs?: number) =>
    standard(Id.GET_APPLICATION_VERSION, nothing, version, timeoutMs)(),
  /** Millivolts. */
  getCurrentBatteryLevel: standard(Id.GET_CURRENT_BATTERY_LEVEL, nothing, uint16),

  avRemoteControlPlay: press(0x44),
  avRemoteControlPause: press(0x46),
  avRemoteControlForward: press(0x4b),
  avRemoteControlBackward: press(0x4c),

  getVpType: standard(Id.GET_AUDIO_PROMPT_CONTROL, nothing, uint8),
  setVpType: standard(Id.SET_AUDIO_PROMPT_CONTROL, uint8, nothing),
  getVpLanguage: standard(Id.GET_AUDIO_PROMPT_LANGUAGE, nothing, uint8),
  setVpLanguage: standard(Id.SET_AUDIO_PROMPT_LANGUAGE, uint8, nothing),

  deviceReset: standard(Id.DEVICE_RESET, nothing, nothing),
  enterBluetoothPairingMode: standard(Id.ENTER_BLUETOOTH_PAIRING_MODE, nothing, nothing),
  setDataEndPointMode: standard(Id.SET_DATA_END_POINT_MODE, uint8, nothing),
  getBootMode: standard(Id.GET_BOOT_MODE, nothing, uint8),
  /** Gives the whole reply, status included: the keys have layouts of their own. */
  retrievePsKey: async (key: number) =>
    (await sendCommandAsync(new Command(Id.RETRIEVE_PS_KEY, uint16.write(key)))).payload,

  getEqState: standard(Id.GET_USER_EQ_CONTROL, nothing, uint8),
  setEqState: standard(Id.SET_USER_EQ_CONTROL, uint8, echo()),
  getEqBank: standard(Id.GET_EQ_CONTROL, nothing, uint8),
  setEqBank: standard(Id.SET_EQ_CONTROL, uint8, nothing),
} satisfies OperationTable;
