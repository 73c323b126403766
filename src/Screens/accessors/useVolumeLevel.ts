import { atom, getDefaultStore, useAtomValue } from 'jotai';
import { useMemo } from 'react';
import { useIsInFront } from '../../Components/useIsInFront';
import { VolumeLevelState } from '../../Logics/DeviceSettings/VolumeLevel/VolumeLevelState';

/** A covered screen keeps its last level: its slider would follow every step of a drag on the one in front. */
export function useVolumeLevel(): number {
  const isInFront = useIsInFront();
  const cell = useMemo(
    () => (isInFront ? VolumeLevelState : atom(getDefaultStore().get(VolumeLevelState))),
    [isInFront],
  );
  return useAtomValue(cell);
}
