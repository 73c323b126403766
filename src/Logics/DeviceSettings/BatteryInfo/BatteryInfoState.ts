import { deviceCell } from '../deviceCells';

export interface BatteryLevels {
  /** Percent; -1 for a level that the device does not tell. */
  primaryLevel: number;
  secondaryLevel: number;
  caseLevel: number;
  isPrimaryLowBattery: boolean;
  isSecondaryLowBattery: boolean;
}

export const UNKNOWN_LEVELS: BatteryLevels = {
  primaryLevel: -1,
  secondaryLevel: -1,
  caseLevel: -1,
  isPrimaryLowBattery: false,
  isSecondaryLowBattery: false,
};

export const BatteryInfoState = deviceCell<BatteryLevels>(UNKNOWN_LEVELS);
