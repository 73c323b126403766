/*
 * Lists, by model name, what is needed to picture a device: its kind, the measurements for that
 * kind, and the colour codes under their numbers. There is no logic here and the imports are types
 * alone, so loading the table builds no geometry. `form` leads from an entry to the right shape
 * type, and the codes lead to the tints in the palette. Entries share nothing with each other:
 * NKP-LUN3 and NKP-LUN3+ repeat the same size and nozzle, so a change to one leaves the other as
 * it was.
 */
import type { CordedShape } from './corded.ts';
import type { BudShape } from './earbuds.ts';
import type { HeadphoneShape } from './headphones.ts';
import type { NeckbandShape } from './neckband.ts';
import type { ColourCode } from './palette.ts';
import type { SpeakerShape } from './speaker.ts';

/**
 * Ties each kind of device to its own measurements. Testing `form` narrows `shape`, so a branch
 * for 'speaker' can read `kind` and pass the shape on without a cast. It also guards the table: an
 * entry that says 'neckband' must give band, module, reach, flat, square and bud, or it does not
 * compile. The same field name can stand for different measures: `band` is 8 or 10 for a neckband
 * but 34 to 56 for headphones, so numbers cannot be carried over from one kind to another.
 */
type Form =
  | { form: 'earbuds'; shape: BudShape }
  | { form: 'headphones'; shape: HeadphoneShape }
  | { form: 'neckband'; shape: NeckbandShape }
  | { form: 'corded'; shape: CordedShape }
  | { form: 'speaker'; shape: SpeakerShape };

/**
 * The colour numbers are object keys, so they need not be consecutive or positive; NKP-LUN1 has -1
 * in quotes because a bare negative number is no valid property name. When such an object is
 * walked, 0, 1 and 2 come first in rising order and '-1' comes last, since it counts as an
 * ordinary string key. The values are limited to codes that the palette defines, so a new colour
 * has to be added there first. One code may have different numbers: Q1 is 3 for NKP-LUN7 and -1
 * for NKP-LUN1.
 */
export type Device = Form & { colours: Record<number, ColourCode> };

/** One entry is all that a new model needs. */
export const devices: Record<string, Device> = {
  'NKP-ORB6': {
    form: 'earbuds',
    colours: { 0: 'BK', 1: 'WH', 2: 'GY' },
    shape: {
      size: [150, 150, 112],
      square: 2.1,
      nozzle: 34,
      face: { inset: 0.82, dome: 10, finish: 'plate' },
      ring: 5,
      button: 'top',
    },
  },
  'NKP-ORB8': {
    form: 'earbuds',
    colours: { 0: 'BKG' },
    shape: {
      size: [158, 158, 118],
      square: 2.2,
      nozzle: 36,
      face: { inset: 0.9, dome: 24, finish: 'gloss' },
      ring: 9,
      button: 'top',
    },
  },
  'NKP-LUN6': {
    form: 'earbuds',
    colours: { 0: 'BK', 1: 'WH', 2: 'NV' },
    shape: {
      size: [132, 168, 104],
      square: 2.7,
      nozzle: 26,
      face: { inset: 0.72, dome: -8, finish: 'gloss' },
      mark: 'bar',
    },
  },
  'NKP-LUN7': {
    form: 'earbuds',
    colours: { 0: 'BK', 1: 'GR', 2: 'BG', 3: 'Q1', 4: 'Q2', 5: 'Q3', 6: 'Q4' },
    shape: {
      size: [140, 140, 100],
      square: 3.3,
      nozzle: 30,
      face: { inset: 0.78, dome: 4, finish: 'plate' },
      ring: 3,
      mark: 'dot',
    },
  },
  'NKP-LUN3': {
    form: 'earbuds',
    colours: { 0: 'BK', 1: 'WH', 2: 'BL', 3: 'PK' },
    shape: {
      size: [114, 142, 102],
      square: 2,
      nozzle: 32,
      face: { inset: 0.58, dome: 14, finish: 'plate' },
      mark: 'letter',
    },
  },
  'NKP-LUN3+': {
    form: 'earbuds',
    colours: { 0: 'BK', 1: 'BG', 2: 'GR', 3: 'TBK' },
    shape: {
      size: [114, 142, 102],
      square: 2,
      nozzle: 32,
      face: { inset: 0.7, dome: 14, finish: 'gloss' },
      ring: 6,
      mark: 'bar',
    },
  },
  'NKP-CUB2': {
    form: 'earbuds',
    colours: { 0: 'BK', 1: 'WH', 2: 'GR', 3: 'CA', 4: 'NRD', 5: 'PBW', 6: 'GY', 7: 'BW' },
    shape: {
      size: [106, 104, 90],
      square: 2.4,
      nozzle: 28,
      face: { inset: 0.7, dome: 8, finish: 'plate' },
      stem: 128,
      mark: 'dot',
    },
  },
  'NKP-DAR6': {
    form: 'earbuds',
    colours: { 0: 'BKG', 1: 'SV' },
    shape: {
      size: [122, 178, 110],
      square: 2.3,
      nozzle: 30,
      face: { inset: 0.86, dome: 16, finish: 'gloss' },
      ring: 7,
      button: 'top',
    },
  },
  'NKP-QEN2': {
    form: 'earbuds',
    colours: { 0: 'BK' },
    shape: {
      size: [184, 118, 104],
      square: 2.5,
      nozzle: 24,
      face: { inset: 0.8, dome: 6, finish: 'plate' },
      ring: 4,
      mark: 'letter',
    },
  },
  'NKP-LUN1': {
    form: 'earbuds',
    colours: { 0: 'BK', 1: 'WH', 2: 'NRD', '-1': 'Q1' },
    shape: {
      size: [118, 118, 132],
      square: 2.2,
      nozzle: 20,
      face: { inset: 0.92, dome: 3, finish: 'trim' },
      ring: 8,
      button: 'middle',
    },
  },
  'NKP-DAR1': {
    form: 'earbuds',
    colours: { 0: 'BK', 1: 'NRD' },
    shape: {
      size: [140, 124, 104],
      square: 2.2,
      nozzle: 30,
      face: { inset: 0.7, dome: 8, finish: 'plate' },
      ring: 6,
      fin: true,
      button: 'middle',
    },
  },
  'NKP-FLT3': {
    form: 'earbuds',
    colours: { 0: 'BK', 1: 'BL' },
    shape: {
      size: [156, 108, 98],
      square: 3.4,
      nozzle: 30,
      face: { inset: 0.74, dome: 4, finish: 'body' },
      fin: true,
      mark: 'bar',
    },
  },
  'NKP-OPA1': {
    form: 'headphones',
    colours: { 0: 'BKG' },
    shape: { cup: [158, 192], square: 2.3, depth: 78, face: 'dish', yoke: 'fork', band: 50 },
  },
  'NKP-WDN1': {
    form: 'headphones',
    colours: { 0: 'BW' },
    shape: {
      cup: [170, 178],
      square: 2,
      depth: 92,
      face: 'ring',
      yoke: 'fork',
      band: 46,
      bandFinish: 'leather',
    },
  },
  'NKP-STV2': {
    form: 'headphones',
    colours: { 0: 'BK', 1: 'WH', 2: 'NV', 3: 'CA', 4: 'GR' },
    shape: { cup: [150, 176], square: 2.9, depth: 66, face: 'flat', yoke: 'arm', band: 44 },
  },
  'NKP-STV1': {
    form: 'headphones',
    colours: { 0: 'BK', 1: 'WH' },
    shape: { cup: [146, 146], square: 2, depth: 60, face: 'metal', yoke: 'arm', band: 38 },
  },
  'NKP-QEN4': {
    form: 'headphones',
    colours: { 0: 'BK' },
    shape: { cup: [126, 204], square: 2.2, depth: 70, face: 'ring', yoke: 'arm', band: 52 },
  },
  'NKP-QEN8': {
    form: 'headphones',
    colours: { 0: 'SV' },
    shape: { cup: [162, 190], square: 3.6, depth: 72, face: 'dish', yoke: 'arm', band: 56 },
  },
  'NKP-MEL2': {
    form: 'headphones',
    colours: { 0: 'BK', 1: 'NRD' },
    shape: { cup: [150, 156], square: 2.1, depth: 84, face: 'cone', yoke: 'fork', band: 34 },
  },
  'NKP-NEK2': {
    form: 'neckband',
    colours: { 0: 'BK', 1: 'BG' },
    shape: { band: 8, module: 17, reach: 0.24, flat: 2.1, square: 2.8, bud: 'round' },
  },
  'NKP-NEK1': {
    form: 'neckband',
    colours: { 0: 'BK', 1: 'SV' },
    shape: { band: 10, module: 24, reach: 0.2, flat: 1, square: 2, bud: 'long' },
  },
  'NKP-DAR9': { form: 'corded', colours: { 0: 'BK' }, shape: { barrel: [66, 92], remote: 50 } },
  'NK-SPK4': {
    form: 'speaker',
    colours: { 0: 'BK', 1: 'BL', 2: 'NRD' },
    shape: { size: [390, 158, 158], square: 2, kind: 'tube' },
  },
  'NK-SPK6': {
    form: 'speaker',
    colours: { 0: 'BK' },
    shape: { size: [270, 300, 170], square: 3.6, kind: 'box' },
  },
};
