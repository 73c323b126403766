import { useAtomValue } from 'jotai';
import { VolumeLevelState } from '../../Logics/DeviceSettings/VolumeLevel/VolumeLevelState';

export const useVolumeLevel = () => useAtomValue(VolumeLevelState);
