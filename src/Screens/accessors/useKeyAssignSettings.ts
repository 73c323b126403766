import { useAtomValue } from 'jotai';
import { KeyAssignSettingsState } from '../../Logics/DeviceSettings/KeyAssignSettings/KeyAssignSettingsState';

export const useKeyAssignSettings = () => useAtomValue(KeyAssignSettingsState);
