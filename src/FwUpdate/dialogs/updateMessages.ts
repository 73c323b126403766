/** The texts of the update dialogs; each is put together when it is read, in the language of that moment. */
import { messages } from '../../Localization/messages';
import { NK_RESERVED } from '../../Utils/Constants';
import { removePeriod } from '../../Utils/Converters';
import { onFirstUse } from '../../Utils/onFirstUse';

export const lines = (...texts: string[]) => texts.join('\n');
export const bullet = (text: string) => `•${text}`;
const numbered = (...texts: string[]) => lines(...texts.map((text, i) => `${i + 1}. ${text}`));

/** What the buds of LUN1 are called during its update. */
const PAIRINGS = ['DEVICE_NAME', NK_RESERVED, 'L_NKP-LUN1'];
const removePairings = (names: string[]) =>
  lines(
    bullet(messages.ME_FW_38),
    '',
    ...names.map((name) => ` ${name}`),
    '',
    bullet(messages.ME_062),
  );

export const texts = onFirstUse({
  MESSAGE_FW_UPDATE: () => messages.ME_024,
  MESSAGE_DOWNLOAD_CFM: () => messages.ME_026,
  MESSAGE_UPDATE_CFM: () => messages.ME_025,
  MESSAGE_UPDATE_NOTES: () => messages.FW_UPDATE_CAUTION,

  MESSAGE_YES: () => messages.BU_13,
  MESSAGE_NO: () => messages.BU_14,
  MESSAGE_CANCEL: () => messages.BU_25,
  MESSAGE_NEXT: () => messages.BU_22,
  MESSAGE_FAQ: () => messages.FU_UT_03,
  MESSAGE_START: () => messages.BU_09,
  MESSAGE_AGREE: () => messages.BU_02,
  MESSAGE_REBOOT: () => messages.BU_20,
  MESSAGE_CLOSE: () => messages.BU_23,
  MESSAGE_BT_SETTING: () => messages.BU_01,

  MESSAGE_PREPARING: () => messages.ME_FW_07,
  MESSAGE_UPDATING: () => messages.ME_027,
  MESSAGE_UPDATING_1: () => messages.ME_261,
  MESSAGE_REBOOTING: () => messages.ME_077,
  MESSAGE_BT_WARN: () => lines(messages.ME_063, bullet(messages.ME_075), bullet(messages.ME_076)),
  MESSAGE_UPDATE_COMPLETE: () => removePeriod(messages.ME_028),

  MESSAGE_UPDATE_FAILED: () => removePeriod(messages.ME_FW_05),
  MESSAGE_FAILED_NOTE_TW: () => messages.ME_068,
  MESSAGE_FAILED_NOTE_TW2: () => numbered(messages.ME_FW_16, messages.ME_FW_43, messages.ME_FW_44),
  MESSAGE_FAILED_NOTE_NOT_REBOOTABLE: () => messages.ME_FW_09,
  MESSAGE_FAILED_NOTE_REBOOTABLE: () => lines(messages.ME_070, messages.ME_071),
  MESSAGE_CANCELED: () => removePeriod(messages.ME_FW_12),
  MESSAGE_INVALID_BOOT_MODE: () => messages.ME_FW_13,
  MESSAGE_LOW_BATTERY: () => lines(messages.ME_078, messages.ME_079),

  // Buds that are updated one by one
  MESSAGE_L_FWUPDATE_LUN1_PAGE1_1: () => lines(messages.ME_FW_14, messages.ME_FW_15),
  MESSAGE_L_FWUPDATE_LUN1_PAGE1_2: () => bullet(messages.ME_FW_16),
  MESSAGE_L_FWUPDATE_LUN1_PAGE2: () => bullet(messages.ME_FW_17),
  MESSAGE_L_FWUPDATE_LUN1_PAGE3: () => bullet(messages.ME_FW_18),
  MESSAGE_L_FWUPDATE_LUN1_LATEST: () => messages.ME_FW_22,
  MESSAGE_R_FWUPDATE_LUN1: () => lines(messages.ME_FW_23, messages.ME_FW_24),
  MESSAGE_L_FWUPDATE_DAR1_PAGE2: () => bullet(messages.ME_FW_32),
  MESSAGE_L_FWUPDATE_QEN2_PAGE2: () => lines(bullet(messages.ME_FW_36), messages.ME_FW_45),
  MESSAGE_NOTE_DAR1_LCH_PAIRING: () => messages.ME_FW_33,
  MESSAGE_A2DP_CONNECT: () => messages.ME_016_03,
  MESSAGE_A2DP_CONNECT_2: () => messages.ME_016_04,
  MESSAGE_A2DP_CONNECT_DONE: () => messages.ME_019,
  MESSAGE_CONNECTING: () => messages.ME_FW_20,
  MESSAGE_CONNECTING_NOTE: () => messages.ME_FW_21,
  MESSAGE_CONNECTION_FAIL: () => removePeriod(messages.ME_FW_28),
  MESSAGE_NOTE_LCH_CONNECT_ERROR: () => messages.ME_FW_29,
  MESSAGE_CONNECTION_FAIL_R_GUIDE: () => lines(messages.ME_068, messages.ME_FW_30),
  MESSAGE_DEVICE_RESET: () => messages.ME_FW_37,
  MESSAGE_RESET_SETTING: () => removePairings(PAIRINGS),
  MESSAGE_RESET_SETTING_IOS12: () =>
    removePairings([...PAIRINGS, ...PAIRINGS.map((name) => `BLE_${name}`)]),
  MESSAGE_LUN1_COMPLETE_NOTE_01: () => messages.ME_FW_39,
  MESSAGE_LUN1_COMPLETE_NOTE_02: () => messages.ME_FW_40,
  MESSAGE_LUN1_COMPLETE_NOTE_03: () => numbered(messages.ME_FW_37, messages.ME_060),
});
