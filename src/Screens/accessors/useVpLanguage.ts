import { useAtomValue } from 'jotai';
import { VpLanguageState } from '../../Logics/DeviceSettings/VpLanguage/VpLanguageState';

export const useVpLanguage = () => useAtomValue(VpLanguageState);
