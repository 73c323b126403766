import { useAtomValue } from 'jotai';
import { TouchSensitivityState } from '../../Logics/DeviceSettings/TouchSensitivity/TouchSensitivityState';

export const useTouchSensitivity = () => useAtomValue(TouchSensitivityState);
