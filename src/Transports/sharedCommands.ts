/** The commands that the chip families have in common, though each under its own numbers. */
import type * as Airoha from './Airoha/ids';
import {
  address,
  avRemoteControl,
  batteryInfo,
  batteryLevels,
  clickInterval,
  deviceName,
  fixed,
  keyFunctions,
  lowLatencyMode,
  mediaText,
  onlyAddress,
  pairedDeviceInfo,
  profileChange,
  sidetone,
} from './deviceFields';
import { FeatureId, type FeatureTable, feature } from './featureCommands';
import { args, counted, int8, list, nothing, optional, record, uint8 } from './fields';
import type * as GaiaV3 from './GaiaV3/ids';

type SharedIds = {
  readonly [Table in keyof typeof GaiaV3 & keyof typeof Airoha]: Record<
    keyof (typeof GaiaV3)[Table] & keyof (typeof Airoha)[Table],
    number
  >;
};

/** Media texts come from the phone that plays, by way of the device. */
const MEDIA_TIMEOUT_MS = 15000;

function basicCommandsOf({ NkBasicCommandIds: id, NkBasicNotificationIds: notified }: SharedIds) {
  const { command, notification } = feature(FeatureId.NK_BASIC);
  return {
    getBuildNumber: command(id.GET_BUILD_NUMBER, nothing, list(uint8, uint8)),
    setDeviceName: command(id.SET_DEVICE_NAME, deviceName(), nothing),
    getLrInfo: command(id.GET_LR_INFO, nothing, uint8),
    getBatteryInfo: command(id.GET_BATTERY_INFO, nothing, batteryInfo),
    deviceReset: command(id.DEVICE_RESET, nothing, nothing),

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

    avRemoteControlPlay: command(id.AV_REMOTE_CONTROL, fixed(avRemoteControl.play), nothing),
    avRemoteControlPause: command(id.AV_REMOTE_CONTROL, fixed(avRemoteControl.pause), nothing),
    avRemoteControlForward: command(id.AV_REMOTE_CONTROL, fixed(avRemoteControl.forward), nothing),
    avRemoteControlBackward: command(
      id.AV_REMOTE_CONTROL,
      fixed(avRemoteControl.backward),
      nothing,
    ),
    getPlayingMediaTitle: command(id.GET_PLAYING_MEDIA_TITLE, nothing, mediaText, MEDIA_TIMEOUT_MS),
    getPlayingMediaAlbum: command(id.GET_PLAYING_MEDIA_ALBUM, nothing, mediaText, MEDIA_TIMEOUT_MS),
    getPlayingMediaArtist: command(
      id.GET_PLAYING_MEDIA_ARTIST,
      nothing,
      mediaText,
      MEDIA_TIMEOUT_MS,
    ),
    getPlayingMediaState: command(id.GET_PLAYING_MEDIA_STATE, nothing, uint8, MEDIA_TIMEOUT_MS),

    getKeyAssignSettings: command(id.GET_KEY_ASSIGN_SETTINGS, args(uint8, uint8), keyFunctions),
    setKeyAssignSettings: command(id.SET_KEY_ASSIGN_SETTINGS, keyFunctions, nothing),
    getMultiClickInterval: command(id.GET_MULTI_CLICK_INTERVAL, nothing, clickInterval),
    setMultiClickInterval: command(id.SET_MULTI_CLICK_INTERVAL, clickInterval, nothing),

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
  } satisfies FeatureTable;
}

function connectionCommandsOf({
  NkConnectionCommandIds: id,
  NkConnectionNotificationIds: notified,
}: SharedIds) {
  const { command, notification } = feature(FeatureId.NK_CONNECTION);
  return {
    getSecondaryState: command(id.GET_SECONDARY_STATE, nothing, uint8),
    getPairedDeviceList: command(id.GET_PAIRED_DEVICE_LIST, nothing, counted(address)),
    getPairedDeviceInfo: command(id.GET_PAIRED_DEVICE_INFO, address, pairedDeviceInfo),
    connectToPairedDevice: command(id.CONNECT_TO_PAIRED_DEVICE, address, nothing),
    disconnectPairedDevice: command(id.DISCONNECT_PAIRED_DEVICE, address, nothing),
    changeProfileOfConnectedDevice: command(
      id.CHANGE_PROFILE_OF_CONNECTED_DEVICE,
      profileChange,
      nothing,
    ),
    removePairedDevice: command(id.REMOVE_PAIRED_DEVICE, address, nothing),
    enterPairingModeForMultipoint: command(id.ENTER_PAIRING_MODE_FOR_MULTIPOINT, nothing, nothing),
    cancelPairingModeForMultipoint: command(
      id.CANCEL_PAIRING_MODE_FOR_MULTIPOINT,
      nothing,
      nothing,
    ),
    getAppBdAddress: command(id.GET_APP_BD_ADDRESS, nothing, onlyAddress),
    getNumberOfAppConnections: command(id.GET_NUMBER_OF_APP_CONNECTIONS, nothing, uint8),

    setOnSecondaryStateChanged: notification(notified.SECONDARY_STATE, uint8),
    setOnActiveDeviceChanged: notification(notified.ACTIVE_DEVICE, onlyAddress),
    setOnPairedDeviceRemoved: notification(notified.REMOVED_PAIRED_DEVICE, onlyAddress),
    setOnHandOver: notification(notified.HAND_OVER),
  } satisfies FeatureTable;
}

function callCommandsOf({ NkCallCommandIds: id, NkCallNotificationIds: notified }: SharedIds) {
  const { command, notification } = feature(FeatureId.NK_CALL);
  return {
    getCallState: command(id.GET_CALL_STATE, nothing, uint8),
    getSidetoneSetting: command(id.GET_SIDETONE_SETTING, nothing, sidetone),
    setSidetoneSetting: command(id.SET_SIDETONE_SETTING, sidetone, nothing),

    setOnCallStateChanged: notification(notified.CALL_STATE, uint8),
  } satisfies FeatureTable;
}

export const sharedCommandsOf = (ids: SharedIds) => ({
  ...basicCommandsOf(ids),
  ...connectionCommandsOf(ids),
  ...callCommandsOf(ids),
});
