/**
 * Devices tell a curve less exactly than the app has written it, and hand out the lists in an order of
 * their own. So curves are compared here only, and a reply counts as the curve that the user made.
 */

import type { EqParameter } from '../../../Models/EqParameter';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';

/** Chips count in fractions, such as sixtieths of a decibel. No step of the app's is so small. */
const NOISE = 0.02;

type Bands = 'gains' | 'freq' | 'q';

function haveSame(list: Bands, a: EqParameter, b: EqParameter): boolean {
  const [one, other] = [a, b].map((param) => param[list]?.slice(0, param.bandNum));
  if (!one || !other) return one === other;
  return (
    one.length === other.length &&
    one.every((value, band) => Math.abs(value - (other[band] ?? 0)) < NOISE)
  );
}

const asTold = (param: EqParameter) => getConnectedDevice()?.transport.eqAsTold?.(param) ?? param;

/** Replies whose exact values nobody knows. Two exact curves differ, though the device rounds both alike. */
const replies = new WeakSet<EqParameter>();

const isReplyTo = (reply: EqParameter, exact: EqParameter) =>
  replies.has(reply) && haveSame('q', asTold(exact), reply);

/** Frequencies and widths, without the gains. */
export const haveSameBands = (a: EqParameter, b: EqParameter): boolean =>
  haveSame('freq', a, b) && (haveSame('q', a, b) || isReplyTo(a, b) || isReplyTo(b, a));

/** Whether two curves are the same to the connected device. */
export const isSameCurve = (a: EqParameter, b: EqParameter): boolean =>
  a === b || (haveSame('gains', a, b) && haveSameBands(a, b));

const MAX_HELD = 10;

/** What the device has taken or told since it was connected, the latest first. */
let held: readonly EqParameter[] = [];

export function forgetHeldCurves(): void {
  held = [];
}

export function noteHeldCurve(param: EqParameter): void {
  held = [param, ...held].slice(0, MAX_HELD);
}

export const latestHeldCurve = (): EqParameter | undefined => held[0];

/** A reply, with the values that the app knows to be behind it. */
export function exactCurve(told: EqParameter): EqParameter {
  replies.add(told);
  const known = held.find((param) => isSameCurve(param, told));
  return known ? { ...known, globalGain: told.globalGain } : told;
}
