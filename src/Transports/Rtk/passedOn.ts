import type { OperationTable } from '../CommandTransport';
import { equalizer, main, named } from './nativeCall';

/** Operations that one native method answers as it is. A row: native method, name in a time-out. */
export const passedOn = {
  getNumberOfAppConnections: main('getNumberOfAppConnections'),
  getDeviceName: main('getDeviceName'),
  getGfpsModelId: main('getGfpsModelId'),
  getAppBdAddress: named('getAppBdAddress'),
  getVpId: main('getVpId', 'getVpId', 2000),
  getBrEdrConnectionState: named('getBrEdrConnectionState'),
  getProductSettings: named('getProductSettings'),

  getCodecMode: main('getCodecMode'),
  setCodecMode: named('setCodecMode'),
  getStreamingCodec: named('getStreamingCodec'),
  getLowLatencyMode: named('getLowLatencyMode'),

  getVolumeStep: main('getVolumeStep'),
  setVolumeStep: main('setVolumeStep'),
  getVolumeLevel: main('getVolumeLevel'),
  setVolumeLevel: main('setVolumeLevel'),
  getVolumeBalance: main('getVolumeBalance'),
  setVolumeBalance: main('setVolumeBalance'),

  getEqState: equalizer('getEqState'),
  setEqState: equalizer('setEqState'),
  getEqBank: equalizer('getEqBank'),
  setEqBank: equalizer('setEqBank'),
  saveEqParameter: main('saveEqParameter'),
  setEqNickName: main('setEqNickname'),
  getEqAppParameterId: named('getEqAppParameterId'),
  setEqAppParameterId: named('setEqAppParameterId'),

  setAmbienceModeCycle: named('setAmbienceModeCycle'),
  getTalkThroughState: named('getTalkThroughState'),
  setTalkThroughState: named('setTalkThroughState'),
  getTtStreamingLevel: named('getTtStreamingLevel'),
  setTtStreamingLevel: named('setTtStreamingLevel'),
  getTtEqIndex: named('getTtEqIndex'),
  setTtEqIndex: named('setTtEqIndex'),

  getVpType: main('getAudioPromptControl'),
  setVpType: main('setAudioPromptControl'),
  getVoiceAssistant: main('getVoiceAssistant'),
  setVoiceAssistant: main('setVoiceAssistant'),

  getCallState: main('getScoLinkState', 'getCallState'),
  getCallPreset: main('getDspConfigImage', 'getCallPreset'),
  setCallPreset: main('setDspConfigImage', 'setCallPreset'),
  getSidetoneSetting: named('getSidetoneSetting'),
  setSidetoneSetting: named('setSidetoneSetting'),

  getKeyAssignSettings: named('getKeyAssignSettings'),
  setKeyAssignSettings: named('setKeyAssignSettings'),
  getOperationLock: named('getOperationLock'),
  setOperationLock: named('setOperationLock'),
  getMultiTouchInterval: named('getMultiTouchInterval'),
  startTouchTestMode: named('startTouchTestMode'),
  cancelTouchTestMode: named('cancelTouchTestMode'),
  getTouchSensorRegisterValue: named('getTouchSensorRegisterValue'),
  setTouchSensorRegisterValue: named('setTouchSensorRegisterValue'),

  getAutoPowerOffOnIdle: main('getAutoPowerOffSetting', 'getAutoPowerOffOnIdle'),
  setAutoPowerOffOnIdle: main('setAutoPowerOffSetting', 'setAutoPowerOffOnIdle'),

  getMultipointState: named('getMultipointState'),
  setMultipointState: named('setMultipointState'),
  getPairedDeviceList: named('getPairedDeviceList'),
  enterPairingModeForMultipoint: named('enterPairingModeForMultipoint'),
  cancelPairingModeForMultipoint: named('cancelPairingModeForMultipoint'),

  setBudsTimerState: named('setBudsTimerState'),

  getPlayingMediaState: named('getPlayingMediaState'),
  getPlayingMediaTitle: named('getPlayingMediaTitle'),
  getPlayingMediaAlbum: named('getPlayingMediaAlbum'),
  getPlayingMediaArtist: named('getPlayingMediaArtist'),

  deviceReset: main('deviceReset'),
  factoryReset: named('factoryReset'),
  enterBluetoothPairingMode: main('enterBluetoothPairingMode'),

  setGfpsModelId: named('setGfpsModelId'),
  getGfpsPublicKey: named('getGfpsPublicKey'),
  setGfpsPublicKey: named('setGfpsPublicKey'),
  getGfpsPrivateKey: named('getGfpsPrivateKey'),
  setGfpsPrivateKey: named('setGfpsPrivateKey'),
} satisfies OperationTable;
