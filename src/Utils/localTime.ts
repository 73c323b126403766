/**
 * A date in the phone's time zone. The getters of `Date` go on with the zone in which the script engine
 * started, for days after a flight; its texts follow the phone.
 */
export function localTime(date: Date) {
  const text = date.toLocaleString('en-US');
  const [month = 1, day = 1, year = 1970, hour = 0, minute = 0] = (text.match(/\d+/g) ?? []).map(
    Number,
  );
  // An iPhone may write the hours up to 23, whatever the language.
  const half = /[AP]M/.exec(text)?.[0];
  return { year, month, day, hour: half ? (hour % 12) + (half === 'PM' ? 12 : 0) : hour, minute };
}
