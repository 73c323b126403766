import type { FlagByFirmware } from './DeviceModelInfo';

/** Answers a capability that some records hold as a flag and others as a rule. */
export const isOffered = (capability: FlagByFirmware | undefined, firmware: number): boolean =>
  typeof capability === 'function' ? capability(firmware) : (capability ?? false);
