import { phone } from '../../../../simulator/testing/phone';
import { calculateDifferenceDays } from './lastConnection';

/** A phone in Berlin, whatever zone the test runs in; its clocks go forward on 29 March 2026. */
function liveInBerlin(): void {
  const calendar = new Intl.DateTimeFormat('en-US', { timeZone: 'Europe/Berlin' });
  jest.spyOn(Date.prototype, 'toLocaleString').mockImplementation(function (this: Date) {
    return calendar.format(this);
  });
}

test.each([
  ['2026-03-29T23:50+02:00', '2026-03-30T00:10+02:00', 1],
  ['2026-03-29T00:10+01:00', '2026-03-29T23:50+02:00', 0],
  ['2026-03-28T12:00+01:00', '2026-03-31T08:00+02:00', 3],
  ['2025-12-31T23:59+01:00', '2026-01-01T00:00+01:00', 1],
])('from %s to %s: %i days', (seen, now, days) => {
  liveInBerlin();
  jest.spyOn(phone.port.timers, 'now').mockReturnValue(Date.parse(now));
  expect(calculateDifferenceDays(new Date(seen))).toBe(days);
});
