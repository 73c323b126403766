import type { DeviceModelInfo } from '../../src/Models/DeviceModelInfo';
import { DEVICE_MODEL_INFO_LIST } from '../../src/Models/DeviceModelInfoList';
import type { EqParameter } from '../../src/Models/EqParameter';
import { EQ_ORIGINAL_BANK_PARAM } from '../../src/Models/Equalizer';
import { ProtocolType } from '../../src/Models/ProductIds';
import {
  type BankRecord,
  type DeviceRecord,
  PHONE,
  type SourceRecord,
  type TimerRecord,
} from './DeviceRecord';
import { factoryKeys } from './defaultKeys';

export const modelCode = (modelName: string) => modelName.replace(/^NKP?-/, '');

export const modelCodes = () =>
  DEVICE_MODEL_INFO_LIST.getAll().map(({ modelName }) => modelCode(modelName));

/** "LUN3plus" stands for "LUN3+", which an address of the web would turn into a blank. */
export function modelByCode(code: string): DeviceModelInfo {
  const models = DEVICE_MODEL_INFO_LIST.getAll();
  const wanted = code.replace('plus', '+');
  const model = models.find(({ modelName }) => modelCode(modelName) === wanted);
  if (!model) throw new Error(`No simulated device "${code}"`);
  return model;
}

const FIRMWARE: Record<string, number> = {
  LUN6: 0x1011,
  LUN7: 0x1004,
  ORB6: 0x0514,
  DAR6: 0x1006,
  ORB8: 0x1013,
  LUN3: 0x1009,
  CUB2: 0x1022,
  NEK2: 0x0303,
};
const USUAL_FIRMWARE = 0x1006;

export const factoryFirmware = (code: string) => FIRMWARE[code] ?? USUAL_FIRMWARE;

/** What the first equalizer generation sounds like, by the name of its preset. */
const PRESET_GAINS: Record<string, number[]> = {
  'Bass Boost': [4.5, -3, -1, 0, 1.5],
  'Clear Vocal': [-3, 1.5, 1, 4, 1.5],
  'V-shaped': [3, 1, -2, 1, 3],
  'Treble Enhance': [-2, 0.5, -0.5, 2, 4],
};

const bank = (parameter: EqParameter, gains = parameter.gains): BankRecord => ({
  bandNum: parameter.bandNum,
  gains: [...gains],
  freq: [...parameter.freq],
  q: [...(parameter.q ?? EQ_ORIGINAL_BANK_PARAM.q ?? [])],
  globalGain: parameter.globalGain ?? 0,
  name: '',
  saved: true,
});

function banks({ supportFeatures }: DeviceModelInfo): Record<string, BankRecord> {
  const { eqV2Bank, eqV2Presets, easyEqPresets, eqInfo = [], eqOriginal } = supportFeatures;
  // What a new device's parameter id of 0 stands for.
  const easy = easyEqPresets?.().find(({ presetId, parameterId }) => presetId + parameterId === 0);
  const original = (eqV2Presets?.geq[0] ?? easy)?.param ?? eqOriginal ?? EQ_ORIGINAL_BANK_PARAM;
  if (eqV2Bank !== undefined) return { [eqV2Bank]: bank(original) };
  return Object.fromEntries(
    eqInfo.map((info) => [info.bank, bank(original, PRESET_GAINS[info.name])]),
  );
}

const LAPTOP: SourceRecord = {
  address: '3C:22:FB:7A:01:9C',
  name: 'Work Laptop',
  connected: 0,
  active: false,
  profiles: 3,
};

const timer = (): TimerRecord => ({
  id: '000000000000',
  label: '',
  sound: 0,
  seconds: 0,
  state: 'off',
  endsAt: 0,
});

const keyBytes = (length: number, seed: number) =>
  Array.from({ length }, (_, index) => (index * 37 + seed * 11) & 0xff);

/** A device as it leaves the box, already paired with this phone and a laptop. */
export function newRecord(model: DeviceModelInfo): DeviceRecord {
  const { productId, modelName, supportFeatures: features, gfpsColors = {} } = model;
  const code = modelCode(modelName);
  const firmware = factoryFirmware(code);
  const id = productId.toString(16).toUpperCase().padStart(2, '0');
  const eqBanks = banks(model);
  const clickMs = features.multiClickIntervalFastTime ?? 400;

  return {
    model: modelName,
    productId,
    address: `5C:4E:56:00:${id}:01`,
    leAddress: `5C:4E:56:80:${id}:01`,
    peripheralId: `6E4B5601-0000-4000-8000-0000000000${id}`,
    name: modelName,
    leName: model.protocolType === ProtocolType.RTK ? `LE_${modelName}` : modelName,
    colorId: 0,
    firmware: { primary: firmware, secondary: firmware, build: [1, 1], voicePrompts: 0x0012 },
    fastPair: {
      modelId: Object.keys(gfpsColors).find((key) => gfpsColors[key] === 0) ?? `4E${id}00`,
      publicKey: keyBytes(64, productId),
      privateKey: keyBytes(32, productId + 1),
    },
    bootMode: 1,
    foreignFiles: [],
    pairName: null,
    buds: { primary: 'R', secondary: model.isTw },
    battery: { primary: 80, secondary: 75, case: 90 },
    signal: { primary: -52, secondary: -60 },
    volume: { steps: 0, level: 8, balance: 0 },
    codec: { mode: code === 'FLT3' ? 2 : 0, isNew: false, streaming: 2, twsPlus: false },
    lowLatency: false,
    ambience: {
      mode: 0,
      preset: 3,
      level: 1,
      cycle: 0,
      personalized: false,
      personalization: { running: false, result: 0, leaks: [0, 0] },
      optimization: { running: false, result: 0 },
    },
    talkThrough: { on: false, streamingLevel: 0, type: 1 },
    quickHearThrough: { on: false, mode: 0, muted: false },
    eq: {
      on: true,
      bank: features.eqV2Bank ?? features.eqInfo?.[0]?.bank ?? 0,
      banks: eqBanks,
      parameterId: 0,
      backgroundMusic: false,
    },
    voice: { promptType: 0, language: features.vpSwitchLanguage?.()[0]?.id ?? 0, assistant: 0 },
    call: {
      active: false,
      codec: 0,
      microphone: 0,
      noiseCancelling: false,
      sidetone: { state: 0, gain: 0 },
    },
    keys: {
      pattern: 1,
      assigned: factoryKeys(code, features.keyFullAssign !== undefined),
      functionKeys: { '0/0': 0, '1/0': 1 },
      assistant: [1, 1, 0],
      multiClickMs: clickMs,
      multiTouchInterval: 4,
      locked: false,
      touch: { on: true, sensitivity: 3 },
      touchTest: false,
      touchMeasurement: false,
      touchRegisters: {},
    },
    wearing: { detection: true, playPause: true, powerOff: false, attach: 0 },
    power: { offWhenIdle: true, idleMinutes: 30, offOnDisconnect: true },
    // Where it can be switched, it comes switched off.
    multipoint: !features.multipointState,
    sources: [{ ...PHONE }, { ...LAPTOP }],
    pairing: false,
    visitor: { address: '00:1D:BA:44:8E:21', name: 'Living Room TV' },
    leAudio: { on: false, linked: false, broadcast: false, sources: [] },
    timers: [timer(), timer()],
    timerPreview: null,
    media: { playing: false, title: 'Harbour Lights', album: 'Slow Tide', artist: 'Ines Halloway' },
  };
}
