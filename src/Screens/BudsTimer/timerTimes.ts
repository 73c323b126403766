/** Times are whole seconds unless their name says otherwise. */
import { phone } from '../../Native/phone';
import { to02dString } from '../../Utils/Converters';
import { localTime } from '../../Utils/localTime';

export const time2Hour = (time: number) => Math.floor(time / 3600);
export const time2Minute = (time: number) => Math.floor(time / 60) % 60;
const time2Sec = (time: number) => Math.floor(time % 60);
export const sec2Msec = (time: number) => time * 1000;
export const msec2Sec = (ms: number) => Math.floor(ms / 1000);

export const createEndTime = (time: number) => new Date(phone().timers.now() + sec2Msec(time));

const joined = (...parts: number[]) => parts.map(to02dString).join(' : ');

/** Such as "01 : 05 : 09". */
export const remainTimeStringHms = (time: number) =>
  joined(time2Hour(time), time2Minute(time), time2Sec(time));

/** With the hours only where there are any. */
export const remainTimerCircleString = (time: number) =>
  time2Hour(time) > 0 ? remainTimeStringHms(time) : joined(time2Minute(time), time2Sec(time));

/** The time of day, such as "7:05". */
export function displayEndTime(time: number): string {
  const { hour, minute } = localTime(createEndTime(time));
  return `${hour}:${to02dString(minute)}`;
}
