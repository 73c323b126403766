/** The sources on classic Bluetooth: how they are read, and how their links are followed. */

import { BtProfile } from '../../../Models/DeviceSettingTypes';
import { DeviceModelType } from '../../../Models/ProductIds';
import { operations } from '../../../Transports/CommandTransport';
import { logDebugError } from '../../../Utils/log';
import { isIOS } from '../../../Utils/Platform';
import { getConnectedDevice, isHeld } from '../../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { operationOf } from '../settingAccess';
import { CallbackSlot } from './callbackSlot';
import { isBtProfile, type MultipointDevice } from './MultipointDevice';
import { PairedDeviceListState } from './MultipointState';
import { MultipointUtils } from './MultipointUtils';
import { SourceList } from './SourceList';
import { sourceOfReply } from './sourceCommands';

const { None, HFP, A2DP_HFP } = BtProfile;

export async function getPairedDeviceInfo(
  address: string,
  device: NkDevice,
): Promise<MultipointDevice> {
  const reply = await operationOf(device, operations.getPairedDeviceInfo)(address);
  const { connectionState: connectedProfile, supportedProfile } = reply;
  if (!isBtProfile(connectedProfile) || !isBtProfile(supportedProfile)) {
    throw new Error('getPairedDeviceList: reaceived value is invalid');
  }
  // This model tells an iPhone of no profiles at all, even for a source that uses some.
  const keepsSilent =
    isIOS() && device.modelType === DeviceModelType.NKP_WDN1 && supportedProfile === None;
  return {
    connectionType: 'BrEdr',
    ...sourceOfReply('getPairedDeviceList', address, reply),
    connectedProfile,
    supportedProfile: keepsSilent ? connectedProfile : supportedProfile,
  };
}

export const pairedSources = new SourceList(PairedDeviceListState, {
  addresses: (device) => operationOf(device, operations.getPairedDeviceList)(),
  source: getPairedDeviceInfo,
});

export const onA2dpDisconnected = new CallbackSlot<[]>();

export const queryPairedDeviceList = () =>
  pairedSources.query(operations.getPairedDeviceList, MultipointUtils.isSupportManagement);

/** How many reports came about each source, so that one that had to wait can tell it is overtaken. */
const reportCounts = new Map<string, number>();

export async function onPairedDeviceStateChanged(
  address: string,
  state: number,
  profile: number,
): Promise<void> {
  const device = getConnectedDevice();
  if (!device) return;
  if (!isBtProfile(profile)) throw new Error('onPairedDeviceStateChanged: invalid argument');
  const isConnected = state !== 0 && profile !== None;
  const listed = pairedSources.find(address);
  if (!listed) {
    await pairedSources.reportUnlisted(address, device, { isConnected, connectedProfile: profile });
    return;
  }

  const count = (reportCounts.get(address) ?? 0) + 1;
  reportCounts.set(address, count);
  if (state === 1 && listed.supportedProfile !== A2DP_HFP && listed.supportedProfile !== profile) {
    const fresh = await getPairedDeviceInfo(address, device).catch(logDebugError);
    if (!isHeld(device)) return;
    if (fresh) pairedSources.patch(address, { supportedProfile: fresh.supportedProfile });
  }

  const before = pairedSources.find(address);
  if (!before || reportCounts.get(address) !== count) return;
  pairedSources.report(before, { isConnected, connectedProfile: profile });
  if (profile !== before.connectedProfile && (profile === HFP || profile === None)) {
    onA2dpDisconnected.call(address);
  }
}
