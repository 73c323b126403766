import { useEffect } from 'react';
import { phone } from '../../Native/phone';
import { useReadValue } from '../Base/useReadValue';

/** False until the phone has answered. */
export function useIsNetworkConnected(): boolean {
  const [isConnected, setConnected] = useReadValue(() => phone().network.isConnected(), false);
  useEffect(() => {
    const subscription = phone().network.addListener(setConnected);
    return () => subscription.remove();
  }, [setConnected]);
  return isConnected;
}
