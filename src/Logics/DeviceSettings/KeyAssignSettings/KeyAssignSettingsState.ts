import { atom } from 'jotai';
import type { KeyAssignSetting } from '../../../Models/KeyTypes';

/** The entries of all keys, as the device listed them; changed ones move to the end. */
export const KeyAssignSettingsState = atom<readonly KeyAssignSetting[]>([]);
