import { VolumeStepId } from '../../../Models/SoundTypes';
import { offers } from '../../DeviceUtils/DeviceUtils';

/** How many levels there are, silence included. */
const VolumeStepValue: Readonly<Record<number, number>> = {
  [VolumeStepId.STEP16]: 17,
  [VolumeStepId.STEP32]: 33,
  [VolumeStepId.STEP64]: 65,
  [VolumeStepId.STEP100]: 101,
};

function toMaxLevel(step?: number, otherwise = 16): number {
  const levels = step === undefined ? undefined : VolumeStepValue[step];
  return levels ? levels - 1 : otherwise;
}

export const VolumeStepUtils = {
  isSupport: offers((features) => features.volumeStep),
  canSet100Step: offers((features) => features.has100StepVolume),
  toString: (step?: number): string => `${toMaxLevel(step, 100)}steps`,
  toMaxLevel: (step?: number): number => toMaxLevel(step),
};
