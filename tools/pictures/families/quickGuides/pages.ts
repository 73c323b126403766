/*
 * Gives every page of the quick guides its picture by joining two sources: the list of pages each
 * model has, and a table from page kind to scene. Most scenes come from factories that fix the
 * key, press and effect first and take the model later, so one entry serves all models having that
 * page. The table's type leaves out only `modes`, so a new kind of page fails the type check until
 * it has a scene.
 */
import type { GuidePage } from '../../../../src/Content/QuickGuides/GuideTexts.ts';
import { pagesOf } from '../../../../src/Content/QuickGuides/guides.ts';
import { devices } from '../../devices/models.ts';
import type { Drawing } from '../../drawing.ts';
import { putBack, reset, takeOut } from '../steps.ts';
import { charge, takeOff, wearBuds, wearHeadphones } from './handlingScenes.ts';
import { onButton, onKey, onSensor } from './keyScenes.ts';
import { aboveLabels, artwork, inApp, pairBuds, pairByKey, presets } from './phoneScenes.ts';

/** The scene of each kind of page, for any model that has the page. */
const scenes: Record<Exclude<GuidePage, 'modes'>, (model: string) => Drawing> = {
  charge,
  power: onKey('power', ['hold', 'power']),
  pair: pairByKey,
  wear: wearHeadphones,
  play: onKey('function', [1, 'playPause']),
  volume: onKey('volume', [1, 'volumeUp', 'plus'], [1, 'volumeDown', 'minus']),
  skip: onKey('volume', ['hold', 'next', 'plus'], ['hold', 'previous', 'minus']),
  call: onKey('function', [1, 'call']),
  assistant: onKey('function', [2, 'speech']),
  speakerOn: onKey('power', ['hold', 'power']),
  speakerPair: pairByKey,
  speakerOff: onKey('power', ['hold', 'asleep']),

  takeOut,
  budsPair: pairBuds,
  budsWear: wearBuds,
  budsPlay: onButton('R', [1, 'playPause']),
  budsSkip: onButton('R', [2, 'next'], [3, 'previous']),
  budsVolume: onButton('L', [1, 'volumeUp'], [2, 'volumeDown']),
  budsCall: onButton('L', ['hold', 'call']),
  budsAssistant: onButton('R', ['hold', 'speech']),
  touchNoise: onSensor('L', [2, 'noiseCanceling']),
  touchHear: onSensor('R', [2, 'hearThrough']),
  earDetection: takeOff,
  putBack,
  chargeCase: charge,
  reset,

  ambience: aboveLabels(artwork.modes),
  hearThrough: aboveLabels(artwork.level),
  presets,
  equalizer: inApp(artwork.bands),
  swapKeys: inApp(artwork.swap),
  battery: inApp(artwork.battery),
};

/**
 * `flatMap` removes one level of arrays: the empty array drops a `modes` page, and the double
 * brackets keep the pair of name and function whole. Pages sharing an image name end up as one
 * entry, drawn for the last model listed.
 */
export const quickGuides: Record<string, () => Drawing> = Object.fromEntries(
  Object.keys(devices).flatMap((model) =>
    pagesOf(model).flatMap(({ page, image }) =>
      page === 'modes' ? [] : [[image, () => scenes[page](model)]],
    ),
  ),
);
