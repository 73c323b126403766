import { useRef } from 'react';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { LeAudioMultipointFunc } from '../../../Logics/DeviceSettings/LeAudioMultipoint/LeAudioMultipointFunc';
import type { MultipointDevice } from '../../../Logics/DeviceSettings/Multipoint/MultipointDevice';
import { MultipointFunc } from '../../../Logics/DeviceSettings/Multipoint/MultipointFunc';
import { logDebug, logDebugError } from '../../../Utils/log';
import { useBrEdrMultipoint } from './useBrEdrMultipoint';
import { useLeAudioMultipoint } from './useLeAudioMultipoint';
import { useSourceOperations } from './useSourceOperations';

const MOST_CONNECTED = 2;
const USUAL_LIST_LENGTH = 8;

type OnConnected = (source: MultipointDevice) => void;

/** Pairing mode, with the wait for the source that comes of it. */
function usePairingMode(canConnect: boolean) {
  const removers = useRef<(() => void)[]>([]);
  const { isInProgress, inProgress } = useSourceOperations();

  function stopListening(): void {
    for (const remove of removers.current.splice(0)) remove();
  }

  /** Completes when the device waits; `onConnected` is called once, for the first source that comes. */
  async function enterPairingMode(onConnected: OnConnected): Promise<void> {
    if (!getConnectedDevice()) return;
    if (removers.current.length > 0)
      return logDebug('useMultipoint: enterPairingMode: invalid state');
    if (!canConnect) {
      return logDebug(
        `useMultipoint: enterPairingMode: the device is already connected to ${MOST_CONNECTED} source devices`,
      );
    }
    const once: OnConnected = (source) => {
      stopListening();
      onConnected(source);
    };
    removers.current = [
      MultipointFunc.setOnDeviceConnected(once),
      LeAudioMultipointFunc.setOnLeaDeviceConnected(once),
    ];
    try {
      await inProgress(MultipointFunc.enterPairingModeForMultipoint);
    } catch (error) {
      // A device that only answers late waits for a source all the same.
      cancelPairingMode().catch(logDebugError);
      throw error;
    }
  }

  async function cancelPairingMode(): Promise<void> {
    if (!getConnectedDevice()) return;
    stopListening();
    await MultipointFunc.cancelPairingModeForMultipoint();
  }

  return { isInProgress, enterPairingMode, cancelPairingMode };
}

const countOf = (kind: Record<'connectedDeviceList' | 'knownDeviceList', MultipointDevice[]>) =>
  kind.connectedDeviceList.length + kind.knownDeviceList.length;

const onBrEdrOnly =
  (operation: (address: string) => Promise<void>) => async (source: MultipointDevice) => {
    if (source.connectionType !== 'BrEdr') throw new Error('LeAudio Method not implemented.');
    await operation(source.address);
  };

/** The device's sources of both kinds as one list. An operation ends when the device has reported. */
export function useMultipointUseCase() {
  const brEdr = useBrEdrMultipoint();
  const leAudio = useLeAudioMultipoint();
  const features = getConnectedDevice()?.modelInfo.supportFeatures;
  const connectedDeviceList = [...brEdr.connectedDeviceList, ...leAudio.connectedDeviceList];
  const canConnect = connectedDeviceList.length < MOST_CONNECTED;
  const { isInProgress: isEnteringPairing, ...pairingMode } = usePairingMode(canConnect);
  const room = {
    canConnect,
    isDeviceListMax:
      countOf(brEdr) >= (features?.multipointPairedDeviceMaxNum ?? USUAL_LIST_LENGTH) ||
      countOf(leAudio) >= (features?.multipointBondedDeviceMaxNum ?? USUAL_LIST_LENGTH),
  };
  const latestRoom = useRef(room);
  latestRoom.current = room;
  const kindOf = ({ connectionType }: MultipointDevice) =>
    connectionType === 'BrEdr' ? brEdr : leAudio;

  return {
    connectedDeviceList,
    knownDeviceList: [...brEdr.knownDeviceList, ...leAudio.knownDeviceList],
    ...room,
    /** For after a wait: a known source may have connected by itself, as soon as multipoint is on. */
    roomNow: () => latestRoom.current,
    connect(source: MultipointDevice): Promise<void> {
      if (!canConnect) {
        logDebug(
          `useLeAudioMultipoint: connect: the device is alread ${MOST_CONNECTED} source devices`,
        );
      }
      return kindOf(source).connect(source.address);
    },
    disconnect: (source: MultipointDevice) => kindOf(source).disconnect(source.address),
    unpair: (source: MultipointDevice) => kindOf(source).unpair(source.address),
    connectHfp: onBrEdrOnly(brEdr.connectHfp),
    disconnectHfp: onBrEdrOnly(brEdr.disconnectHfp),
    connectA2dp: onBrEdrOnly(brEdr.connectA2dp),
    disconnectA2dp: onBrEdrOnly(brEdr.disconnectA2dp),
    ...pairingMode,
    isInProgress: brEdr.isInProgress || leAudio.isInProgress || isEnteringPairing,
    isAppDevice: brEdr.isAppDevice,
    regetApBdAddressIos: brEdr.regetApBdAddressIos,
    isEnabled: brEdr.isEnabled,
    setIsEnabled: brEdr.setIsEnabled,
    isLeAudioMode: leAudio.isLeAudioMode,
    setLeAudio: leAudio.setLeAudio,
  };
}

export type MultipointUseCase = ReturnType<typeof useMultipointUseCase>;
