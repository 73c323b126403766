import { LeAudioFunc } from '../../../Logics/DeviceSettings/LeAudio/LeAudioFunc';
import { useLeaBondedList } from '../../accessors/useLeaBondedList';
import { useLeaMode } from '../../accessors/useLeaMode';
import { connecting, disconnecting, LE_BONDED, unpairing } from './sourceOperations';
import { useSourceOperations } from './useSourceOperations';

/** The sources on LE Audio; there are none while that mode is off. */
export function useLeAudioMultipoint() {
  const sources = useLeaBondedList();
  const { isInProgress, inProgress, run } = useSourceOperations();

  return {
    connectedDeviceList: sources.filter(({ isConnected }) => isConnected),
    knownDeviceList: sources.filter(({ isConnected }) => !isConnected),
    connect: (address: string) => run(connecting(LE_BONDED, address)),
    disconnect: (address: string) => run(disconnecting(LE_BONDED, address)),
    unpair: (address: string) => run(unpairing(LE_BONDED, address)),
    isInProgress,
    isLeAudioMode: useLeaMode(),
    setLeAudio: (isOn: boolean) => inProgress(() => LeAudioFunc.mutateLeaMode(isOn)),
  };
}
