import { phone, startPhone, wait } from '../../simulator/testing/phone';
import { BackgroundTimer, sleep_promise } from './BackgroundTimer';

test('waits go on in the background, and a cancelled callback never runs', async () => {
  const rung: string[] = [];
  phone.background();
  const cancelled = BackgroundTimer.setTimeout(() => rung.push('cancelled'), 100);
  BackgroundTimer.setTimeout(() => rung.push('timer'), 100);
  const slept = sleep_promise(200).then(() => rung.push('sleep'));
  BackgroundTimer.clearTimeout(cancelled);

  await wait(150);
  expect(rung).toEqual(['timer']);
  await Promise.all([slept, wait(100)]);
  expect(rung).toEqual(['timer', 'sleep']);
  phone.foreground();
});

test('without the native module an ordinary timer serves', async () => {
  startPhone().provide({ BackgroundTimerModule: () => undefined });
  jest.resetModules();
  (require('../Native/phone') as typeof import('../Native/phone')).installPhone(phone.port);
  const alone = require('./BackgroundTimer') as typeof import('./BackgroundTimer');

  const rung = jest.fn();
  alone.BackgroundTimer.setTimeout(rung, 100);
  alone.BackgroundTimer.clearTimeout(alone.BackgroundTimer.setTimeout(rung, 50));
  await wait(99);
  expect(rung).not.toHaveBeenCalled();
  await wait(1);
  expect(rung).toHaveBeenCalledTimes(1);
});
