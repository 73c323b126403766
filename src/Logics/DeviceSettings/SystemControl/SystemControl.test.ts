import { connectAnew, settleIn } from '../../../../simulator/testing/connection';
import { failureOf } from '../../../../simulator/testing/operations';
import { phone, wait } from '../../../../simulator/testing/phone';
import { ConnectionStatusFunc } from '../../ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { SystemControlFunc } from './SystemControlFunc';

const overlayCalls = () =>
  phone.calls.map(({ method }) => method).filter((method) => method.endsWith('Loading'));

test.each([
  { refuse: [], afterMs: 3000, passes: 'DISCONNECTED' },
  { refuse: ['112/30'], afterMs: 12_500, passes: 'SYNCHRONIZED' },
])('a restart pauses the connection and ends in $passes', async ({ refuse, afterMs, passes }) => {
  const device = await connectAnew('LUN7');
  device.fault({ refuse });
  const statuses: string[] = [];
  const stop = ConnectionStatusFunc.setOnStatusChanged((status) => statuses.push(status));
  const restart = SystemControlFunc.rebootAndWaitDisconnection();
  await wait(afterMs - 1000);
  expect(overlayCalls()).toEqual(['showLoading']);
  expect(await failureOf(restart, 1000)).toBeUndefined();
  stop();
  expect(statuses.slice(0, 2)).toEqual(['PAUSED', passes]);
  expect(overlayCalls()).toEqual(['showLoading', 'dismissLoading']);
  expect(await settleIn('SYNCHRONIZED')).toBe('SYNCHRONIZED');
});

test('a device that is sent away is reported, even when it refuses', async () => {
  const device = await connectAnew('LUN6');
  device.fault({ refuse: ['112/28'] });
  expect(await failureOf(SystemControlFunc.disconnectDevice())).toBeDefined();
  expect(phone.facilities.shown.analytics.events).toMatchObject([{ name: 'Disconnect' }]);
  device.fault({ refuse: [] });
  await failureOf(SystemControlFunc.disconnectDevice());
  expect(phone.state.links).toEqual([]);
});
