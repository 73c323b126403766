import { hex4 } from '../devices/bytes';
import type { NativeCall } from '../phone/PhoneCore';
import { phone } from './phone';

const VENDOR_COMMAND = 0x0800;

function requestOf({ module, method, args }: NativeCall): string[] {
  if (method !== 'sendCommand') {
    return /^(Rtk|AirohaEq)/.test(module) && /^[gs]et/.test(method) ? [method] : [];
  }
  if (module !== 'GaiaV2Module') return [`${args[0]}/${args[1]}`];
  const [command, payload] = args as [number, number[]];
  if (command === VENDOR_COMMAND) return [`v${payload[1]}`];
  return [`0x${hex4(command)}`];
}

/** The reads and writes among the phone's calls, by the names that a device's faults take. */
export const requestsSent = (): string[] => phone.calls.flatMap(requestOf);
