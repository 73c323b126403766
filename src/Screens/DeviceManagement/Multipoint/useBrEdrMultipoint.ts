import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { ConnectionManagerFunc } from '../../../Logics/ConnectionManager/ConnectionManagerFunc';
import { MultipointFunc } from '../../../Logics/DeviceSettings/Multipoint/MultipointFunc';
import { BtProfile } from '../../../Models/DeviceSettingTypes';
import { ProtocolType } from '../../../Models/ProductIds';
import { logDebug, logDebugError } from '../../../Utils/log';
import { isIOS } from '../../../Utils/Platform';
import {
  useAppBdAddress,
  useIsMultipointEnabled,
  usePairedDeviceList,
} from '../../accessors/useMultipoint';
import { BR_EDR, changingProfile, connecting, disconnecting, unpairing } from './sourceOperations';
import { useSourceOperations } from './useSourceOperations';

/** Nothing while the device has not told which of its sources this phone is. */
function isAppDevice(address: string): boolean | undefined {
  const own = MultipointFunc.getRefAppBdAddress();
  return getConnectedDevice() && own ? address === own : undefined;
}

/** These devices tell an iPhone its address only over a new link. */
async function askForOwnAddress(): Promise<void> {
  logDebug('regetApBdAddressIos');
  ConnectionManagerFunc.pause();
  try {
    // With the synchronisation, which reads the address: without one, nobody would hear the device's
    // reports on the new link.
    await ConnectionManagerFunc.reconnect();
  } catch (error) {
    logDebugError(error);
    await ConnectionManagerFunc.disconnect().catch(logDebugError);
  } finally {
    ConnectionManagerFunc.resume();
  }
}

/** The sources on classic Bluetooth. */
export function useBrEdrMultipoint() {
  const sources = usePairedDeviceList();
  // The device tells it after the list.
  useAppBdAddress();
  const { isInProgress, inProgress, run } = useSourceOperations();
  const changeProfile = (profile: BtProfile, connect: boolean) => (address: string) =>
    run(changingProfile(address, profile, connect));

  return {
    connectedDeviceList: sources.filter(({ isConnected }) => isConnected),
    knownDeviceList: sources.filter(({ isConnected }) => !isConnected),
    connect: (address: string) => run(connecting(BR_EDR, address)),
    disconnect: (address: string) => run(disconnecting(BR_EDR, address)),
    unpair: (address: string) => run(unpairing(BR_EDR, address)),
    connectHfp: changeProfile(BtProfile.HFP, true),
    disconnectHfp: changeProfile(BtProfile.HFP, false),
    connectA2dp: changeProfile(BtProfile.A2DP, true),
    disconnectA2dp: changeProfile(BtProfile.A2DP, false),
    isInProgress,
    isAppDevice,
    async regetApBdAddressIos(): Promise<void> {
      const protocol = getConnectedDevice()?.modelInfo.protocolType;
      if (isIOS() && protocol === ProtocolType.GAIA_V3) await inProgress(askForOwnAddress);
    },
    isEnabled: useIsMultipointEnabled(),
    setIsEnabled: (isEnabled: boolean) =>
      inProgress(() => MultipointFunc.mutateIsEnabled(isEnabled)),
  };
}
