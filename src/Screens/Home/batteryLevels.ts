/** The battery by side, as the home screens show it. */
import { atom, useAtomValue } from 'jotai';
import { FwUpdateCaptureModeState } from '../../Logics/DeveloperSettings/DebugFlags';
import {
  BatteryInfoState,
  type BatteryLevels,
} from '../../Logics/DeviceSettings/BatteryInfo/BatteryInfoState';
import { BatteryInfoUtils } from '../../Logics/DeviceSettings/BatteryInfo/BatteryInfoUtils';
import { BudsInfoState } from '../../Logics/DeviceSettings/BudsInfo/BudsInfoState';

/** For pictures of the app. */
const FULL: BatteryLevels = {
  primaryLevel: 100,
  secondaryLevel: 100,
  caseLevel: 100,
  isPrimaryLowBattery: false,
  isSecondaryLowBattery: false,
};

const battery = atom((get) => {
  const levels = get(FwUpdateCaptureModeState) ? FULL : get(BatteryInfoState);
  const { primaryLevel, secondaryLevel } = levels;
  return get(BudsInfoState).primaryBud === 'R'
    ? { ...levels, rchLevel: primaryLevel, lchLevel: secondaryLevel }
    : { ...levels, rchLevel: secondaryLevel, lchLevel: primaryLevel };
});

/** Levels in percent, -1 while unknown. */
export const useBatteryInfo = () => useAtomValue(battery);

// One cell for each number on the screen: a change draws nothing again but the entry that shows it

const { round } = BatteryInfoUtils;

const shownLevels = {
  L: atom((get) => round(get(battery).lchLevel)),
  R: atom((get) => round(get(battery).rchLevel)),
  C: atom((get) => round(get(battery).caseLevel, true)),
  /** The weaker bud speaks for both. */
  single: atom((get) => {
    const { primaryLevel, secondaryLevel } = get(battery);
    const isSecondaryWeaker = secondaryLevel > 0 && secondaryLevel < primaryLevel;
    return round(isSecondaryWeaker ? secondaryLevel : primaryLevel);
  }),
};

export const useShownLevel = (place: keyof typeof shownLevels): number =>
  useAtomValue(shownLevels[place]);

/** Whose battery the single entry tells. */
const singleLabel = atom((get) => {
  const { primaryBud, isSecondaryConnected } = get(BudsInfoState);
  const { primaryLevel, secondaryLevel } = get(battery);
  if (!isSecondaryConnected) return primaryBud;
  return primaryLevel > 0 && secondaryLevel > 0 ? 'L/R' : '';
});

export const useSingleLabel = (): string => useAtomValue(singleLabel);
