import { useEffect, useState } from 'react';
import { phone } from '../../Native/phone';
import { logDebugError } from '../../Utils/log';

/** False until the phone has answered. */
export function useIsNetworkConnected(): boolean {
  const [isConnected, setIsConnected] = useState<boolean>();
  useEffect(() => {
    const { network } = phone();
    const subscription = network.addListener(setIsConnected);
    network
      .isConnected()
      // A change that was heard meanwhile is newer than the answer.
      .then((answer) => setIsConnected((heard) => heard ?? answer))
      .catch(logDebugError);
    return () => subscription.remove();
  }, []);
  return isConnected ?? false;
}
