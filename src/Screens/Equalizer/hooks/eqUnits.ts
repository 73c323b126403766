import { TwsPlusFunc } from '../../../Logics/DeviceSettings/TwsPlus/TwsPlusFunc';
import type { BusyOption } from './useShowLoading';

/** Sliders and their icons count in half decibels, up to so many either way. */
export const MAX_STEP = 12;
export const BANDS = [0, 1, 2, 3, 4];

export const gainDbToValues = (gains: readonly number[]): number[] =>
  // Plus 0: a slight cut would round to -0.
  gains.map((gain) => Math.round(gain * 2) + 0);

const EQ_DEFAULT_SLEEP_TIME = 200;
const EQ_TWSPLUS_SLEEP_TIME = 500;

export const usualPause: BusyOption = {
  condition: () => true,
  extraLoadingTime: EQ_DEFAULT_SLEEP_TIME,
};

/** With TWS plus, the other earbud gets each change by way of the phone. */
export const twsPlusPause: BusyOption = {
  condition: () => TwsPlusFunc.getRefIsTwsPlus(),
  extraLoadingTime: EQ_TWSPLUS_SLEEP_TIME,
};
