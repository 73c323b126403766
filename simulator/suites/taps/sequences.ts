/**
 * What people touch quickly, on purpose and by accident, the most telling first. A control is named by its
 * id or by how its text begins.
 */
import type { SimulatedDevice } from '../../devices/SimulatedDevice';

export interface Sequence {
  name: string;
  device?: string;
  /** Begins with the set-up. */
  isNew?: boolean;
  /** To the screen, at leisure. A step with a question mark is left out where it is not offered. */
  way: readonly string[];
  taps: readonly string[];
  /** Only the first touch is meant; the others come down on the same spot. */
  isAccident?: boolean;
  /** In place of the first touch: it comes in by itself while the finger is on its way. */
  comes?: (device: SimulatedDevice) => void;
}

const home = ['?Later', '?Later'];
const audio = [...home, 'Customize'];
const system = [...audio, 'SystemTab'];
const product = [...system, 'CustomizeProductInfo'];
const keys = [...system, 'CustomizeKeyAssign'];
const equalizer = [...audio, 'CustomizeEqualizer'];
const timer = [...home, 'PrivateTimerSettingCardSetting', 'Add'];

const times = (count: number, name: string) => Array<string>(count).fill(name);

// biome-ignore format: one sequence to a line
export const meant: readonly Sequence[] = [
  { name: 'back through three screens', way: [...product, 'Name'], taps: times(3, 'Back') },
  { name: 'through the set-up', isNew: true, way: [], taps: ['Agree', 'Next', 'Agree'] },
  { name: 'put off what is recommended', way: ['Configure Settings'], taps: times(2, 'Later') },
  { name: 'hide three cards', way: [...home, 'HomeEdit'], taps: ['Hide: Ambience', 'Hide: Equalizer', 'Hide: Low'] },
  { name: 'hide two cards, and done', way: [...home, 'HomeEdit'], taps: ['Hide: Ambience', 'Hide: Equalizer', 'Done'] },
  { name: 'tabs, and a row', way: audio, taps: ['SystemTab', 'AudioTab', 'SystemTab', 'CustomizeProductInfo'] },
  { name: 'the balance, step by step', way: [...audio, 'CustomizeVolumeBalance'], taps: [...times(3, 'VolumeBalanceRight'), 'VolumeBalanceLeft', 'Reset'] },
  { name: 'one choice after the other', way: [...audio, 'CustomizeVolumeStep'], taps: ['32steps', '64steps', '16steps', '32steps'] },
  { name: 'presets by their arrows', way: equalizer, taps: [...times(3, 'EqualizerNext'), 'EqualizerPrev'] },
  { name: 'presets in a list', device: 'LUN3', way: equalizer, taps: ['Dynamic', 'Vocal', 'Dynamic'] },
  { name: 'modes on the home', way: home, taps: ['AmbienceSettingCardNoiseCancel', 'AmbienceSettingCardHearThrough'] },
  { name: 'a switch on, off, on', way: [...system, 'Auto Power Off'], taps: times(3, 'Auto Power Off') },
  { name: 'two switches', way: home, taps: ['Low Latency Mode', 'EqualizerSettingCardOnOff'] },
  { name: 'a choice, and "Next"', device: 'OPA1', way: equalizer, taps: ['Parametric', 'Next'] },
  { name: 'a menu and its row', way: equalizer, taps: ['DotsButton', 'Edit Library'] },
  { name: 'a look into two screens', way: audio, taps: ['CustomizeVolumeBalance', 'Back', 'CustomizeCodec', 'Back'] },
  { name: 'a row, and a row there', way: home, taps: ['Customize', 'CustomizeVolumeStep', '64steps'] },
  { name: 'the version, seven times', way: product, taps: times(7, 'Firmware') },
  { name: 'through a guide', device: 'DAR6', way: [...audio, 'CustomizeGuide'], taps: times(4, 'Next') },
  { name: 'the menu, closed at once', way: home, taps: ['Menu', 'Close', 'Menu'] },
  { name: 'the menu, its tab, a row', way: home, taps: ['Menu', 'AppSettings', 'LocatorSetting'] },
  { name: 'play, pause', way: home, taps: ['Play', 'Pause'] },
  { name: 'kinds of sound', way: [...home, 'SoundScapeSettingCardSetting'], taps: ['Nature', 'Relax', 'All'] },
];

/** The first name is what is touched; the second is what then lies under the finger. */
// biome-ignore format: one sequence to a line
const doubleTaps: readonly Sequence[] = [
  { name: 'a row opens the balance', way: audio, taps: ['CustomizeVolumeBalance', 'VolumeBalanceRight'] },
  { name: 'a function unfolds', way: [...keys, '× 2'], taps: ['Ambience', 'Turn down'] },
  { name: 'a card hides', way: [...home, 'HomeEdit'], taps: ['Hide: Ambience', 'Hide: Equalizer'] },
  { name: 'the licence is accepted', isNew: true, way: [], taps: ['Agree', 'Next'] },
  { name: 'a row opens a list of times', way: system, taps: ['Auto Power Off', '60min'] },
  { name: 'a row opens the presets', device: 'LUN3', way: audio, taps: ['CustomizeEqualizer', 'Dynamic'] },
  { name: 'the library opens', way: equalizer, taps: ['EqualizerNameLabel', 'Original'] },
  { name: 'a key opens its functions', way: keys, taps: ['× 2', 'Mute'] },
  { name: 'a step is put off', way: ['Configure Settings'], taps: ['Later', 'Later'] },
  { name: 'the privacy policy is read', isNew: true, way: ['Agree'], taps: ['Next', 'Agree'] },
  { name: 'data sharing is answered', isNew: true, way: ['Agree', 'Next'], taps: ['Agree', 'Next'] },
  { name: 'a right is explained', isNew: true, way: ['Agree', 'Next', 'Agree'], taps: ['Next', 'Later'] },
  { name: 'the menu closes', way: [...home, 'Menu'], taps: ['Close', 'Customize'] },
  { name: 'a timer starts', way: timer, taps: ['Start', 'Stop'] },
];

const ringing = {
  id: '260101120000',
  label: 'Tea',
  sound: 0,
  seconds: 60,
  state: 'ringing',
  endsAt: 0,
} as const;

export const accidents: readonly Sequence[] = [
  ...doubleTaps.map((each) => ({ ...each, isAccident: true })),
  {
    name: 'a timer rings',
    way: home,
    taps: [''],
    comes: (device) => device.change({ timers: [ringing] }),
  },
  {
    name: 'a call comes',
    device: 'ORB8',
    way: home,
    taps: [''],
    comes: (device) => device.change({ call: { active: true } }),
  },
];
