import { messages } from '../../../Localization/messages';
import { phone } from '../../../Native/phone';
import { localTime } from '../../../Utils/localTime';

const DAY_MS = 86_400_000;

/** By the calendar: a day on which the clocks change is an hour shorter or longer. */
function dayNumber(date: Date): number {
  const { year, month, day } = localTime(date);
  return Date.UTC(year, month - 1, day) / DAY_MS;
}

export const calculateDifferenceDays = (date: Date): number =>
  dayNumber(new Date(phone().timers.now())) - dayNumber(date);

function labelOf(days: number): string {
  if (days <= 0) return messages.TODAY_LABEL;
  if (days === 1) return messages.YESTERDAY_LABEL;
  return messages.BEFORE_DAY_LABEL.replace('[dd]', String(days));
}

/** In the form of the phone's locale, whatever language the app speaks. */
export function lastConnection(timestamp: number): { day: string; time: string } {
  const date = new Date(timestamp);
  const locale = phone().locale.getLocales()[0]?.languageTag;
  return {
    day: `${date.toLocaleDateString(locale)} (${labelOf(calculateDifferenceDays(date))})`,
    time: date.toLocaleTimeString(locale, { hour: '2-digit', minute: '2-digit' }),
  };
}
