/*
 * Collects the pictures in one table from name to drawing function. Looking up a name draws
 * nothing; the work starts when its function is called. Models come first in the spread, so a
 * family's entry of the same name would replace a model's picture.
 */
import { drawDevice } from './devices/draw.ts';
import { type Drawing, square } from './drawing.ts';
import { bluetooth } from './families/bluetooth.ts';
import { brand } from './families/brand.ts';
import { controls } from './families/controls.ts';
import { editions } from './families/editions.ts';
import { guides } from './families/guides.ts';
import { soundMoods } from './families/moods.ts';
import { patterns } from './families/patterns.ts';
import { quickGuides } from './families/quickGuides/pages.ts';
import { scenes } from './families/scenes.ts';
import { steps } from './families/steps.ts';
import { modelColours, modelKey } from './keys.ts';

/** Nearly half the width of a phone, as on the device home. */
const HOME_PICTURE = 160;

/**
 * One entry for each pair of model and colour; the arrow function holds back `drawDevice`.
 */
const models = modelColours.flatMap(([model, colours]) =>
  colours.map((colour): [string, () => Drawing] => [
    modelKey(model, colour),
    () => square(HOME_PICTURE, drawDevice(model, colour).svg),
  ]),
);

/** Drawn only when asked for: some take seconds. */
export const drawings: Record<string, () => Drawing> = {
  ...Object.fromEntries(models),
  ...bluetooth,
  ...brand,
  ...controls,
  ...editions,
  ...guides,
  ...patterns,
  ...quickGuides,
  ...scenes,
  ...soundMoods,
  ...steps,
};
