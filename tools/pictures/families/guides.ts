/*
 * Builds the table of single-device pictures that show which key or sensor is meant, one for each
 * theme. Helpers combine models, sides and themes into pairs of picture name and drawing function,
 * and the export merges these pairs into one object. Names must therefore be unique, as a later
 * pair would silently replace an earlier one.
 */
import { drawDevice, firstColour } from '../devices/draw.ts';
import type { Side } from '../devices/earbuds.ts';
import type { Lit } from '../devices/palette.ts';
import { type Drawing, square } from '../drawing.ts';
import { bodyOn, type Theme, themes } from './themes.ts';

/** Shown at up to 170 points; smooth surfaces stay sharp at a little less. */
const SIZE = 144;

/** Only black devices need another colour to stand out from a dark ground. */
const coatOf = (model: string, theme: Theme) => {
  // A prefix test, so longer codes such as BKG count as black too.
  const own = firstColour(model);
  return own.startsWith('BK') ? bodyOn[theme] : own;
};

const oneBud = (model: string, side: Side, theme: Theme, lit: Lit) => () =>
  square(SIZE, drawDevice(model, coatOf(model, theme), side, lit).svg);

/**
 * The letter goes into `keyAssign_` names, the second form into `_guide_` names.
 */
const sides: readonly [Side, string][] = [
  ['L', 'lch'],
  ['R', 'rch'],
];

// Yellow stands for touch sensors and single keys, orange for the button beside a sensor.
const touch: Lit = { touch: 'yellow' };
const button: Lit = { button: 'orange' };

const perSide = (
  key: (side: Side, name: string, theme: Theme) => string,
  model: string,
  lit: Lit,
) =>
  sides.flatMap(([side, name]) =>
    themes.map((theme): [string, () => Drawing] => [
      key(side, name, theme),
      oneBud(model, side, theme, lit),
    ]),
  );

/**
 * Only the dark theme is marked: `keyAssign_ORB8_L` and `keyAssign_ORB8_L_dark`.
 */
const assignment = (model: string, lit: Lit) =>
  perSide(
    (side, _, theme) => `keyAssign_${model}_${side}${theme === 'dark' ? '_dark' : ''}`,
    `NKP-${model}`,
    lit,
  );

/**
 * `kind` brings its own underscore, as in `orb8_guide_lch_touch_dark`. It keeps the touch and
 * button pictures of one model from sharing a name.
 */
const operation = (model: string, lit: Lit, kind = '') =>
  perSide(
    (_, name, theme) => `${model.toLowerCase()}_guide_${name}${kind}_${theme}`,
    `NKP-${model}`,
    lit,
  );

/**
 * The key's name serves twice, in the picture's name and as the part to light.
 */
const onRim = (model: string) =>
  ['multi', 'plusminus'].flatMap((key) =>
    themes.map((theme): [string, () => Drawing] => [
      `${model.toLowerCase()}_guide_${key}_${theme}`,
      () => {
        const coat = coatOf(`NKP-${model}`, theme);
        return square(SIZE, drawDevice(`NKP-${model}`, coat, 'key', { [key]: 'yellow' }).svg);
      },
    ]),
  );

export const guides: Record<string, () => Drawing> = Object.fromEntries([
  ...assignment('ORB8', { ...touch, ...button }),
  ...['LUN6', 'LUN3', 'CUB2'].flatMap((model) => assignment(model, touch)),
  ...['ORB8', 'ORB6'].flatMap((model) => [
    ...operation(model, touch, '_touch'),
    ...operation(model, button, '_button'),
  ]),
  ...operation('LUN7', touch),
  ...['OPA1', 'NEK1', 'WDN1', 'NEK2'].flatMap(onRim),
]);
