import { ProtocolType } from '../Models/ProductIds';
import { onFirstUse } from '../Utils/onFirstUse';
import { Airoha } from './Airoha/Airoha';
import type { CommandTransport } from './CommandTransport';
import { GaiaV2 } from './GaiaV2/GaiaV2';
import { GaiaV3 } from './GaiaV3/GaiaV3';
import { Rtk } from './Rtk/Rtk';

const transports = onFirstUse<Record<ProtocolType, new () => CommandTransport>>({
  [ProtocolType.GAIA_V2]: () => GaiaV2,
  [ProtocolType.GAIA_V3]: () => GaiaV3,
  [ProtocolType.RTK]: () => Rtk,
  [ProtocolType.AIROHA]: () => Airoha,
});

/** A new, unconnected transport for the chip family of a model. */
export function createCommandTransport(
  protocol: ProtocolType = ProtocolType.GAIA_V2,
): CommandTransport {
  const Transport = transports[protocol];
  if (!Transport) throw new Error('createTransport: unknown protocol');
  return new Transport();
}
