/*
 * Decides, for a headphone, earbud or speaker model, which questions its FAQ shows, which optional
 * lines go into the answers and from which firmware an answer is true. The conditions below are
 * functions of the model, so nothing is decided until a caller passes one in. The topics table
 * combines them: "when" selects a question, "lines" the parts of its answer and "since" the
 * firmware. Its type demands a rule for each Topic and accepts only line names that the topic's
 * texts have. The speakers' list picks from the same topics in another order, and the compiler
 * does not notice a topic left out of it.
 */
import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';
import { lastDayOfSupport } from '../../Models/endOfSupport';
import {
  all,
  any,
  type Condition,
  corded,
  earbuds,
  firstWith,
  has,
  headphones,
  inEar,
  is,
  LATEST_FIRMWARE,
  ldac,
  not,
  speaker,
  worn,
} from './conditions';
import type { FaqTexts, Topic } from './FaqTexts';

/**
 * A line that every model gets is not named under "lines", which is why the record is partial. The
 * compiler does not compare ids, so a duplicate would go unnoticed and mix two topics in the
 * reports. Firmware versions are plain numbers here: for the update topic, a missing minimum or
 * one of 1 gives 0, while 0x1003 is passed on unchanged.
 */
export interface Rule<Line extends PropertyKey = string> {
  /** Analytics reports it: a new topic takes a new one. */
  id: number;
  /** The models that are asked about it; all when not given. */
  when?: Condition;
  /** The lines of the answer that only some models get. */
  lines?: Partial<Record<Line, Condition>>;
  /** The first firmware of which the answer is true; 0 for any. */
  since?: (model: DeviceModelInfo) => number;
}

/**
 * The exact opposite of earbuds, so an answer with a line for each, such as charge or reset, gives
 * a model one of the two and never both.
 */
const others = not(earbuds);
/**
 * A model that leaves the property out counts as having no multipoint.
 */
const multipoint: Condition = (model) => model.multipoint === true;
/**
 * Where the answer depends on this, its negation selects the other line: a multipoint model
 * without the feature gets "byHand" instead of "managed".
 */
const managed = has((features) => features.multipointManagement);
/**
 * Both codec questions hang on this feature, so the lines listed under them matter only for models
 * that have it.
 */
const codec = has((features) => features.codecSetting);
/**
 * For these two models the dropouts answer takes its "android" line in place of "codec". The
 * assistant and rename topics spell out the same names themselves, so a model added here must be
 * considered there too.
 */
const codecOnAndroid = is('ORB8', 'LUN6');
/**
 * Adds a line to the answer about short battery life only. The topic called ambience is asked by
 * noiseCancelling instead.
 */
const ambience = has((features) => features.ambienceModeSetting);
/**
 * Selects two whole questions, ambience and noiseRemains, rather than single lines.
 */
const noiseCancelling = has((features) => features.noiseCanceling);
/**
 * In the delay answer a model with this mode and LDAC gets two lines, "lowLatency" and
 * "withoutLdac"; with the mode alone it gets the first, and without it only "others".
 */
const lowLatency = has((features) => features.lowLatencyMode);
/**
 * Used twice, so that the line about balance in the quiet answer and the question about balance
 * depend on the same feature.
 */
const balance = has((features) => features.volumeBalance);
/**
 * Splits the codecs answer three ways: without this feature the line is "inCase", with it
 * "restart", and with both it and codecNoReset neither of them.
 */
const restartsByApp = has((features) => features.reboot);
/**
 * Tests for undefined rather than for a truthy value, so a model counts as soon as it defines the
 * images at all.
 */
const keyAssign = has((features) => features.keyAssignImages !== undefined);
/**
 * Chooses between "free" and "swap" within the keyAssign answer. It does not make the question
 * appear: a model with this feature but no key images is not asked.
 */
const freeKeys = has((features) => features.keyFullAssign);
/** Their keys do what the quick guide tells. All others have a screen that shows what they do just now. */
const usualKeys = has((features) => features.quickGuideVersion === 'V1');
/**
 * A model with no quickGuideVersion falls in here as well. In the playback answer "guide" then
 * replaces the lines that describe keys, but "inRow" is independent of this and can still be added
 * to it.
 */
const ownKeys = not(usualKeys);
/**
 * Kept apart from the feature test below because it also swaps the "time" line of the update
 * answer for "androidOnly".
 */
const updatesOnAndroid = is('DAR1');
/**
 * The model named above is asked about updates even if its features do not include them. The
 * noUpdate topic uses the negation, so a model qualifies either for update and updateFails or for
 * noUpdate.
 */
const updates = any(
  updatesOnAndroid,
  has((features) => features.fwUpdate),
);
/** Only a computer's socket ends the mode in which they take an update. */
const needsCable = has(
  ({ fwUpdateMethod, updateMode, normalMode }) =>
    fwUpdateMethod === 'V1' && updateMode && !normalMode,
);

/** The firmware that brought OPA1 its choice of codec, and LDAC with it. */
const codecSince = (model: DeviceModelInfo) => (is('OPA1')(model) ? 0x1003 : 0);

/** In the order of the list. Up to 37 they are what nearly every model is asked, then come the features. */
export const topics: { readonly [T in Topic]: Rule<keyof FaqTexts[T]> } = {
  pair: { id: 1, lines: { earbuds, worn, speaker } },
  power: { id: 2, lines: { earbuds, worn, speaker } },
  charge: { id: 3, lines: { earbuds, others } },
  playback: {
    id: 4,
    lines: {
      guide: ownKeys,
      earbuds: all(earbuds, usualKeys),
      others: all(others, usualKeys),
      onCup: all(headphones, usualKeys),
      inRow: any(corded, speaker),
    },
  },
  calls: {
    id: 5,
    lines: { guide: ownKeys, byHolding: all(earbuds, usualKeys), worn: all(worn, usualKeys) },
  },
  assistant: {
    id: 6,
    lines: {
      guide: ownKeys,
      button: all(earbuds, usualKeys),
      worn: all(worn, usualKeys),
      alexa: has((features) => features.voiceAssistant),
      android: is('ORB8', 'LUN6'),
    },
  },
  battery: {
    id: 7,
    lines: {
      eachSide: has((features) => features.showSecondaryBatteryInfo),
      chargingCase: has((features) => features.getCaseBatteryInfo),
    },
  },
  settings: { id: 8, lines: { tabs: (model) => model.needCustomizeTab === true } },
  parts: { id: 9 },
  notListed: { id: 10, lines: { earbuds, others } },
  appNotFound: { id: 11, lines: { secondApp: (model) => model.rejectSecondaApp === true } },
  otherPhone: { id: 12, lines: { disconnect: not(managed), managed } },
  computer: { id: 13 },
  noSound: { id: 14, lines: { multipoint } },
  dropouts: {
    id: 15,
    lines: { codec: all(codec, not(codecOnAndroid)), android: codecOnAndroid, lowLatency },
  },
  delay: {
    id: 16,
    lines: { lowLatency, withoutLdac: all(lowLatency, ldac), others: not(lowLatency) },
  },
  quiet: { id: 17, lines: { inEar, balance, speaker } },
  microphone: { id: 18, lines: { corded } },
  notCharging: { id: 19, lines: { earbuds } },
  shortBattery: { id: 20, lines: { ambience, ldac } },
  codecs: {
    id: 21,
    when: codec,
    lines: {
      androidOnly: codecOnAndroid,
      restart: all(restartsByApp, not(has((features) => features.codecNoReset))),
      inCase: not(restartsByApp),
    },
    since: codecSince,
  },
  codecStays: {
    id: 22,
    when: codec,
    lines: { lowLatency: all(lowLatency, ldac), twsPlus: (model) => model.twsPlus !== undefined },
  },
  guideSounds: { id: 23 },
  rename: {
    id: 24,
    when: all(
      not(is('ORB8', 'LUN6', 'OPA1')),
      has((features) => features.deviceNameSetting),
    ),
    since: firstWith((features) => features.deviceNameSetting),
  },
  colour: { id: 25, when: (model) => model.supportColorOptions },
  version: { id: 26, lines: { eachSide: has((features) => features.getSlaveVersion) } },
  update: {
    id: 27,
    when: updates,
    lines: { time: not(updatesOnAndroid), androidOnly: updatesOnAndroid, cable: needsCable },
    // No product was sold with a firmware before 0001.
    since: ({ supportFeatures: { minFwUpdatableVersion: first = 0 } }) => (first > 1 ? first : 0),
  },
  updateFails: { id: 28, when: updates, lines: { cable: needsCable, earbuds, multipoint } },
  reset: { id: 29, lines: { earbuds, others } },
  withoutApp: { id: 30 },
  locator: { id: 31 },
  permissions: { id: 32 },
  dataSharing: { id: 33 },
  language: { id: 34 },
  care: { id: 35, lines: { inEar, headphones } },
  manual: {
    id: 36,
    lines: { quickGuide: has((features) => features.quickGuideVersion === 'V1') },
  },
  contact: { id: 37 },

  fit: { id: 38, when: inEar, lines: { fins: is('DAR1', 'FLT3') } },
  oneSide: { id: 39, when: earbuds },
  bothBuds: { id: 40, when: (model) => model.needSlaveForSetting !== undefined },
  keyAssign: {
    id: 41,
    when: keyAssign,
    lines: {
      swap: not(freeKeys),
      common: is('DAR6'),
      free: freeKeys,
      inCase: not(has((features) => features.noRebootForKeyAssign)),
    },
  },
  ambience: {
    id: 42,
    when: noiseCancelling,
    lines: { eachSide: is('DAR6'), guide: ownKeys },
  },
  hearThrough: {
    id: 43,
    when: has((features) => Boolean(features.hearThroughLevelSteps?.(LATEST_FIRMWARE))),
  },
  noiseRemains: {
    id: 44,
    when: noiseCancelling,
    lines: {
      earbuds,
      headphones,
      presets: has((features) => features.noiseCancellingPresets !== undefined),
    },
  },
  personalize: { id: 45, when: has((features) => features.ncPersonalization) },
  quickHearThrough: { id: 46, when: has((features) => features.qhtSetting) },
  equalizer: {
    id: 47,
    when: has((features) => features.eq),
    lines: {
      parametric: has((features) => features.eqV2Peq),
      sharing: has((features) => features.eqV2Sharing),
      sampleRate: ldac,
    },
  },
  balance: { id: 48, when: balance },
  volumeSteps: { id: 49, when: has((features) => features.volumeStep) },
  sidetone: {
    id: 50,
    when: has((features) => features.sidetone),
    since: firstWith((features) => features.sidetone),
  },
  multipoint: {
    id: 51,
    when: multipoint,
    lines: { managed, byHand: not(managed) },
    since: firstWith((features) => features.multipointManagement),
  },
  earDetection: { id: 52, when: has((features) => features.earDetection) },
  autoPowerOff: { id: 53, when: has((features) => features.autoPowerOff) },
  touchSensors: { id: 54, when: has((features) => features.touchSensitivity) },
  buttonSpeed: {
    id: 55,
    when: has((features) => features.multiClickInterval),
    since: firstWith((features) => features.multiClickInterval),
  },
  ldac: { id: 56, when: ldac, since: codecSince },
  spatialAudio: { id: 57, when: has((features) => features.rudi360ra) },
  leftUpdate: {
    id: 58,
    when: has((features) => features.fwUpdateSlaveProcedure === 'manual'),
    lines: {
      putBack: not(is('DAR6')),
      threeTimes: is('LUN1'),
      hold: is('DAR1'),
      quickly: is('QEN2'),
      takeOut: not(is('DAR6')),
      alone: is('DAR6'),
      reserved: is('DAR1', 'LUN1'),
    },
  },
  noUpdate: { id: 59, when: not(updates) },
  endOfSupport: { id: 60, when: ({ modelName }) => lastDayOfSupport(modelName) !== undefined },
};

/** The speakers have a list of their own, numbered from 1. Most languages have its first six only. */
export const speakerTopics: readonly Topic[] = [
  'pair',
  'power',
  'charge',
  'playback',
  'appNotFound',
  'noSound',
  'battery',
  'settings',
  'notListed',
  'otherPhone',
  'computer',
  'guideSounds',
  'colour',
  'dropouts',
  'delay',
  'quiet',
  'notCharging',
  'shortBattery',
  'version',
  'noUpdate',
  'reset',
  'withoutApp',
  'locator',
  'permissions',
  'dataSharing',
  'language',
  'care',
  'manual',
  'endOfSupport',
  'contact',
];
