import { screen } from '@testing-library/react-native';
import { after } from '../../../simulator/testing/after';
import { launchApp } from '../../../simulator/testing/app';
import { alertTexts } from '../../../simulator/testing/observed';
import { clock, phone } from '../../../simulator/testing/phone';
import { pass, tap } from '../../../simulator/testing/user';
import { getCurrentScreenName } from '../../Utils/navigation';

test('of two timers that ring when the device comes, one is silenced and the other told', async () => {
  const ringing = (id: string, label: string) =>
    ({ id, label, sound: 0, seconds: 60, state: 'ringing', endsAt: 0 }) as const;
  const timers = [ringing('001700000000', 'Tea'), ringing('001700000001', 'Nap')];
  const device = phone.device('LUN7');
  device.change({ timers });
  await launchApp();
  await after(() => phone.link('LUN7'));
  await pass(8000);
  screen.getByText('The specified time for [Nap] has been reached.');
  await tap('Stop Timer', 2000);
  expect(device.state.timers.map(({ state }) => state)).toEqual(['off', 'off']);
  await after(() => phone.unlink('LUN7'), 10_000);
});

test('a lost link leaves no tick behind, and the next one shows what the device has counted', async () => {
  const running = (id: string, label: string, seconds: number) =>
    ({
      id,
      label,
      sound: 0,
      seconds,
      state: 'running',
      endsAt: clock.now() + seconds * 1000,
    }) as const;
  const timers = [running('001700000000', 'Tea', 600), running('001700000001', 'Nap', 1200)];
  phone.device('LUN7').change({ timers });
  await launchApp();
  const timersAtRest = clock.pending();

  await after(() => phone.link('LUN7'));
  await pass(8000);
  await tap('Later', 2000);
  await tap('Settings: Private Timer');
  await tap(/^Tea.*00 : 09/);
  screen.getByText('Timer Details');

  await after(() => phone.unlink('LUN7'));
  await pass(120_000);
  expect([getCurrentScreenName(), alertTexts()]).toEqual(['NoA2dpConnection', []]);
  expect(clock.pending()).toBeLessThanOrEqual(timersAtRest);

  await after(() => phone.link('LUN7'));
  await pass(8000);
  screen.getByText(/^00 : 07 : [34]\d$/);
  screen.getByText(/^00 : 17 : [34]\d$/);
});
