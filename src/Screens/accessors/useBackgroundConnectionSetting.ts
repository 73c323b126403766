import { useAtomValue } from 'jotai';
import { BackgroundConnectionSettingState } from '../../Logics/BackgroundConnection/BackgroundConnectionSettingState';

export const useBackgroundConnectionSetting = () => useAtomValue(BackgroundConnectionSettingState);
