import '../../../simulator/testing/iosPhone';
import { openApp, runUpdate } from '../../../simulator/testing/areas/update/app';
import { callsOf } from '../../../simulator/testing/observed';

const COMPLETE = 'Firmware update is complete';
const FAILED = 'Failed to update the firmware';

// These models wait for the command before they restart into their new firmware.
test.each([
  { code: 'STV2', fault: { silent: ['deviceReset'] }, word: FAILED, commands: 3 },
  { code: 'OPA1', fault: { refuse: ['deviceReset'] }, word: FAILED, commands: 3 },
  { code: 'OPA1', fault: { missOnce: ['deviceReset'] }, word: COMPLETE, commands: 2 },
])('$code, $fault: "$word"', async ({ code, fault, word, commands }) => {
  const device = await openApp(code);
  const old = device.state.firmware.primary;
  device.fault(fault);
  expect((await runUpdate(device)).at(-1)).toContain(word);
  expect(callsOf('deviceReset')).toHaveLength(commands);
  expect(device.state.firmware.primary).toBe(word === COMPLETE ? old + 1 : old);
});
