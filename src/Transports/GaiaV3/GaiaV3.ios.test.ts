import '../../../simulator/testing/iosPhone';
import { connect, connectTo, sent } from '../../../simulator/testing/drive';
import { phone, wait } from '../../../simulator/testing/phone';
import { GaiaV3 } from './GaiaV3';

test('waits until the iPhone has paired, and names the link it asks for', async () => {
  const transport = new GaiaV3();
  const device = await connectTo(transport, 'LUN6');
  device.fault({ silent: true });
  const paired = transport.waitForIosPairing(2000).catch((error: Error) => error.message);
  await wait(2000);
  expect(await paired).toBe('timeout: featureId: 0x0070, pduId: 0x0000 payload: []');
  device.fault({ silent: undefined });
  const { peripheralId } = device.state;
  const connected = transport.isConnected(peripheralId);
  await wait(10);
  expect(await connected).toBe(true);
  expect(sent('isConnected')).toEqual([[peripheralId]]);
});

test('a link lost while connecting was a refused pairing: that transport gives up', async () => {
  const transport = new GaiaV3();
  phone.emit('GaiaV3Module', 'onGaiaV3DeviceDisconnected', undefined, 5);
  expect(await connect(transport, 'LUN6')).toEqual([true]);
  transport.disconnect();
  expect(await connect(transport, 'LUN6')).toEqual([false]);
  expect(await connect(new GaiaV3(), 'LUN6')).toEqual([true]);
});

test('a device that was linked before may lose a link while connecting', async () => {
  const transport = new GaiaV3();
  const device = await connectTo(transport, 'LUN6');
  transport.disconnect();
  device.fault({ dropsConnect: true });
  expect(await connect(transport, 'LUN6')).toEqual([false]);
  expect(await connect(transport, 'LUN6')).toEqual([true]);
});
