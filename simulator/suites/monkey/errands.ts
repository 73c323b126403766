/** Screens that lie too deep for chance: some users come for one of them, and know the way. */
import { setPresetTestId, testId } from '../../../src/Components/testId';
import { messages } from '../../../src/Localization/messages';

type Step = (move: { name: string; testID?: string }) => boolean;

export interface Errand {
  /** Those that offer it. Without any, every model does. */
  models?: readonly string[];
  /** The screen of an earlier generation, which only this firmware has. */
  firmware?: number;
  isForDevelopers?: boolean;
  /** Steps that are not offered are left out. The errand is done with the last. */
  steps: readonly Step[];
}

const id =
  (wanted: string): Step =>
  ({ testID }) =>
    testID === wanted;

const begins =
  (text: string): Step =>
  ({ name }) =>
    name.startsWith(text);

const button = (text: string) => begins(`tap "${text}`);

/** On the screen or in an alert, in the language of the moment. */
const says =
  (message: keyof typeof messages): Step =>
  (move) => {
    const text = String(messages[message]);
    return button(text.slice(0, 30))(move) || begins(`"${text}" in`)(move);
  };

const audio = [id(testId.customize)];
const system = [...audio, id(testId.systemTab)];
const keys = [...system, id(testId.customizeKeyAssign)];
const product = [...system, id(testId.customizeProductInfo)];
const equalizer = [...audio, id(testId.customizeEqualizer)];
const parametricMenu = [
  ...equalizer,
  says('ME_127_01'),
  says('BU_22'),
  says('OP_27'),
  id(testId.dotsButton),
];
const spatial = [...audio, id(testId.customizeRudi360Ra)];
const earPhoto = (ear: Step) => [
  ear,
  begins('allow'),
  button('OK'),
  says('RA_27'),
  says('RA_32'),
  begins('nudge'),
  says('RA_44'),
  says('OP_27'),
];

const SPATIAL = ['LUN6', 'OPA1', 'ORB8'];

const ERRANDS: readonly Errand[] = [
  { steps: [id(testId.menu), id(setPresetTestId('FAQStep1')), begins('type')] },
  { models: ['OPA1'], steps: [...parametricMenu, says('ME_131_03')] },
  { models: ['OPA1'], steps: [...parametricMenu, says('ME_131_04')] },
  { models: ['DAR6'], steps: [...equalizer, says('OP_19_02'), button('MySetting'), says('BU_31')] },
  {
    models: ['ORB6', 'ORB8', 'LUN3', 'LUN3plus', 'LUN6', 'LUN7', 'CUB2', 'DAR1', 'DAR6'],
    steps: keys,
  },
  { models: ['LUN3', 'CUB2'], steps: [...keys, says('OP_42'), says('BU_17')] },
  { models: ['LUN6'], firmware: 0x1010, steps: [...keys, says('OP_42')] },
  { models: ['ORB8'], firmware: 0x1012, steps: keys },
  { models: ['ORB8'], firmware: 0x1012, steps: [...system, id(testId.customizeVoiceAssistant)] },
  { models: ['LUN7'], steps: [...system, id(testId.customizeClipLatch)] },
  { models: ['ORB6'], steps: [...system, id(testId.customizeVoicePrompt), button('日本語')] },
  { steps: [...product, says('BU_51')] },
  { models: SPATIAL, steps: [...spatial, says('RA_12'), says('RA_62_01')] },
  {
    models: SPATIAL,
    steps: [
      ...spatial,
      says('RA_11'),
      ...earPhoto(says('RA_14_01')),
      ...earPhoto(says('RA_14_02')),
      says('CALIBRATION_START'),
      says('BU_22'),
    ],
  },
  {
    models: ['ORB6', 'LUN3', 'CUB2'],
    isForDevelopers: true,
    steps: [...system, says('FU_CU_19'), button('REGISTER SETTING')],
  },
  { models: ['ORB6'], isForDevelopers: true, steps: [...product, button('GFPS')] },
  { isForDevelopers: true, steps: [...product, says('ME_024')] },
  {
    models: ['ORB6', 'LUN7'],
    steps: [...system, id(testId.privateTimerSettingCardSetting), says('BU_41')],
  },
];

/** Of so many seeds in a row, the first ones have an errand each. */
const ROUND = 57;

export const errandOf = (seed: number): Errand | undefined => ERRANDS[seed % ROUND];
