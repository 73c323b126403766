/**
 * One tap does one thing. People tap twice, and they tap while things move: what has just appeared under
 * a finger is not what it meant. So for a moment after a touch, another one on the same spot counts only
 * if the same control with the same name still lies there, and none counts for a screen that the first has
 * opened. A control at rest can be tapped as quickly as anybody likes, also while it is carried along a little.
 */
import { phone } from '../Native/phone';

/**
 * The second half of a double tap comes within 250 ms, and people who are quick on purpose take longer.
 * `simulator/suites/taps` measures both.
 */
export const MOMENT_MS = 260;
/** A finger that taps twice strays less, and the middles of two controls lie further apart. */
export const SPOT = 24;
/** A touch that moved further was a drag: a list that is flung again and again must follow. */
const SLACK = 10;

export interface Place {
  pageX: number;
  pageY: number;
}

/** The identity of each screen's "Back": it is one wish, however many screens it leads through. */
export const BACK = 'back';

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
/** When the app last heard that a finger came or went, whether its touch counted or not. */
let heardAt = 0;
/** The same by the finger's own clock, which also tells how soon the next one came when the phone was busy. */
let touchedAt = 0;
let isDown = false;
let isRefused = false;
let changedAt = 0;
/** Since a finger last came or went. */
let hasChanged = false;
let onChange = () => {};

const distance = (one: Place, other: Place) =>
  Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY);

const isMoment = (from: number, to: number) => Math.abs(to - from) < MOMENT_MS;
const isRecent = (at: number) => isMoment(at, phone().timers.now());

/**
 * A screen or a dialog comes in, or an alert of the system has gone: a finger that is on its way means what
 * lay there before. A screen tells of itself when it `isDrawn`, which takes a while: right after a touch it
 * is that touch's work, and whoever is quick already means what is on it.
 */
export function sceneChanges(isDrawn = false): void {
  hasChanged = true;
  if (!isDrawn || isDown || !isRecent(heardAt)) changedAt = phone().timers.now();
  onChange();
}

export function listenToScene(callback: () => void): void {
  onChange = callback;
}

/** `time` is the finger's. */
export const isSceneNew = (time: number): boolean =>
  isRecent(changedAt) || (hasChanged && isMoment(touchedAt, time));

const isAnother = (place: Place, { identity, name }: Control, time: number): boolean =>
  last !== undefined &&
  isMoment(touchedAt, time) &&
  distance(place, last.place) < SPOT &&
  (identity !== last.control.identity || name !== last.control.name);

const isBackAgain = ({ identity }: Control): boolean =>
  identity === BACK && last?.control.identity === BACK;

/** Whether a touch that came then would count. */
export const isMeant = (place: Place, control: Control, time: number): boolean =>
  !isAnother(place, control, time) && (!isSceneNew(time) || isBackAgain(control));

function noteFinger(time: number): void {
  heardAt = phone().timers.now();
  touchedAt = time;
  hasChanged = false;
}

/** Answers whether it counts. `time` is the finger's, where the event tells it. */
export function touchBegins(place: Place, control: Control, time = phone().timers.now()): boolean {
  isDown = true;
  isRefused = !isMeant(place, control, time);
  // Whoever goes on tapping still means the first control.
  isFirst = !isAnother(place, control, time);
  if (isFirst) last = { place, control };
  // Phones tell no end of a touch whose control has gone meanwhile.
  noteFinger(time);
  return !isRefused;
}

/** Taken away, a touch was a drag as well: the system tells no more of it, however short it was until then. */
export function touchEnds(place: Place, time = phone().timers.now(), isTakenAway = false): void {
  isDown = false;
  const wasDrag = isTakenAway || (last && distance(place, last.place) > SLACK);
  if (isFirst && wasDrag) last = undefined;
  noteFinger(time);
}

/** For the system's own controls, which react to a touch before the app is asked. */
export const doesTouchCount = (): boolean => !(isRefused && (isDown || isRecent(heardAt)));
