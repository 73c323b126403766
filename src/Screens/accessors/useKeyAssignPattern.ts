import { useAtomValue } from 'jotai';
import { KeyAssignPatternState } from '../../Logics/DeviceSettings/KeyAssignPattern/KeyAssignPatternState';

export const useKeyAssignPattern = () => useAtomValue(KeyAssignPatternState);
