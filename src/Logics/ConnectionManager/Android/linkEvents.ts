/** What the phone tells of its Bluetooth, its links and its location setting. */
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import {
  type BluetoothDeviceInfo,
  BluetoothManagerAndroid,
} from '../../../Utils/BluetoothManagerAndroid';
import { logDebug } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { type ConnectionManagerContext, isNoAudioConnection } from '../ConnectionManagerContext';
import { ConnectionStatusFunc, isPaused } from '../ConnectionStatus/ConnectionStatusFunc';
import { ConnectionStatus } from '../ConnectionStatus/ConnectionStatusState';
import { followBluetooth, loseDevice, onNewLink, RESTING } from '../commonHooks';
import { releaseOwn } from '../transportConnection';
import { getA2dpDevices, getIsGpsEnabled, getLeaDevices } from './audioLinks';

/** Phones drop and renew a link when they change its codec. */
const LINK_MAY_RETURN_MS = 300;

const { DETECTING_MODEL_TYPE, GPS_OFF, NO_A2DP_CONNECTION } = ConnectionStatus;

type Link = BluetoothDeviceInfo;

const without = (links: readonly Link[], { address }: Link) =>
  links.filter((link) => link.address !== address);

const includes = (links: readonly Link[], { address }: Link) =>
  links.some((link) => link.address === address);

/** A list may have been read anew before the event of its link came. */
function detectIfLinked(context: ConnectionManagerContext): void {
  if (!isNoAudioConnection(context)) {
    ConnectionStatusFunc.setStatusWithSrc(NO_A2DP_CONNECTION, DETECTING_MODEL_TYPE);
  }
}

export function onA2dpConnected(context: ConnectionManagerContext, link: Link): void {
  logDebug(`onA2dpConnected name=${link.name} address=${link.address}`);
  if (context.isBtOff || !link.uuids) return;
  if (!includes(context.a2dpDevices, link)) {
    context.a2dpDevices = [...context.a2dpDevices, link];
    onNewLink(context);
  }
  detectIfLinked(context);
}

export function onLeaConnected(context: ConnectionManagerContext, link: Link): void {
  const { name, address, uuids, type } = link;
  logDebug(`onLeaConnected name=${name} address=${address} uuids=${uuids} type=${type}`);
  if (context.isBtOff) return;
  if (!includes(context.leaDevices, link)) {
    context.leaDevices = [...context.leaDevices, link];
    onNewLink(context);
  }
  detectIfLinked(context);
}

async function onLinkLost(context: ConnectionManagerContext, { address }: Link): Promise<void> {
  if (isPaused()) return;
  const held = getConnectedDevice();
  if (held?.connectionId === address) await loseDevice(held);
  const { connectingDevice } = context;
  if (connectingDevice?.connectionId === address) {
    context.connectingDevice = null;
    await releaseOwn(connectingDevice);
  }
  if (RESTING.includes(ConnectionStatusFunc.getRefStatus()) && isNoAudioConnection(context)) {
    ConnectionStatusFunc.setStatus(NO_A2DP_CONNECTION);
  }
}

export async function onA2dpDisconnected(
  context: ConnectionManagerContext,
  link: Link,
): Promise<void> {
  logDebug(`onA2dpDisconnected name=${link.name} address=${link.address}`);
  context.a2dpDevices = without(context.a2dpDevices, link);
  if (context.isBtOff) return;
  await sleep_promise(LINK_MAY_RETURN_MS);
  await getA2dpDevices(context);
  if (context.isBtOff) return;
  if (!includes(context.a2dpDevices, link)) await onLinkLost(context, link);
  detectIfLinked(context);
}

export async function onLeaDisconnected(
  context: ConnectionManagerContext,
  link: Link,
): Promise<void> {
  logDebug(`onLeaDisconnected name=${link.name} address=${link.address}`);
  if (context.isBtOff) return;
  context.leaDevices = without(context.leaDevices, link);
  await onLinkLost(context, link);
}

export async function onBtStatusChanged(context: ConnectionManagerContext): Promise<void> {
  if (!followBluetooth(context, await BluetoothManagerAndroid.isOn())) return;
  // A link that came up before this event was passed over, since Bluetooth counted as off.
  await getLeaDevices(context);
  await getA2dpDevices(context);
  detectIfLinked(context);
}

export async function onGpsSettingChanged(): Promise<void> {
  if (await getIsGpsEnabled()) {
    ConnectionStatusFunc.setStatusWithSrc(GPS_OFF, DETECTING_MODEL_TYPE);
  }
}
