import { operations } from '../../../Transports/CommandTransport';
import { logDebug, logDebugError } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { LeAudioUtils } from '../LeAudio/LeAudioUtils';
import type { MultipointDevice } from '../Multipoint/MultipointDevice';
import { MultipointUtils } from '../Multipoint/MultipointUtils';
import { SourceList } from '../Multipoint/SourceList';
import { acknowledged, checkAddress, sourceOfReply } from '../Multipoint/sourceCommands';
import { operationOf } from '../settingAccess';
import { LeaBondedDeviceListState } from './LeAudioMultipointState';

const bondedSources = new SourceList(LeaBondedDeviceListState, {
  addresses: (device) => operationOf(device, operations.getLeaBondedDeviceList)(),
  source: async (address, device) => {
    const reply = await operationOf(device, operations.getLeaBondedDeviceInfo)(address);
    return {
      connectionType: 'LeAudio',
      ...sourceOfReply('getLeaBondedDeviceList', address, reply),
    };
  },
});

function onLeaBondedDeviceStateChanged(address: string, state?: number): void {
  const device = getConnectedDevice();
  if (!device) return;
  const isConnected = state !== 0;
  const listed = bondedSources.find(address);
  if (listed) bondedSources.report(listed, { isConnected });
  else bondedSources.reportUnlisted(address, device, { isConnected }).catch(logDebugError);
}

function init(): void {
  bondedSources.reset();
  const transport = getConnectedDevice()?.transport;
  if (!transport) return;
  transport.setOnLeaBondedDeviceStateChanged?.(onLeaBondedDeviceStateChanged);
  transport.setOnLeaBondedDeviceRemoved?.(bondedSources.remove);
  logDebug('init LeAudio Multipoint');
}

const queryLeaBondedDeviceList = () =>
  bondedSources.query(
    operations.getLeaBondedDeviceList,
    (device) => LeAudioUtils.isSupportLea(device) && MultipointUtils.isSupportManagement(device),
  );

/** Changes no list: it follows the device's reports. */
async function send(
  operation: 'connectToLeaBondedDevice' | 'disconnectLeaBondedDevice' | 'removeLeaBondedDevice',
  address: string,
): Promise<void> {
  const device = getConnectedDevice();
  if (!device) return;
  const command = operationOf(device, operation);
  if (operation !== 'removeLeaBondedDevice') checkAddress(operation, address);
  await acknowledged(`${operation}: ${address}`, command(address));
}

type SourceCallback = (source: MultipointDevice) => void;

export const LeAudioMultipointFunc = {
  init,
  getRefLeaBondedDeviceList: bondedSources.get,
  queryLeaBondedDeviceList,
  connectToLeaBondedDevice: (address: string) => send('connectToLeaBondedDevice', address),
  disconnectLeaBondedDevice: (address: string) => send('disconnectLeaBondedDevice', address),
  removeLeaBondedDevice: (address: string) => send('removeLeaBondedDevice', address),

  /** The address may be that of a source on classic Bluetooth: then none of these is active. */
  onActiveDeviceChanged(address: string): void {
    if (LeAudioUtils.isSupportLea(getConnectedDevice())) bondedSources.markActive(address);
  },

  // One callback of each kind; each returns the function that empties its slot
  setOnLeaDeviceConnected: (callback: SourceCallback) => bondedSources.onConnected.fill(callback),
  setOnLeaDeviceStateChanged: (address: string, callback: SourceCallback) =>
    bondedSources.onStateChanged.fill(callback, address),
  setOnLeaDeviceRemoved: (address: string, callback: () => void) =>
    bondedSources.onRemoved.fill(callback, address),
};
