import { useAtomValue } from 'jotai';
import { LeaBondedDeviceListState } from '../../Logics/DeviceSettings/LeAudioMultipoint/LeAudioMultipointState';
import type { MultipointDevice } from '../../Logics/DeviceSettings/Multipoint/MultipointDevice';
import { useLeaMode } from './useLeaMode';

const NONE: readonly MultipointDevice[] = [];

/** The device keeps these pairings while LE Audio is off, but cannot use them. */
export function useLeaBondedList(): readonly MultipointDevice[] {
  const sources = useAtomValue(LeaBondedDeviceListState);
  return useLeaMode() ? sources : NONE;
}
