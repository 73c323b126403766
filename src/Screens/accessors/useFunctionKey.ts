import { useAtomValue } from 'jotai';
import { FunctionKeyState } from '../../Logics/DeviceSettings/FunctionKey/FunctionKeyState';

export const useFunctionKey = () => useAtomValue(FunctionKeyState);
