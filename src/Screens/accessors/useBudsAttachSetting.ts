import { useAtomValue } from 'jotai';
import { BudsAttachSettingState } from '../../Logics/DeviceSettings/BudsAttachSetting/BudsAttachSettingState';

export const useBudsAttachSetting = () => useAtomValue(BudsAttachSettingState);
