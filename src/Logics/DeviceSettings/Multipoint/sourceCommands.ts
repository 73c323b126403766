/** What the commands about sources have in common, on classic Bluetooth and on LE Audio. */
import type { LeaBondedDeviceInfo } from '../../../Transports/CommandTransport';
import { isBdAddress } from '../../../Utils/Converters';
import { logDebug, logDebugError, maskAddresses } from '../../../Utils/log';

export function checkAddress(operation: string, address: string): void {
  if (!isBdAddress(address)) throw new Error(`${operation}: invalid bd address ${address}`);
}

/** Completes with the device's acknowledgement. The link itself changes later, and is reported then. */
export async function acknowledged(line: string, command?: Promise<void>): Promise<void> {
  try {
    await command;
  } catch (error) {
    logDebugError(error);
    throw error;
  }
  logDebug(maskAddresses(line));
}

/** What both kinds of source tell of themselves; fails on an answer about another source. */
export function sourceOfReply(operation: string, address: string, reply: LeaBondedDeviceInfo) {
  const { bdAddress, name, connectionState, activeState } = reply;
  if (bdAddress !== address) {
    throw new Error(
      `${operation}: reaceived address is invalid. target=${address} received=${bdAddress}`,
    );
  }
  return { name, address, isConnected: connectionState !== 0, isActive: activeState !== 0 };
}
