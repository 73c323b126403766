import '../../../simulator/testing/iosPhone';
import { connectTo, run } from '../../../simulator/testing/drive';
import { phone } from '../../../simulator/testing/phone';
import { Rtk } from './Rtk';

test('an iPhone measures through the device and frees the native side after a time-out', async () => {
  const transport = new Rtk();
  const device = await connectTo(transport, 'ORB6');
  expect(await run(transport, 'getPrimaryRssiIos')).toBe(device.state.signal.primary);
  phone.calls.length = 0;
  expect(await run(transport, 'getProductId')).toBe(0);
  await run(transport, 'clearPairingDeviceList');
  expect(phone.calls).toEqual([]);

  device.fault({ silent: true });
  expect(await run(transport, 'getVpId', [], 2000)).toBe('timeout getVpId');
  expect(phone.calls.map(({ method }) => method)).toEqual(['getVpId', 'clearLockStateIos']);
});
