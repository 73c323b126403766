import { useEffect, useRef, useState } from 'react';
import { logDebugError } from '../../../Utils/log';
import { useNavigation } from '../../../Utils/navigation';
import type { MultipointUseCase } from './useMultipointUseCase';

/** Pairs a new source: `start` begins it, and `dialog` is what `PairingNewDeviceDialog` is given. */
export function usePairingDialog(multipoint: MultipointUseCase) {
  const navigation = useNavigation();
  const [visible, setVisible] = useState(false);
  const [pairedAddress, setPairedAddress] = useState<string>();
  const close = () => setVisible(false);
  const stopWaiting = useRef(() => {});
  stopWaiting.current = () => void multipoint.cancelPairingMode().catch(logDebugError);

  // The device waits on after a source that it knew has come, and when a call takes the screen away.
  useEffect(() => (visible ? () => stopWaiting.current() : undefined), [visible]);

  return {
    async start(): Promise<void> {
      // A second tap, while the device has not answered the first one.
      if (multipoint.isInProgress) return;
      setPairedAddress(undefined);
      await multipoint.enterPairingMode(({ address }) => setPairedAddress(address));
      // The user may have gone on while the device was slow to answer.
      if (navigation.isFocused()) setVisible(true);
      else stopWaiting.current();
    },
    dialog: {
      visible,
      inProgress: multipoint.isInProgress,
      connected: pairedAddress !== undefined,
      // From the list, since its profiles connect one after the other.
      pairedDeviceInfo: multipoint.connectedDeviceList.find(
        ({ address }) => address === pairedAddress,
      ),
      onPressComplete: close,
      onPressCancel: close,
    },
  };
}
