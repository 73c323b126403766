import { localTime } from './localTime';

/** An engine that started in another zone, on a phone that is in Berlin now. */
const onPhone = (options: Intl.DateTimeFormatOptions) =>
  jest.spyOn(Date.prototype, 'toLocaleString').mockImplementation(function (this: Date, locale) {
    const fields = { dateStyle: 'short', timeStyle: 'medium', timeZone: 'Europe/Berlin' } as const;
    return new Intl.DateTimeFormat(locale, { ...fields, ...options }).format(this);
  });

test.each([
  ['2026-03-29T00:05+01:00', [29, 0, 5]],
  ['2026-03-29T12:00+02:00', [29, 12, 0]],
  ['2026-03-29T23:50+02:00', [29, 23, 50]],
])('%s', (text, expected) => {
  for (const hour12 of [true, false]) {
    onPhone(hour12 ? {} : { hourCycle: 'h23' });
    const { day, hour, minute } = localTime(new Date(text));
    expect([day, hour, minute]).toEqual(expected);
  }
});
