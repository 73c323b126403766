import { atom } from 'jotai';

/** The app keeps its device while no screen is open. */
export const BackgroundConnectionSettingState = atom({ isEnabled: false });
