import { getDefaultStore } from 'jotai';
import { BtProfile } from '../../../Models/DeviceSettingTypes';
import { ProtocolType } from '../../../Models/ProductIds';
import { type CommandTransport, operations } from '../../../Transports/CommandTransport';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebug, logDebugError, maskAddresses } from '../../../Utils/log';
import { isAndroid } from '../../../Utils/Platform';
import { analyticsEventType, setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readSetting } from '../settingAccess';
import { onActiveDeviceChanged } from './activeSource';
import type { MultipointDevice } from './MultipointDevice';
import { AppBdAddressState, MultipointIsEnabledState } from './MultipointState';
import { MultipointUtils } from './MultipointUtils';
import {
  getPairedDeviceInfo,
  onA2dpDisconnected,
  onPairedDeviceStateChanged,
  pairedSources,
  queryPairedDeviceList,
} from './pairedSources';
import { acknowledged, checkAddress } from './sourceCommands';

const store = getDefaultStore();
const { isSupportManagement, isSupportState } = MultipointUtils;

const UNTIL_LINKED_MS = 5000;

const getRefAppBdAddress = () => store.get(AppBdAddressState);

function init(): void {
  pairedSources.reset();
  onA2dpDisconnected.empty();
  resetCell(MultipointIsEnabledState);
  resetCell(AppBdAddressState);
  const device = getConnectedDevice();
  if (!device) return;
  const { transport } = device;
  transport.setOnActiveDeviceChanged?.((address) => {
    onActiveDeviceChanged(address).catch(logDebugError);
  });
  transport.setOnPairedDeviceStateChanged?.((address, state, profile) => {
    onPairedDeviceStateChanged(address, state, profile).catch(logDebugError);
  });
  transport.setOnPairedDeviceRemoved?.(pairedSources.remove);
  resetCell(MultipointIsEnabledState, !isSupportState(device));
  logDebug('init: Multipoint');
}

// The switch

const queryIsEnabled = () =>
  readSetting(operations.getMultipointState, isSupportState, (state) => {
    setAsTold(MultipointIsEnabledState, state !== 0);
    return `getMultipointState: isEnabled=${state !== 0}`;
  });

const isMultipointModel = ({ modelInfo }: NkDevice) => !!modelInfo.multipoint;

const mutateIsEnabled = (isEnabled: boolean) =>
  changeSetting(operations.setMultipointState, isMultipointModel, [Number(isEnabled)], {
    set: () => tentatively(MultipointIsEnabledState, isEnabled),
    reread: queryIsEnabled,
    line: `setMultipointState: isEnabled=${isEnabled}`,
    report: () => setAnalyticsLogEvent(analyticsEventType.setMultipoint, isEnabled),
  });

// Commands. None changes the list: it follows the device's reports

async function send(
  line: string,
  command: (transport: CommandTransport) => Promise<void> | undefined,
): Promise<void> {
  const device = getConnectedDevice();
  if (device) await acknowledged(line, command(device.transport));
}

const connectToPairedDevice = (address: string) =>
  send(`connectToPairedDevice: ${address}`, (transport) => {
    checkAddress('connectToPairedDevice', address);
    return transport.connectToPairedDevice?.(address);
  });

const disconnectToPairedDevice = (address: string) =>
  send(`disconnectPairedDevice: ${address}`, (transport) =>
    transport.disconnectPairedDevice?.(address),
  );

/** One profile at a time. */
const changeProfileOfConnectedDevice = (address: string, profile: BtProfile, isConnect: boolean) =>
  send(`changeProfileOfConnectedDevice: ${address} ${profile} ${isConnect}`, (transport) => {
    if (profile !== BtProfile.A2DP && profile !== BtProfile.HFP) {
      throw new Error('changeProfileOfConnectedDevice: invalid argument');
    }
    return transport.changeProfileOfConnectedDevice?.(address, profile, Number(isConnect));
  });

const removePairedDevice = (address: string) =>
  send(`removePairedDevice: ${address}`, (transport) => transport.removePairedDevice?.(address));

const enterPairingModeForMultipoint = () =>
  send('enterPairingModeForMultipoint', (transport) => transport.enterPairingModeForMultipoint?.());

const cancelPairingModeForMultipoint = () =>
  send('cancelPairingModeForMultipoint', (transport) =>
    transport.cancelPairingModeForMultipoint?.(),
  );

// This phone among the sources

/** Comes after the list, in which the address must be found. */
const queryAppBdAddress = () =>
  readSetting(operations.getAppBdAddress, isSupportManagement, (address) => {
    if (pairedSources.find(address)?.isConnected) setAsTold(AppBdAddressState, address);
    return maskAddresses(`getAppBdAddress: ${address}`);
  });

/** An iPhone may reach a device over BLE that plays for other phones only. False just then. */
async function isBrEdrConnected(): Promise<boolean> {
  const device = getConnectedDevice();
  if (isAndroid() || !isSupportManagement(device)) return true;
  if (device?.modelInfo.protocolType === ProtocolType.GAIA_V3) return true;
  const isConnected = pairedSources.find(getRefAppBdAddress())?.isConnected ?? false;
  logDebug(`getBrEdrIsConnectedViaMulitipointFunction: ${isConnected}`);
  return isConnected;
}

/** The same question, put to the device instead of its list. */
async function queryIsBrEdrConnected(): Promise<boolean> {
  const transport = getConnectedDevice()?.transport;
  if (isAndroid() || !transport) return true;
  if (!transport.getBrEdrConnectionState) {
    throw new Error('getBrEdrConnectionState is not implemented');
  }
  return !!(await transport.getBrEdrConnectionState().catch(logDebugError));
}

/** Brings this phone's audio link back, unless two other sources hold the device. */
async function connectA2dpIfDisconnected(): Promise<void> {
  if (!isSupportManagement(getConnectedDevice())) return;
  const own = pairedSources.find(getRefAppBdAddress());
  const connected = pairedSources.get().filter(({ isConnected }) => isConnected);
  if (!own || own.isConnected || connected.length > 1) return;
  await connectToPairedDevice(own.address).catch(logDebugError);
  await sleep_promise(UNTIL_LINKED_MS);
}

type SourceCallback = (source: MultipointDevice) => void;

export const MultipointFunc = {
  init,
  getRefPairedDeviceList: pairedSources.get,
  getRefIsMultipointEnabled: () => store.get(MultipointIsEnabledState),
  getRefAppBdAddress,
  queryIsEnabled,
  queryPairedDeviceList,
  queryAppBdAddress,
  getPairedDeviceInfo,
  mutateIsEnabled,
  connectToPairedDevice,
  disconnectToPairedDevice,
  changeProfileOfConnectedDevice,
  removePairedDevice,
  enterPairingModeForMultipoint,
  cancelPairingModeForMultipoint,
  isBrEdrConnected,
  queryIsBrEdrConnected,
  connectA2dpIfDisconnected,

  // One callback of each kind; each returns the function that empties its slot
  setOnDeviceConnected: (callback: SourceCallback) => pairedSources.onConnected.fill(callback),
  setOnDeviceStateChanged: (address: string, callback: SourceCallback) =>
    pairedSources.onStateChanged.fill(callback, address),
  setOnDeviceRemoved: (address: string, callback: () => void) =>
    pairedSources.onRemoved.fill(callback, address),
  setOnA2dpDisconnected: (address: string, callback: () => void) =>
    onA2dpDisconnected.fill(callback, address),
};
