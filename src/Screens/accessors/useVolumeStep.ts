import { useAtomValue } from 'jotai';
import { VolumeStepState } from '../../Logics/DeviceSettings/VolumeStep/VolumeStepState';

export const useVolumeStep = () => useAtomValue(VolumeStepState);
