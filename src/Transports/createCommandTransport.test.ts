import { modelByCode } from '../../simulator/devices/newRecord';
import { callsOf } from '../../simulator/testing/observed';
import { phone, wait } from '../../simulator/testing/phone';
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

test.each(['LUN6', 'LUN7', 'ORB6'])(
  'a connect to %s that was given up ends there',
  async (code) => {
    phone.link(code);
    const { protocolType, productId } = modelByCode(code);
    const transport = createCommandTransport(protocolType);
    const answers: boolean[] = [];
    const { address } = phone.device(code).state;
    transport.connect(address, (connected) => answers.push(connected), productId);
    // The native side still gets ready.
    transport.dispose();
    await wait(1000);
    expect(answers).toEqual([false]);
    expect(callsOf('connect')).toEqual([]);
  },
);
