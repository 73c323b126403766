import '../../../simulator/testing/iosPhone';
import { connectTo, sent } from '../../../simulator/testing/drive';
import { phone, wait } from '../../../simulator/testing/phone';
import { GaiaV2 } from './GaiaV2';

test('an iPhone initialises before each connect and pairs at the first command', async () => {
  const transport = new GaiaV2();
  const device = await connectTo(transport, 'DAR6');
  const paired = transport.waitForIosPairing(3000);
  await wait(100);
  await paired;
  expect(sent()).toEqual([[0x0304, []]]);

  device.fault({ silent: true });
  const refused = expect(transport.waitForIosPairing(3000)).rejects.toThrow('timeout: id: 0x0304');
  await wait(3000);
  await refused;

  transport.connect(device.state.peripheralId, () => {}, 14);
  await wait(200);
  const order = phone.calls.map(({ method }) => method);
  expect(order.slice(order.indexOf('initalize'))).toEqual(['initalize', 'connect']);
});
