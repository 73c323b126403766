import { ProtocolType } from '../../src/Models/ProductIds';
import type {
  RtkDfuModule,
  RtkEqModule,
  RtkModule,
  RtkModuleEvents,
} from '../../src/Native/modules/RtkModule';
import type { SimulatedPhone } from '../phone/SimulatedPhone';
import {
  acceptSource,
  awaitPhone,
  factoryReset,
  reboot,
  remoteControl,
  removeSource,
  setMultipoint,
  setProfiles,
} from './actions';
import { bandsOf, bankOf, withBands, withBank } from './banks';
import { addressText, hexBytes, hexText, s8, timerIdBytes, timerIdText, u16 } from './bytes';
import { CommandLink } from './CommandLink';
import { selectCodec, selectLowLatency } from './codecs';
import type { Device } from './Device';
import { type DeviceRecord, type Patch, PHONE, type TimerRecord } from './DeviceRecord';
import { oncePerPhone } from './oncePerPhone';
import { withKeys } from './payloads';
import { RefusedRequest } from './RefusedRequest';
import { activeAddress, reconnectedSources, removedSources, sourceOf } from './sources';
import { remainingSeconds, setTimer, setTimerState } from './timers';
import { rtkOta } from './update/rtkUpdate';
import { selectVolumeSteps } from './volume';

type Events = keyof RtkModuleEvents & string;

const TIMER_STATES = ['running', 'off', 'ringing'] as const;
const timerCode = ({ state }: TimerRecord) => TIMER_STATES.indexOf(state);

/** Each hexadecimal digit of the version as a number of its own. */
const versionDigits = ({ firmware }: DeviceRecord) =>
  u16(firmware.primary).flatMap((byte) => [byte >> 4, byte & 0x0f]);

const UNKNOWN = 255;
const secondaryBattery = ({ buds, battery }: DeviceRecord) =>
  buds.secondary ? battery.secondary : UNKNOWN;
const batteries = (state: DeviceRecord) => ({
  primaryBattery: state.battery.primary,
  secondaryBattery: secondaryBattery(state),
});

const NOISE_CANCELLING = 2;
const PASS_THROUGH = 3;
/** This model reaches its noise cancelling through a scenario of the pass-through mode. */
const CANCELS_BY_SCENARIO = 'NKP-LUN3+';

function listening({ model, ambience: { mode } }: DeviceRecord) {
  if (mode === 1) return { listeningMode: PASS_THROUGH, scenarioIndex: 0 };
  if (mode !== 2) return { listeningMode: 0, scenarioIndex: 0 };
  return model === CANCELS_BY_SCENARIO
    ? { listeningMode: PASS_THROUGH, scenarioIndex: 3 }
    : { listeningMode: NOISE_CANCELLING, scenarioIndex: 0 };
}

function ambienceMode({ model }: DeviceRecord, listeningMode: number, scenarioIndex: number) {
  if (listeningMode === NOISE_CANCELLING) return 2;
  if (listeningMode !== PASS_THROUGH) return 0;
  if (scenarioIndex === 0) return 1;
  return model === CANCELS_BY_SCENARIO && scenarioIndex === 3 ? 2 : 0;
}

/** Most settings at once, at fixed places. */
function productSettings({ state, faults }: Device): number[] {
  const { buds, battery, codec, volume, talkThrough, keys, call, power } = state;
  const isLeft = buds.primary === 'L';
  const levels = [battery.primary, secondaryBattery(state)];
  const [right = 0, left = 0] = isLeft ? levels.reverse() : levels;
  return [
    faults.appConnections ?? 1,
    Number(isLeft),
    right,
    left,
    Number(buds.secondary),
    codec.streaming,
    codec.mode,
    ...u16(state.firmware.voicePrompts),
    volume.steps,
    volume.level,
    s8(volume.balance),
    Number(state.lowLatency),
    ...hexBytes(state.fastPair.modelId),
    Number(talkThrough.on),
    talkThrough.streamingLevel,
    talkThrough.type,
    0,
    Number(keys.touch.on),
    keys.touch.sensitivity - 1,
    call.sidetone.state,
    call.sidetone.gain,
    Number(keys.locked),
    keys.multiTouchInterval,
    Number(call.active),
    Number(state.multipoint),
    Number(power.offWhenIdle),
    power.idleMinutes,
  ];
}

/** The equalizer's chip wants its widths scaled by the gain. */
const scaleOf = (gain = 0) => 10 ** (Math.abs(gain) / 40);

const MEASUREMENT_MS = 500;

const rtkFront = oncePerPhone((phone) => {
  const emit = <E extends Events>(event: E, payload: RtkModuleEvents[E]) =>
    phone.emit('RtkModule', event, payload);

  const link = new CommandLink(phone, ProtocolType.RTK, {
    dropped: () => emit('rtkDeviceDisconnected', undefined),
    changed: (before, after, report) => {
      const tell = <E extends Events>(event: E, payload: RtkModuleEvents[E]) =>
        report(() => emit(event, payload));
      const follow = <E extends Events>(
        event: E,
        payload: (state: DeviceRecord) => RtkModuleEvents[E],
      ) => {
        if (JSON.stringify(payload(before)) !== JSON.stringify(payload(after))) {
          tell(event, payload(after));
        }
      };

      follow('rtkDidChangeBatteryInfo', batteries);
      follow('rtkDidChangeSecondaryState', ({ buds }) => ({ state: Number(buds.secondary) }));
      follow('rtkDidChangeBudsSide', ({ buds }) => ({ primary: Number(buds.primary === 'L') }));
      follow('rtkDidChangeVolumeLevel', ({ volume }) => ({ level: volume.level }));
      follow('rtkDidChangeStreamingCodec', ({ codec }) => ({ codec: codec.streaming }));
      follow('rtkDidChangeListeningMode', listening);
      follow('rtkDidChangeTalkThroughState', ({ talkThrough }) => ({
        state: Number(talkThrough.on),
      }));
      follow('rtkDidChangeLowLatencyMode', ({ lowLatency }) => ({ state: Number(lowLatency) }));
      follow('rtkDidChangeEqState', ({ eq }) => ({ state: Number(eq.on) }));
      follow('rtkDidChangeScoLinkState', ({ call }) => ({ state: Number(call.active) }));
      if (after.call.active && !before.call.active) tell('rtkScoLinkEstablished', undefined);

      const { media } = after;
      const trackChange = Number(media.title !== before.media.title);
      if (trackChange || media.playing !== before.media.playing) {
        tell('rtkDidChangePlayingSong', { trackChange, playStatus: Number(media.playing) });
      }
      for (const { address, connected } of reconnectedSources(before.sources, after.sources)) {
        const state = Number(connected > 0);
        tell('rtkDidChangeStateOfConnection', { address, state, profile: connected });
      }
      for (const { address } of removedSources(before.sources, after.sources)) {
        tell('rtkDidRemovePairedDevice', { address });
      }
      const active = activeAddress(after);
      if (active && active !== activeAddress(before)) {
        tell('rtkDidChangeActiveDevice', { address: active });
      }
      after.timers.forEach((timer, index) => {
        if (timer.state === before.timers[index]?.state) return;
        tell('rtkDidChangeBudsTimerState', { index, state: timerCode(timer) });
      });
    },
  });

  const get = <T>(name: string, value: (state: DeviceRecord) => T) =>
    link.call(name, ({ state }) => value(state));
  const set = (name: string, patch: (state: DeviceRecord) => Patch<DeviceRecord>) =>
    link.call(name, (device) => device.write(patch(device.state)));

  /** The values end with the link, while the device's record still says that it measures. */
  let isStreaming = false;
  const measureTouch = () => {
    isStreaming = true;
    phone.later(() => {
      isStreaming = false;
      if (!link.device?.state.keys.touchMeasurement) return;
      emit('rtkDidUpdateTouchMeasurementValue', { value: Math.floor(phone.random() * 4096) });
      measureTouch();
    }, MEASUREMENT_MS);
  };

  const module: RtkModule = {
    init: (done) => phone.later(done, 1),
    connect: (id, done) => link.connect(id, done),
    disconnect: () => link.disconnect(),
    dispose: () => link.disconnect(),
    isConnected: (id) => link.isConnected(id),

    getNumberOfAppConnections: () =>
      link.call('getNumberOfAppConnections', ({ faults }) => faults.appConnections ?? 1),
    getFwVersionV1: () => get('getFwVersionV1', versionDigits),
    getFwVersionV2: () => get('getFwVersionV2', versionDigits),
    getProductId: () => get('getProductId', ({ productId }) => productId),
    getProductSettings: () => link.call('getProductSettings', productSettings),
    getVpId: () => get('getVpId', ({ firmware }) => firmware.voicePrompts),
    getDeviceName: () => get('getDeviceName', ({ name }) => name),
    setBrEdrName: (name) => set('setBrEdrName', () => ({ name })),
    setLeName: (leName) => set('setLeName', () => ({ leName })),
    getAppBdAddress: () => get('getAppBdAddress', () => PHONE.address),
    getGfpsModelId: () => get('getGfpsModelId', ({ fastPair }) => fastPair.modelId),
    setGfpsModelId: (id) => set('setGfpsModelId', () => ({ fastPair: { modelId: hexText(id) } })),
    getGfpsPublicKey: () => get('getGfpsPublicKey', ({ fastPair }) => [...fastPair.publicKey]),
    setGfpsPublicKey: (publicKey) => set('setGfpsPublicKey', () => ({ fastPair: { publicKey } })),
    getGfpsPrivateKey: () => get('getGfpsPrivateKey', ({ fastPair }) => [...fastPair.privateKey]),
    setGfpsPrivateKey: (privateKey) =>
      set('setGfpsPrivateKey', () => ({ fastPair: { privateKey } })),

    getBatteryStatus: () => get('getBatteryStatus', batteries),
    getBudBatteryInfo: () => get('getBudBatteryInfo', batteries),
    getSecondaryState: () =>
      get('getSecondaryState', ({ buds }) => ({ secondaryState: Number(buds.secondary) })),
    getLrInfo: () =>
      get('getLrInfo', ({ buds }) => ({ primaryChannel: Number(buds.primary === 'L') })),
    getBrEdrConnectionState: () =>
      link.call('getBrEdrConnectionState', ({ code }) => Number(phone.isLinked(code))),
    getPrimaryRssi: () => get('getPrimaryRssi', ({ signal }) => signal.primary),
    getSecondaryRssi: () => get('getSecondaryRssi', ({ signal }) => -signal.secondary),

    getAudioPromptControl: () => get('getAudioPromptControl', ({ voice }) => voice.promptType),
    setAudioPromptControl: (promptType) =>
      set('setAudioPromptControl', () => ({ voice: { promptType } })),
    getCodecMode: () => get('getCodecMode', ({ codec }) => codec.mode),
    setCodecMode: (mode) => link.call('setCodecMode', (device) => selectCodec(device, mode)),
    getStreamingCodec: () => get('getStreamingCodec', ({ codec }) => codec.streaming),
    getVoiceAssistant: () => get('getVoiceAssistant', ({ voice }) => voice.assistant),
    setVoiceAssistant: (assistant) => set('setVoiceAssistant', () => ({ voice: { assistant } })),
    getVolumeStep: () => get('getVolumeStep', ({ volume }) => volume.steps),
    setVolumeStep: (steps) =>
      link.call('setVolumeStep', (device) => selectVolumeSteps(device, steps)),
    getVolumeLevel: () => get('getVolumeLevel', ({ volume }) => volume.level),
    setVolumeLevel: (level) => set('setVolumeLevel', () => ({ volume: { level } })),
    getVolumeBalance: () => get('getVolumeBalance', ({ volume }) => volume.balance),
    setVolumeBalance: (balance) => set('setVolumeBalance', () => ({ volume: { balance } })),
    getLowLatencyMode: () => get('getLowLatencyMode', ({ lowLatency }) => Number(lowLatency)),
    setLowLatencyMode: (mode) =>
      link.call('setLowLatencyMode', (device) => selectLowLatency(device, mode)),
    getSidetoneSetting: () =>
      get('getSidetoneSetting', ({ call: { sidetone } }) => [sidetone.state, sidetone.gain]),
    setSidetoneSetting: (state, gain) =>
      set('setSidetoneSetting', () => ({ call: { sidetone: { state, gain } } })),
    getScoLinkState: () => get('getScoLinkState', ({ call }) => Number(call.active)),
    getDspConfigImage: () => get('getDspConfigImage', ({ call }) => call.microphone),
    setDspConfigImage: (microphone) => set('setDspConfigImage', () => ({ call: { microphone } })),

    getListeningMode: () => get('getListeningMode', listening),
    setListeningMode: (mode, scenario) =>
      set('setListeningMode', (state) => ({
        ambience: { mode: ambienceMode(state, mode, scenario) },
      })),
    getAptVolume: () => get('getAptVolume', ({ ambience }) => ambience.level - 1),
    setAptVolume: (level) => set('setAptVolume', () => ({ ambience: { level: level + 1 } })),
    getAmbienceModeCycle: () => get('getAmbienceModeCycle', ({ ambience }) => ambience.cycle),
    setAmbienceModeCycle: (cycle) => set('setAmbienceModeCycle', () => ({ ambience: { cycle } })),
    getTalkThroughState: () =>
      get('getTalkThroughState', ({ talkThrough }) => Number(talkThrough.on)),
    setTalkThroughState: (on) =>
      link.call('setTalkThroughState', (device) =>
        device.change({ talkThrough: { on: on !== 0 } }),
      ),
    getTtStreamingLevel: () =>
      get('getTtStreamingLevel', ({ talkThrough }) => talkThrough.streamingLevel),
    setTtStreamingLevel: (streamingLevel) =>
      set('setTtStreamingLevel', () => ({ talkThrough: { streamingLevel } })),
    getTtEqIndex: () => get('getTtEqIndex', ({ talkThrough }) => talkThrough.type),
    setTtEqIndex: (type) => set('setTtEqIndex', () => ({ talkThrough: { type } })),

    getOperationLock: () => get('getOperationLock', ({ keys }) => Number(keys.locked)),
    setOperationLock: (lock) => set('setOperationLock', () => ({ keys: { locked: lock !== 0 } })),
    getMultiTouchInterval: () =>
      get('getMultiTouchInterval', ({ keys }) => keys.multiTouchInterval),
    setMultiTouchInterval: (multiTouchInterval) =>
      set('setMultiTouchInterval', () => ({ keys: { multiTouchInterval } })),
    getTouchSensitivity: () =>
      get('getTouchSensitivity', ({ keys: { touch } }) => [
        Number(touch.on),
        touch.sensitivity - 1,
      ]),
    setTouchSensitivity: (on, level) =>
      set('setTouchSensitivity', () => ({
        keys: { touch: { on: on !== 0, sensitivity: level + 1 } },
      })),
    getTouchSensorRegisterValue: (register) =>
      get('getTouchSensorRegisterValue', ({ keys }) => keys.touchRegisters[register] ?? 0),
    setTouchSensorRegisterValue: (register, value) =>
      set('setTouchSensorRegisterValue', () => ({
        keys: { touchRegisters: { [register]: value } },
      })),
    startTouchTestMode: () => set('startTouchTestMode', () => ({ keys: { touchTest: true } })),
    cancelTouchTestMode: () => set('cancelTouchTestMode', () => ({ keys: { touchTest: false } })),
    startToMeasureTouchSensorValue: () => {
      link.device?.write({ keys: { touchMeasurement: true } });
      if (!isStreaming) measureTouch();
    },
    stopToMeasureTouchSensorValue: () => link.device?.write({ keys: { touchMeasurement: false } }),
    getKeyAssignSettings: (bud, keyType) =>
      get('getKeyAssignSettings', ({ keys }) =>
        (keys.assigned[`${bud}/${keyType}`] ?? []).map((entry) => ({ ...entry })),
      ),
    setKeyAssignSettings: (bud, keyType, entries) =>
      set('setKeyAssignSettings', (state) => withKeys(state, bud, keyType, entries)),
    getAutoPowerOffSetting: () =>
      get('getAutoPowerOffSetting', ({ power }) => [Number(power.offWhenIdle), power.idleMinutes]),
    setAutoPowerOffSetting: (on, idleMinutes) =>
      set('setAutoPowerOffSetting', () => ({ power: { offWhenIdle: on !== 0, idleMinutes } })),

    getMultipointState: () => get('getMultipointState', ({ multipoint }) => Number(multipoint)),
    setMultipointState: (on) =>
      link.call('setMultipointState', (device) => setMultipoint(device, on !== 0)),
    getPairedDeviceList: () =>
      get('getPairedDeviceList', ({ sources }) => sources.map(({ address }) => address)),
    getPairedDeviceInfo: (address) =>
      get('getPairedDeviceInfo', ({ sources }) => {
        const { name, connected, active, profiles } = sourceOf(sources, addressText(address));
        return {
          bdAddress: addressText(address),
          name,
          connectionState: connected,
          activeState: Number(active),
          supportedProfile: profiles,
        };
      }),
    connectToPairedDevice: (address) =>
      link.call('connectToPairedDevice', (device) =>
        setProfiles(device, addressText(address), 3, true),
      ),
    disconnectToPairedDevice: (address) =>
      link.call('disconnectToPairedDevice', (device) =>
        setProfiles(device, addressText(address), 3, false),
      ),
    removePairedDevice: (address) =>
      link.call('removePairedDevice', (device) => removeSource(device, addressText(address))),
    changeProfileOfConnectedDevice: (address, profile, connect) =>
      link.call('changeProfileOfConnectedDevice', (device) =>
        setProfiles(device, addressText(address), profile, connect !== 0),
      ),
    enterPairingModeForMultipoint: () => link.call('enterPairingModeForMultipoint', acceptSource),
    cancelPairingModeForMultipoint: () =>
      set('cancelPairingModeForMultipoint', () => ({ pairing: false })),

    getPlayingMediaTitle: () => get('getPlayingMediaTitle', ({ media }) => media.title),
    getPlayingMediaAlbum: () => get('getPlayingMediaAlbum', ({ media }) => media.album),
    getPlayingMediaArtist: () => get('getPlayingMediaArtist', ({ media }) => media.artist),
    getPlayingMediaState: () => get('getPlayingMediaState', ({ media }) => Number(media.playing)),
    avRemoteControl: (key) => link.call('avRemoteControl', (device) => remoteControl(device, key)),

    getEqNickname: (bank) => get('getEqNickname', (state) => bankOf(state, bank).name || null),
    setEqNickname: (bank, name) => set('setEqNickname', (state) => withBank(state, bank, { name })),
    saveEqParameter: (bank) =>
      set('saveEqParameter', (state) => withBank(state, bank, { saved: true })),
    getEqAppParameterId: () => get('getEqAppParameterId', ({ eq }) => eq.parameterId),
    setEqAppParameterId: (parameterId) =>
      set('setEqAppParameterId', () => ({ eq: { parameterId } })),

    getBudsTimerParameters: (slot) =>
      link.call('getBudsTimerParameters', (device) => {
        const timer = device.state.timers[slot];
        if (!timer) throw new RefusedRequest(`No timer slot ${slot}`);
        return {
          appId: timerIdBytes(timer.id),
          label: timer.label,
          soundId: timer.sound,
          time: timer.seconds,
          state: timerCode(timer),
          remainingTime: remainingSeconds(device, timer),
        };
      }),
    setBudsTimerParameters: (slot, { appId, label, soundId, time }) =>
      link.call('setBudsTimerParameters', (device) =>
        setTimer(device, slot, { id: timerIdText(appId), label, sound: soundId, seconds: time }),
      ),
    setBudsTimerState: (slot, code) =>
      link.call('setBudsTimerState', (device) =>
        setTimerState(device, slot, TIMER_STATES[code] ?? 'off'),
      ),
    playBudsTimerSound: (play, sound) =>
      set('playBudsTimerSound', () => ({ timerPreview: play ? sound : null })),

    deviceReset: () => link.call('deviceReset', reboot),
    factoryReset: () => link.call('factoryReset', factoryReset),
    enterBluetoothPairingMode: () => link.call('enterBluetoothPairingMode', awaitPhone),
    clearPairingDeviceList: () =>
      link.request(
        'clearPairingDeviceList',
        (device) => device.change({ sources: [] }),
        () => {},
      ),
    // Raw developer commands come back as they are, each value cut to a byte.
    sendNkCommand: (payload) =>
      link.request(
        'sendNkCommand',
        () => payload,
        () => emit('rtkReceivedPayload', { payload: payload.map((value) => value & 0xff) }),
      ),
    removeCommandQueueIfTimeoutAndroid: () => {},
    clearLockStateIos: () => {},
  };

  const eqModule: RtkEqModule = {
    init: (done) => phone.later(done, 1),
    dispose: () => {},
    getEqState: () => get('getEqState', ({ eq }) => Number(eq.on)),
    setEqState: (on) => set('setEqState', () => ({ eq: { on: on !== 0 } })),
    getEqBank: () => get('getEqBank', ({ eq }) => eq.bank),
    setEqBank: (bank) => set('setEqBank', () => ({ eq: { bank } })),
    getEqParams: (bank) =>
      get('getEqParams', (state) => {
        const { q, ...bands } = bandsOf(state, bank);
        return { ...bands, q: q.map((width, band) => width * scaleOf(bands.gains[band])) };
      }),
    setEqParams: (bank, bands) =>
      set('setEqParams', (state) =>
        withBands(state, bank, {
          ...bands,
          q: (bands.q ?? []).map((width, band) => width / scaleOf(bands.gains[band])),
        }),
      ),
    setEqParam: (bank, band, gain, freq, width) =>
      set('setEqParam', (state) => {
        const bands = bandsOf(state, bank);
        const changed = (values: readonly number[], value: number) =>
          Object.assign([...values], { [band]: value });
        return withBands(state, bank, {
          gains: changed(bands.gains, gain),
          freq: changed(bands.freq, freq),
          q: width === undefined ? bands.q : changed(bands.q, width / scaleOf(gain)),
        });
      }),
    removeCommandQueueIfTimeoutAndroid: () => {},
  };

  return { module, eqModule };
});

export const rtkModule = (phone: SimulatedPhone) => rtkFront(phone).module;
export const rtkEqModule = (phone: SimulatedPhone) => rtkFront(phone).eqModule;

/** The firmware update has a link of its own; some chips tell their version only there. */
export function rtkDfuModule(phone: SimulatedPhone): RtkDfuModule {
  const link = new CommandLink(phone, ProtocolType.RTK, { dropped: () => {}, changed: () => {} });
  return {
    ...rtkOta(phone, link),
    init: (done) => phone.later(done, 1),
    connect: (id, done) => link.connect(id, done),
    disconnect: () => link.disconnect(),
    dispose: () => link.disconnect(),
    isConnected: () => link.isConnected(),
    getAppUiVersion: () =>
      link.call('getAppUiVersion', ({ state }) =>
        versionDigits(state).reduce((version, digit) => version * 256 + digit, 0),
      ),
  };
}
