import { atom } from 'jotai';

export interface ProductLocatorSetting {
  isEnabled: boolean;
}

export const defaultSettings: ProductLocatorSetting = { isEnabled: false };

/** The setting in effect: off while the phone does not let the app use its position. */
export const ProductLocatorSettingState = atom<ProductLocatorSetting>(defaultSettings);
