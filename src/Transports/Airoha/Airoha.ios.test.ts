import '../../../simulator/testing/iosPhone';
import { connectTo, run } from '../../../simulator/testing/drive';
import { phone } from '../../../simulator/testing/phone';
import { Airoha } from './Airoha';

test('an iPhone measures the signal of the primary bud, and has no connection modes', async () => {
  const transport = new Airoha();
  const device = await connectTo(transport, 'LUN7');
  expect(await run(transport, 'getPrimaryRssiIos')).toBe(device.state.signal.primary);
  device.fault({ silent: true });
  expect(await run(transport, 'getPrimaryRssiIos', [], 5000)).toBe('timeout getPrimaryRssi');
  await transport.setConnectionMode(1);
  expect(phone.calls.map(({ method }) => method)).not.toContain('setConnectionMode');
});
