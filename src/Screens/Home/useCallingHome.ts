import { getDefaultStore } from 'jotai';
import { useEffect } from 'react';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { CallState } from '../../Logics/DeviceSettings/CallState/CallState';
import { phone } from '../../Native/phone';
import { navigate } from '../../Utils/navigation';

/** A call closes whatever is open and shows the calling home; its end leads back to the home. */
export function useCallingHome(): void {
  useEffect(() => {
    const store = getDefaultStore();
    let actedOn = false;
    const follow = () => {
      const isInCall = store.get(CallState);
      if (isInCall === actedOn || !getConnectedDevice()?.modelInfo.supportFeatures.callingHome)
        return;
      actedOn = isInCall;
      navigate('DeviceHome');
      if (isInCall) navigate('CallingHome');
    };
    // Once the stack knows of the home, which is only being put on it now.
    const first = phone().timers.setTimeout(follow, 0);
    const stop = store.sub(CallState, follow);
    return () => {
      phone().timers.clearTimeout(first);
      stop();
    };
  }, []);
}
