import { byte2Uint16 } from '../../Utils/Converters';
import { deviceName, gfpsModelId } from '../deviceFields';
import { FeatureId, type FeatureTable, feature } from '../featureCommands';
import { args, int16, list, nothing, type Reading, uint8, uint16 } from '../fields';
import { budsTimerSlot, budsTimerStateConv, flag, slotWithTimer } from './budsTimerFields';
import { NkBasicCommandIds as id, NkBasicNotificationIds as notified } from './ids';

const GFPS_TIMEOUT_MS = 15000;

/** The secondary bud's version comes in decimal digits: 18 stands for 0x18. */
const decimalDigitsVersion: Reading<number> = {
  read: (bytes) => byte2Uint16(...bytes.take(2).map((byte) => Number.parseInt(`${byte}`, 16))),
};

/** dBm, always negative: the one byte lacks the bits of the sign above it. */
const signalStrength: Reading<number> = { read: (bytes) => bytes.next() - 256 };

const { command, notification } = feature(FeatureId.NK_BASIC);

export const getPrimaryFirmwareVersion = command(id.GET_PRIMARY_FIRMWARE_VERSION, nothing, uint16);

export const basicCommands = {
  getSecondaryFirmwareVersion: command(
    id.GET_SECONDARY_FIRMWARE_VERSION,
    nothing,
    decimalDigitsVersion,
  ),
  getDeviceName: command(id.GET_DEVICE_NAME, nothing, deviceName()),
  getProductId: command(id.GET_PRODUCT_ID, nothing, int16),
  getColorId: command(id.GET_COLOR_ID, nothing, uint8),
  getGfpsModelId: command(id.GET_GFPS_MODEL_ID, nothing, gfpsModelId(), GFPS_TIMEOUT_MS),
  getSecondaryRssi: command(id.GET_SECONDARY_RSSI, nothing, signalStrength),

  getBgmMode: command(id.GET_BGM_MODE, nothing, uint8),
  setBgmMode: command(id.SET_BGM_MODE, uint8, nothing),
  getVpLanguage: command(id.GET_VP_LANGUAGE, nothing, uint16),
  setVpLanguage: command(id.SET_VP_LANGUAGE, uint16, nothing),

  getAutoPowerOffOnIdle: command(id.GET_AUTO_POWER_OFF_SETTING, nothing, list(uint8, uint8)),
  setAutoPowerOffOnIdle: command(id.SET_AUTO_POWER_OFF_SETTING, args(uint8, uint8), nothing),
  getBudsAttachSetting: command(id.GET_BUDS_ATTACH_SETTING, nothing, uint8),
  setBudsAttachSetting: command(id.SET_BUDS_ATTAÇH_SETTING, uint8, nothing),
  getBudsTimerParameters: {
    ...command(id.GET_BUDS_TIMER_PARAMETERS, uint8, budsTimerSlot),
    repeatsRequest: true,
  },
  setBudsTimerParameters: command(id.SET_BUDS_TIMER_PARAMETERS, slotWithTimer, nothing),
  setBudsTimerState: command(id.SET_BUDS_TIMER_STATE, args(uint8, budsTimerStateConv), nothing),
  playBudsTimerSound: command(id.PLAY_BUDS_TIMER_SOUND, args(flag, uint8), nothing),

  getLeaMode: command(id.GET_LEA_MODE, nothing, uint8),
  setLeaMode: command(id.SET_LEA_MODE, uint8, nothing),
  factoryReset: command(id.FACTORY_RESET, nothing, nothing),

  setOnBudsTimerStateChanged: notification(notified.BUDS_TIMER_STATE, uint8, budsTimerStateConv),
} satisfies FeatureTable;
