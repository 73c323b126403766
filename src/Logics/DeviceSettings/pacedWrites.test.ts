import { clock, wait } from '../../../simulator/testing/phone';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { pacedWrites } from './pacedWrites';

/** Each write takes 10 ms, and the device refuses negative values. */
function slowDevice(goesOnAfterFailure = false) {
  const start = clock.now();
  const written: string[] = [];
  const writes = pacedWrites<number>({
    name: 'level',
    pauseMs: 100,
    goesOnAfterFailure,
    write: async (value) => {
      written.push(`${value} at ${clock.now() - start}`);
      await sleep_promise(10);
      if (value < 0) throw new Error(`refused ${value}`);
    },
  });
  const ask = (value: number) => writes.request(value).catch(({ message }: Error) => message);
  return { writes, written, ask };
}

test.each([
  { values: [1, 2, 3], written: ['1 at 0', '3 at 110'] },
  { values: [-1, 2], written: ['-1 at 0'], error: 'refused -1' },
  { values: [-1, 2], goesOn: true, written: ['-1 at 0', '2 at 110'], error: 'refused -1' },
  { values: [-1, -2], goesOn: true, written: ['-1 at 0', '-2 at 110'], error: 'refused -2' },
])('$values at once become $written', async ({ values, goesOn, written, error }) => {
  const device = slowDevice(goesOn);
  const [first, ...others] = values.map(device.ask);
  expect(await Promise.all(others)).toEqual(others.map(() => undefined));
  await wait(1000);
  expect(await first).toBe(error);

  // Nothing of that run is left to follow a later value.
  const later = device.ask(9);
  await wait(1000);
  await later;
  expect(device.written).toEqual([...written, '9 at 1000']);
});

test('after a reset the old run neither writes on nor ends the new one', async () => {
  const { writes, written, ask } = slowDevice();
  const asked = [ask(1), ask(2)];
  await wait(50);
  writes.reset();
  asked.push(ask(3));
  await wait(80);
  asked.push(ask(4));
  await wait(1000);
  await Promise.all(asked);
  expect(written).toEqual(['1 at 0', '3 at 50', '4 at 160']);
});
