import { messages } from '../../../Localization/messages';
import { offers } from '../../DeviceUtils/DeviceUtils';

export const KeyAssignPatternUtils = {
  isSupport: offers((features) => features.keyAssignPattern),
  toString: (mode: number): string => messages.KeyAssign_Modes[mode - 1] ?? '',
};
