import { useState } from 'react';
import { logDebugError } from '../../../Utils/log';
import type { MultipointUseCase } from './useMultipointUseCase';

/** Pairs a new source: `start` begins it, and `dialog` is what `PairingNewDeviceDialog` is given. */
export function usePairingDialog(multipoint: MultipointUseCase) {
  const [visible, setVisible] = useState(false);
  const [pairedAddress, setPairedAddress] = useState<string>();
  const close = () => setVisible(false);

  return {
    async start(): Promise<void> {
      // A second tap, while the device has not answered the first one.
      if (multipoint.isInProgress) return;
      setPairedAddress(undefined);
      await multipoint.enterPairingMode(({ address }) => setPairedAddress(address));
      setVisible(true);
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
      onPressCancel(): void {
        close();
        multipoint.cancelPairingMode().catch(logDebugError);
      },
    },
  };
}
