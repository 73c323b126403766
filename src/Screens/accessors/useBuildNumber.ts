import { useAtomValue } from 'jotai';
import { BuildNumberState } from '../../Logics/DeviceSettings/BuildNumber/BuildNumberState';

export const useBuildNumber = () => useAtomValue(BuildNumberState);
