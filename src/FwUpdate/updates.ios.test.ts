import '../../simulator/testing/iosPhone';
import { testAllUpdates } from '../../simulator/suites/bothPhones/testAllUpdates';
import { openApp, runUpdate } from '../../simulator/testing/areas/update/app';

testAllUpdates();

test('a renamed LUN1 is called as the phone lists it', async () => {
  const device = await openApp('LUN1', { name: 'Gym 7    ', leName: 'Gym 7    ', sources: [] });
  device.change({ name: 'Run', leName: 'Run' });
  const seen = (await runUpdate(device)).join();
  expect(seen).toContain('pair the device with “Gym 7”');
  expect(seen).not.toMatch(/“(NKP-LUN1|Run)”/);
});
