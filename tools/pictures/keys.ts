import { devices } from './devices/models.ts';

/**
 * The keys of every picture that the app ships with. The drawings, the files, the app's picture
 * table and its test all follow this list.
 */

/** Each model with the ids of its colours; colour 0 has no suffix in the key. */
export const modelColours = Object.entries(devices).map(
  ([model, { colours }]) => [model, Object.keys(colours).map(Number)] as const,
);

export const modelKey = (model: string, colour: number) =>
  model.replace('-', '_') + (colour === 0 ? '' : `_${colour}`);

/** `a{b,c}d` stands for `abd` and `acd`; `{1..3}` for the numbers 01, 02 and 03. */
function expand(pattern: string): string[] {
  const group = /\{([^{}]*)\}/.exec(pattern);
  if (!group) return [pattern];
  const [whole, inside = ''] = group;
  return inside
    .split(',')
    .flatMap(numbers)
    .flatMap((part) => expand(pattern.replace(whole, () => part)));
}

function numbers(part: string): string[] {
  const [first, last] = part.split('..').map(Number);
  if (!first || !last) return [part];
  return Array.from({ length: last - first + 1 }, (_, i) => String(first + i).padStart(2, '0'));
}

const family = (...patterns: string[]) => patterns.flatMap(expand);

export const families = {
  models: modelColours.flatMap(([model, colours]) =>
    colours.map((colour) => modelKey(model, colour)),
  ),
  edition: family('lun7_gx_background', 'lun7_gx_modelImage_{q1,q2,q3,q4}'),
  keyAssignment: family(
    'keyassign_{A,B,C}',
    'keyassign_{DAR1,FLT3,LUN1,QEN2}_{A,B}',
    'keyassign_DAR6_{A,B,C}_{touch,multi}',
    'keyassign_DAR6_Illust',
    'keyAssign_{ORB8,LUN6,LUN3,CUB2}_{L,R}{,_dark}',
    'keyAssignIcon{NoiseCanceling,HearThrough,QuickHT,EarDetection,VoiceDetection}',
  ),
  operationGuides: family(
    '{orb8,orb6}_guide_{lch,rch}_{button,touch}_{light,dark}',
    'lun7_guide_{lch,rch}_{light,dark}',
    '{opa1,nek1,wdn1,nek2}_guide_{multi,plusminus}_{light,dark}',
  ),
  quickGuides: family(
    '{spk4,spk6,stv1,stv2}_quickguide_{1..7}',
    '{mel2,flt3,qen8}_quickguide_{1..11}',
    'dar1_quickguide_{1..13}',
    'lun1_quickguide_{1..12}',
    'dar9_quickguide_{1..6}',
    'qen4_quickguide_{1..7,9..11}',
    'qen2_quickguide_{1..5,07,9..16}',
    'dar6_quickguide_{1..6,8..11,13,15..20}',
  ),
  ambience: family('QG_{noise_cancel,hear_through,off}'),
  firmware: family(
    'firmware_available',
    'update_reboot_stv1',
    '{lun1,dar1,qen2}_lch_guide_{01,02,03}',
    'lun1_reset',
  ),
  easyEqualizer: family('easy_lun3_{deep,beat,excited,vocal,clear}'),
  themePairs: family(
    '{play,pause,backward,forward}_enabled{,_d}',
    'volume_icon{,_d}',
    '{soundscape_play,multipoint_description,eq_type_geq,eq_type_peq}_{light,dark}',
    '{rudi_360ra_logo,camera_description}_{light,dark}',
    'home_icon{,_dark}',
  ),
  singleScreens: family(
    '{company_logo,misplace_alert_catch,tavelo_background,black_border_circle_24}',
    '{rudi360ra_logo,nc_personalize_symbol,operation_lock,help,alexa,googleAssistant}',
    'stv2_va_button',
    'cycle_{nc_off_ht,off_ht,nc_off,nc_ht}',
    'FindYourNK_marker_{TWS_L,TWS_R,HP}',
    '{sound_scape_default,ear_calibration,smartphone,shutter_sound_alert}',
    'face_outline_{front,side}',
    '{direction_guide,ear_crop_guide,ear_sample}',
    'frame_{move,zoomin,zoomout}',
  ),
  /** Pictures that screens name directly, outside the table. */
  besideScreens: family('bluetooth_setting{1,2}', 'bluetooth_device_list', 'device_list_mark'),
} as const;

/** Guides whose key picture is the one of the key assignment: alias to the key that it shares. */
export const sharedPictures: Record<string, string> = Object.fromEntries(
  ['LUN6', 'LUN3', 'CUB2'].flatMap((model) =>
    ['L', 'R'].flatMap((side) =>
      ['light', 'dark'].map((theme) => [
        `${model.toLowerCase()}_guide_${side.toLowerCase()}ch_${theme}`,
        `keyAssign_${model}_${side}${theme === 'dark' ? '_dark' : ''}`,
      ]),
    ),
  ),
);

const beside: readonly string[] = families.besideScreens;

/** Every key of the app's table. */
export const tableKeys = [
  ...Object.values(families)
    .flat()
    .filter((key) => !beside.includes(key)),
  ...Object.keys(sharedPictures),
];

/** Every picture that has a file. */
export const drawnKeys = Object.values(families).flat();

/**
 * Android keeps pictures as resources, whose names drop capitals and signs. Without care
 * `NKP_LUN3+_1` and `NKP_LUN3_1`, or colours 1 and -1, would end up as one picture.
 */
export const fileName = (key: string) =>
  key.toLowerCase().replaceAll('+', 'plus').replaceAll('-', 'minus');

/** Scenes nearly as wide as the screen: their soft surfaces need no more than two pixels a point. */
const wide = new Set([
  ...families.edition,
  ...families.quickGuides,
  ...families.firmware,
  ...families.easyEqualizer,
  ...family(
    'keyassign_{DAR1,FLT3,LUN1,QEN2}_{A,B}',
    'keyassign_DAR6_{A_touch,B_touch,C_touch,A_multi,B_multi,C_multi,Illust}',
    'multipoint_description_{light,dark}',
    '{misplace_alert_catch,nc_personalize_symbol,tavelo_background,stv2_va_button}',
    'face_outline_{front,side}',
  ),
]);

/** Shown at their own size, by the system or as tiles, so they have a file for each kind of screen. */
const ownSize = new Set([
  'black_border_circle_24',
  'lun7_gx_background',
  ...family('FindYourNK_marker_{TWS_L,TWS_R,HP}'),
]);

/** Pixels per point. */
export function densitiesOf(key: string): readonly number[] {
  if (ownSize.has(key)) return [1, 2, 3];
  return [wide.has(key) ? 2 : 3];
}

/** Android's slider reads PNG at every age, and only a GIF moves on both systems. */
export const kindOf = (key: string) => {
  if (key.startsWith('soundscape_play')) return 'gif';
  return key === 'black_border_circle_24' ? 'png' : 'webp';
};
