import type { KeyAssignSetting } from '../../../Models/KeyTypes';
import { deviceCell } from '../deviceCells';

/** The entries of all keys, as the device listed them; changed ones move to the end. */
export const KeyAssignSettingsState = deviceCell<readonly KeyAssignSetting[]>([]);
