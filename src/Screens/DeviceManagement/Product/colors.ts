import { messages } from '../../../Localization/messages';
import { DeviceColorUtils } from '../../../Logics/DeviceSettings/ColorId/DeviceColorUtils';

const LIMITED_COLOR = -1;

export const colorName = (colorId: number): string =>
  colorId === LIMITED_COLOR ? messages.OP_16 : `${messages.OP_15} ${colorId + 1}`;

/** The colour at a place of the connected model's list; a limited edition stands last. */
export const colorAt = (index: number): number =>
  DeviceColorUtils.hasLimitedColor() && index === DeviceColorUtils.getNumOfColorOptions() - 1
    ? LIMITED_COLOR
    : index;
