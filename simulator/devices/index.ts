import type { ModuleFactory, SimulatedPhone } from '../phone/SimulatedPhone';
import type { SimulatedDevice } from './SimulatedDevice';

export function makeDevice(_phone: SimulatedPhone, code: string): SimulatedDevice {
  throw new Error(`No simulated device "${code}"`);
}

/** The native modules of the four chip protocols. */
export const protocolModules: Record<string, ModuleFactory> = {};
