/**
 * One tap does one thing. People tap twice, and they tap while things move: what has just appeared under
 * a finger is not what it meant. So for a moment after a touch, another one on the same spot counts only
 * if the same control with the same name still lies there. A control at rest can be tapped as quickly as
 * anybody likes, also while it is carried along a little.
 */
import { phone } from '../Native/phone';

/** More than two taps of one finger are apart, less than anybody needs to see and answer what is new. */
export const MOMENT_MS = 350;
/** Nobody has seen anything sooner, and moved a finger to it. */
const GLANCE_MS = 300;
/** A finger that taps twice strays less, and the middles of two controls lie further apart. */
export const SPOT = 24;
/** A touch that moved further was a drag: a list that is flung again and again must follow. */
const SLACK = 10;

export interface Place {
  pageX: number;
  pageY: number;
}

/** What lies under a finger. */
export interface Control {
  /** The same for as long as the control exists. */
  identity: unknown;
  /** "Start" and "Stop" are two things, whether or not they are drawn by one button. */
  name: string;
}

/** What the finger means: the control that it touched first, even if that was too new to count. */
let last: { place: Place; control: Control } | undefined;
/** Whether the present touch was the one that set it. */
let isFirst = false;
/** When the last touch ended, whether it counted or not. */
let endedAt = 0;
let isDown = false;
let isRefused = false;
let changedAt = 0;
let onChange = () => {};

const distance = (one: Place, other: Place) =>
  Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY);

const isWithin = (ms: number, at: number) => Math.abs(phone().timers.now() - at) < ms;

/**
 * A screen or a dialog comes in, or an alert of the system has gone: a finger that is on its way means what
 * lay there before.
 */
export function sceneChanges(): void {
  changedAt = phone().timers.now();
  onChange();
}

export function listenToScene(callback: () => void): void {
  onChange = callback;
}

export const isSceneNew = (): boolean => isWithin(GLANCE_MS, changedAt);

const isAnother = (place: Place, { identity, name }: Control): boolean =>
  last !== undefined &&
  isWithin(MOMENT_MS, endedAt) &&
  distance(place, last.place) < SPOT &&
  (identity !== last.control.identity || name !== last.control.name);

/** Whether a touch that came now would count. */
export const isMeant = (place: Place, control: Control): boolean =>
  !isSceneNew() && !isAnother(place, control);

/** Answers whether it counts. */
export function touchBegins(place: Place, control: Control): boolean {
  isDown = true;
  isRefused = !isMeant(place, control);
  // Whoever goes on tapping still means the first control.
  isFirst = !isAnother(place, control);
  if (isFirst) last = { place, control };
  endedAt = phone().timers.now();
  return !isRefused;
}

export function touchEnds(place: Place): void {
  isDown = false;
  if (last && isFirst && distance(place, last.place) > SLACK) last = undefined;
  endedAt = phone().timers.now();
  // The moment begins when the tap's work is drawn, which takes a slow phone a while.
  phone().timers.setTimeout(() => {
    endedAt = phone().timers.now();
    onChange();
  }, 0);
}

/** For the system's own controls, which react to a touch before the app is asked. */
export const doesTouchCount = (): boolean =>
  !(isRefused && (isDown || isWithin(MOMENT_MS, endedAt)));
