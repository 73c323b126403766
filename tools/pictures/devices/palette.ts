/*
 * Turns a colour code into a table of surface finishes, which the parts of a device name by
 * string. The code supplies up to four tints; `finishes` spreads them over the names and adds
 * fixed values for roughness and reflection. Joints, pins, steel, skin, screens and the lit
 * colours look the same for every code. The finish names are plain strings to the compiler, so
 * renaming one here means searching the parts for it.
 */
import type { Finish } from '../render/light.ts';

/** What a colour code looks like: housing, touch plate, trim, ear tips or cushions. */
interface Colour {
  body: string;
  /**
   * A tint that is left out falls back to the body colour, so `body` alone describes a device in
   * one colour.
   */
  plate?: string;
  trim?: string;
  rubber?: string;
  /** Smoked plastic: shiny, and the light gets into it. */
  clear?: boolean;
}

/**
 * Shared by BKG, BG and NV, so a new value changes all three.
 */
const gold = '#cf9f6d';
const silver = '#c9cdd1';
const pewter = '#8d9398';

/**
 * `satisfies` checks the entries yet keeps their names, from which `ColourCode` is drawn; an
 * annotation with string keys would let any string pass as a code.
 */
export const colours = {
  BK: { body: '#303236', plate: '#1e1f23', trim: pewter, rubber: '#404347' },
  /** Black with warm trim, for the models of the upper range. */
  BKG: { body: '#2c2d31', plate: '#1a1b1e', trim: gold, rubber: '#3d3f43' },
  TBK: { body: '#454b52', plate: '#2b3036', trim: '#6f777f', rubber: '#5b6168', clear: true },
  WH: { body: '#eceeef', plate: '#f7f8f8', trim: silver, rubber: '#dcdfe1' },
  SV: { body: '#c3c7cb', plate: '#d7dadd', trim: '#f1f2f3', rubber: '#a9adb2' },
  GY: { body: '#868c93', plate: '#747a81', trim: '#c3c8cd', rubber: '#6e747a' },
  GR: { body: '#5d7a69', plate: '#4c6758', trim: '#b9c4a8', rubber: '#4d5f55' },
  BG: { body: '#dccbb4', plate: '#e6d8c4', trim: gold, rubber: '#cdbda8' },
  BL: { body: '#3f618f', plate: '#335179', trim: '#a9bed6', rubber: '#3a506e' },
  NV: { body: '#2f3c58', plate: '#252f47', trim: gold, rubber: '#333d52' },
  PK: { body: '#ecbcbd', plate: '#f2cccc', trim: '#e3a08e', rubber: '#e3b3b4' },
  CA: { body: '#c08a55', plate: '#ad7843', trim: '#efd3a6', rubber: '#a5784c' },
  NRD: { body: '#98242f', plate: '#7f1a26', trim: '#d99a86', rubber: '#6f2029' },
  PBW: { body: '#a9c4dc', plate: '#bcd3e7', trim: '#eef3f7', rubber: '#9cb4c9' },
  BW: { body: '#6a4a39', plate: '#573a2b', trim: '#c89c74', rubber: '#54403a' },
  /** The four colours of the edition, each with its own accent. */
  Q1: { body: '#3a2a55', plate: '#281b40', trim: '#b48cf2', rubber: '#35294a' },
  Q2: { body: '#f2d24b', plate: '#fff3b0', trim: '#4a4030', rubber: '#5b523d' },
  Q3: { body: '#6d6a3c', plate: '#4a4826', trim: '#e0b23f', rubber: '#55532f' },
  Q4: { body: '#26364d', plate: '#18253a', trim: '#ff7a3d', rubber: '#2a3647' },
} satisfies Record<string, Colour>;

export type ColourCode = keyof typeof colours;

const highlights = { yellow: '#f8ea21', orange: '#f39325', white: '#ffffff', red: '#e04641' };

/** Keys that a guide points out, each with the finish that makes it stand out. */
export type Lit = Partial<Record<string, keyof typeof highlights>>;

/** The finishes that all device parts are made of. */
export function finishes(code: ColourCode): Record<string, Finish> {
  // Widened to `Colour` because only TBK has `clear`, which could otherwise not be read from the
  // union of entries.
  const colour: Colour = colours[code];
  const { body, plate = body, trim = body, rubber = body, clear = false } = colour;
  // Each highlight needs a finish of its own name below, because a `Lit` value goes straight into
  // a part as its finish.
  const lamp = (tint: string): Finish => ({
    colour: tint,
    rough: 0.5,
    mirror: 0.03,
    soft: 0.6,
    glow: 0.3,
  });
  // Smoked plastic changes `body` and `plate` only: the body's roughness falls from 0.34 to 0.12
  // and it gains a softness of 0.9. `cloth` and `thread` take the body and plate tints, so a
  // speaker's weave gets its two colours from that pair.
  return {
    body: clear
      ? { colour: body, rough: 0.12, mirror: 0.07, soft: 0.9 }
      : { colour: body, rough: 0.34, mirror: 0.05 },
    satin: { colour: body, rough: 0.62, mirror: 0.04 },
    shell: { colour: body, rough: 0.2, mirror: 0.05 },
    plate: { colour: plate, rough: clear ? 0.1 : 0.24, mirror: 0.055 },
    gloss: { colour: plate, rough: 0.08, mirror: 0.06 },
    button: { colour: plate, rough: 0.35, mirror: 0.06 },
    trim: { colour: trim, rough: 0.26, mirror: 0.5, metal: true },
    rubber: { colour: rubber, rough: 0.75, mirror: 0.03, soft: 0.45 },
    leather: { colour: rubber, rough: 0.6, mirror: 0.035, soft: 0.1 },
    key: { colour: trim, rough: 0.34, mirror: 0.3, metal: true },
    cloth: { colour: body, rough: 0.9, mirror: 0.02 },
    thread: { colour: plate, rough: 0.8, mirror: 0.03 },
    joint: { colour: '#101113', rough: 0.8, mirror: 0.02 },
    mesh: { colour: '#6d7175', rough: 0.6, mirror: 0.3, metal: true },
    pin: { colour: '#d9ac62', rough: 0.2, mirror: 0.6, metal: true },
    steel: { colour: '#c6cacd', rough: 0.22, mirror: 0.6, metal: true },
    print: { colour: trim, rough: 0.5, mirror: 0.2, metal: true },
    skin: { colour: '#d8c3b4', rough: 0.7, mirror: 0.025, soft: 0.45 },
    nail: { colour: '#eddcd2', rough: 0.3, mirror: 0.05, soft: 0.3 },
    screen: { colour: '#14161a', rough: 0.1, mirror: 0.05 },
    yellow: lamp(highlights.yellow),
    orange: lamp(highlights.orange),
    white: lamp(highlights.white),
    red: lamp(highlights.red),
  };
}
