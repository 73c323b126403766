/** Judges from the newest signal readings, in dBm, whether a bud was left behind. */
import type { DeviceModelInfo, SignalThreshold } from '../../Models/DeviceModelInfo';
import { isIOS } from '../../Utils/Platform';

export type Thresholds = NonNullable<DeviceModelInfo['supportFeatures']['misplaceThreshold']>;

export const defaultThresholds = (): Thresholds => ({
  primary: { low: isIOS() ? -70 : -75, high: -55 },
  secondary: { low: -80, high: -65 },
});

/** True: misplaced. Null: not judged yet. */
export type Verdict = boolean | null;

/** Newest first. */
export type Readings = readonly number[];

/** Until it is pushed out, the 0 keeps a fresh window from counting as weak throughout. */
export const NO_READINGS: Readings = [0];

const WINDOW = 20;
const RETURN_READINGS = 5;
const SEMI_LOW_READINGS = 10;
const SECONDARY_READINGS = 5;
const SECONDARY_WEAK_READINGS = 3;

/** A phone whose screen is off mostly lies in a pocket. */
const SCREEN_OFF_MARGIN = 5;
const ABOVE_LOW = 5;

/** 0 is no reading: the one before it is repeated. */
export const withReading = (readings: Readings, rssi: number): Readings =>
  [rssi || (readings[0] ?? 0), ...readings].slice(0, WINDOW);

export interface PrimaryJudgement {
  verdict: Verdict;
  /** Weak for a while, though not misplaced yet: a link that drops now was walked away from. */
  isSemiLow: boolean;
}

export function primaryLimits(
  threshold: SignalThreshold,
  correction: number,
  isScreenOn: boolean,
): SignalThreshold {
  const low = threshold.low + correction - (isScreenOn ? 0 : SCREEN_OFF_MARGIN);
  return { low, high: threshold.high > low ? threshold.high : low + ABOVE_LOW };
}

export function judgePrimary(
  readings: Readings,
  { low, high }: SignalThreshold,
  previous: PrimaryJudgement,
): PrimaryJudgement {
  if (readings.length < WINDOW) return previous;
  if (readings.slice(0, RETURN_READINGS).every((rssi) => rssi > high)) {
    return { verdict: false, isSemiLow: false };
  }
  if (previous.verdict) return previous;
  if (readings.every((rssi) => rssi < low)) return { verdict: true, isSemiLow: false };
  const isSemiLow = readings.slice(0, SEMI_LOW_READINGS).every((rssi) => rssi < low + ABOVE_LOW);
  return { verdict: previous.verdict, isSemiLow };
}

export function judgeSecondary(
  readings: Readings,
  { low, high }: SignalThreshold,
  previous: Verdict,
): Verdict {
  const [newest = 0] = readings;
  if (readings.length <= SECONDARY_READINGS) return previous;
  if (newest > high) return false;
  const weak = readings.slice(0, SECONDARY_READINGS).filter((rssi) => rssi < low);
  return newest < low && weak.length >= SECONDARY_WEAK_READINGS ? true : previous;
}
