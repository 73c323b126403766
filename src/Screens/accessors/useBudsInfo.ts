import { useAtomValue } from 'jotai';
import { BudsInfoState } from '../../Logics/DeviceSettings/BudsInfo/BudsInfoState';

export function useBudsInfo() {
  const { primaryBud, isSecondaryConnected } = useAtomValue(BudsInfoState);
  return { primaryBud, isSecondaryConnected };
}
