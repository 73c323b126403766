import { phone } from '../../simulator/testing/phone';
import { catalogs } from './catalogs';
import { withName } from './compose';

test('a process without screens tells of a connection in the phone’s language', async () => {
  // Before the app loads, which is when it asks.
  phone.set({ languages: ['ko-KR'] });
  const { allowLocator, connect } = await import('../../simulator/testing/areas/locator');
  const { address, productId } = phone.device('LUN6').state;
  const known = {
    deviceId: address,
    connectionId: address,
    a2dpId: address,
    moodelType: productId,
  };
  phone.storage.set('KnownDevices', JSON.stringify([known]));
  phone.storage.set('ProductLocatorSettings', '{"isEnabled":true}');
  phone.set({ companions: { [address]: true } });
  allowLocator();
  phone.facilities.showKilled([]);

  await connect('LUN6');
  expect(phone.facilities.shown.foregroundService).toBe(withName(catalogs.ko.ME_251, 'NKP-LUN6'));
});
