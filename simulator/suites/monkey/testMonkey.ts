import type { PhoneState } from '../../phone/PhoneState';
import { testFaultRuns } from '../seeded/testFaultRuns';
import { monkeyOn } from './monkeyOn';

const USUAL_RUNS = 25;

/**
 * `caught` are seeds that once found a fault on this kind of phone. A seed tells the same story only
 * while the screens offer the same controls, so a fault that it finds gets a test of its own as well.
 */
export function testMonkey(os: PhoneState['os'], caught: readonly number[]): void {
  const monkey = monkeyOn(os);
  // A test is many lives of the app, and the first compiles all of it.
  jest.setTimeout(600_000);
  testFaultRuns(caught, monkey.run, USUAL_RUNS);
  afterAll(() => {
    process.stdout.write(`Never reached on ${os}: ${monkey.neverReached().join(', ') || 'none'}\n`);
  });
}
