import { ProtocolType } from '../Models/ProductIds';
import { Airoha } from './Airoha/Airoha';
import { createCommandTransport } from './createCommandTransport';
import { GaiaV2 } from './GaiaV2/GaiaV2';
import { GaiaV3 } from './GaiaV3/GaiaV3';
import { Rtk } from './Rtk/Rtk';

test('each chip family has its transport', () => {
  expect(createCommandTransport()).toBeInstanceOf(GaiaV2);
  expect(createCommandTransport(ProtocolType.GAIA_V3)).toBeInstanceOf(GaiaV3);
  expect(createCommandTransport(ProtocolType.RTK)).toBeInstanceOf(Rtk);
  expect(createCommandTransport(ProtocolType.AIROHA)).toBeInstanceOf(Airoha);
  expect(() => createCommandTransport(4 as ProtocolType)).toThrow(
    'createTransport: unknown protocol',
  );
});
