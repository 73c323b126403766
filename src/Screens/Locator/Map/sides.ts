import { messages } from '../../../Localization/messages';
import {
  isValidCoordinate,
  type LocatorPosition,
} from '../../../Logics/ProductLocator/LocatorPosition';
import { DEVICE_MODEL_INFO_LIST } from '../../../Models/DeviceModelInfoList';
import type { DeviceModelType } from '../../../Models/ProductIds';

/** The left bud, the right bud, or the device as a whole, which stands at the right side's place. */
export type Side = 'lch' | 'rch' | 'hp';

export interface LocatorMapInputs {
  deviceModel: DeviceModelType;
  rchLocation: LocatorPosition;
  lchLocation: LocatorPosition;
  /** 0 for a side that was never fixed. */
  rchTimestamp: number;
  lchTimestamp: number;
}

export const locationOf = (inputs: LocatorMapInputs, side: Side): LocatorPosition =>
  side === 'lch' ? inputs.lchLocation : inputs.rchLocation;

export const isTw = ({ deviceModel }: LocatorMapInputs): boolean =>
  DEVICE_MODEL_INFO_LIST.get(deviceModel)?.isTw ?? false;

/** Those that have a place: each bud by itself, or the device as one. */
export const shownSides = (inputs: LocatorMapInputs, isSplit: boolean): Side[] =>
  (isSplit ? (['lch', 'rch'] as const) : (['hp'] as const)).filter((side) =>
    isValidCoordinate(locationOf(inputs, side)),
  );

/** What a screen reader says. */
export const nameOf = (side: Side): string =>
  ({ lch: messages.OP_20_01, rch: messages.OP_20_03, hp: messages.PRODUCT_BUTTON })[side];
