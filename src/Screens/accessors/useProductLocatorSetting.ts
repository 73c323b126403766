import { useAtomValue } from 'jotai';
import { ProductLocatorSettingState } from '../../Logics/ProductLocator/ProductLocatorSettingState';

export const useProductLocatorSetting = () => useAtomValue(ProductLocatorSettingState);
