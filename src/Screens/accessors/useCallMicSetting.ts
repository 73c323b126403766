import { useAtomValue } from 'jotai';
import { CallMicSettingState } from '../../Logics/DeviceSettings/CallMicSetting/CallMicSettingState';

export const useCallMicSetting = () => useAtomValue(CallMicSettingState);
