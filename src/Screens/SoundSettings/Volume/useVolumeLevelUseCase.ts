import { useState } from 'react';
import { pacedWrites } from '../../../Logics/DeviceSettings/pacedWrites';
import { VolumeLevelFunc } from '../../../Logics/DeviceSettings/VolumeLevel/VolumeLevelFunc';
import { VolumeStepUtils } from '../../../Logics/DeviceSettings/VolumeStep/VolumeStepUtils';
import { logDebug } from '../../../Utils/log';
import { useVolumeLevel } from '../../accessors/useVolumeLevel';
import { useVolumeStep } from '../../accessors/useVolumeStep';

const getCurrentLevel = VolumeLevelFunc.getRefVolumeLevel;

/** The device's own volume. A burst of levels becomes a short run of writes that ends on the last. */
export function useVolumeLevelUseCase() {
  const volumeLevel = useVolumeLevel();
  const maxLevel = VolumeStepUtils.toMaxLevel(useVolumeStep());
  const [isBlocking, setIsBlocking] = useState(false);
  const [writes] = useState(() =>
    pacedWrites<number>({ name: 'setVolumeLevel', write: VolumeLevelFunc.mutate }),
  );

  /** Levels outside the range are ignored. */
  async function setVolumeLevel(level: number): Promise<void> {
    if (level < 0 || level > maxLevel) return;
    logDebug('START setVolumeLevel');
    setIsBlocking(true);
    try {
      await writes.request(level);
    } finally {
      setIsBlocking(writes.isRunning());
      // A level that only waits in the run of another call ends with that.
      if (!writes.isRunning()) logDebug('END setVolumeLevel');
    }
  }

  return {
    volumeLevel,
    maxLevel,
    /** Writes are under way, so `volumeLevel` may lag behind what was asked for. */
    isBlocking,
    setVolumeLevel,
    incrementLevel(): Promise<void> {
      logDebug('incrementLevel');
      return setVolumeLevel(getCurrentLevel() + 1);
    },
    decrementLevel(): Promise<void> {
      logDebug('decrement');
      return setVolumeLevel(getCurrentLevel() - 1);
    },
    getCurrentLevel,
  };
}
