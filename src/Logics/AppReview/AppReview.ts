import { timezone } from '../../Native/facts';
import { nativeModule, phone } from '../../Native/phone';
import { to02dString } from '../../Utils/Converters';
import { logDebug, logDebugError } from '../../Utils/log';
import { getDataWithKey, setDataWithKey } from '../../Utils/storage';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import { ignoreInAppReviewCallingLocked } from '../DeveloperSettings/DebugFlags';

const THRESHOLD = 'in_app_review_count';
const LAST_CALLED = 'in_app_review_last_called_time_key';
const DAY_MS = 86_400_000;
const LOCKED_DAYS = 60;

/** Points for actions that show real use, in this run of the app. */
let counter = 0;

/** Nobody waits for it: without the remote value the default holds. */
export async function appReviewInit(): Promise<void> {
  counter = 0;
  try {
    const { remoteConfig } = phone();
    await remoteConfig.setDefaults({ [THRESHOLD]: 10 });
    await remoteConfig.fetchAndActivate();
  } catch (error) {
    logDebugError(error);
  }
}

export function incrementAppReviewCounter(amount = 1): void {
  counter += amount;
  logDebug(`appReviewCounter : ${counter}`);
}

const WEEKDAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];
const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

function zoneName(date: Date): string {
  // "10:15:00 Japan Standard Time"
  const text = date.toLocaleTimeString('en-US', { hour12: false, timeZoneName: 'long' });
  return text.split(' ').slice(1).join(' ') || timezone;
}

/**
 * Such as "Tue Mar 04 2025 10:15:00 GMT+0900 (Japan Standard Time)". Written by hand, because the
 * phones' script engine leaves the zone's name out of a date's text.
 */
function dateText(date: Date): string {
  const day = `${WEEKDAYS[date.getDay()]} ${MONTHS[date.getMonth()]} ${to02dString(date.getDate())}`;
  const time = [date.getHours(), date.getMinutes(), date.getSeconds()].map(to02dString).join(':');
  const offset = -date.getTimezoneOffset();
  const minutes = Math.abs(offset);
  const zone =
    (offset < 0 ? '-' : '+') + to02dString(Math.trunc(minutes / 60)) + to02dString(minutes % 60);
  return `${day} ${date.getFullYear()} ${time} GMT${zone} (${zoneName(date)})`;
}

/** A text that is no date locks nothing; a time in the future, after the clock was set back, does. */
function isLocked(lastCalled: string | null): boolean {
  if (lastCalled === null) return false;
  // Not every date parser takes the zone's name.
  const elapsed = phone().timers.now() - Date.parse(lastCalled.replace(/ \(.*\)$/, ''));
  return Math.trunc(elapsed / DAY_MS) < LOCKED_DAYS;
}

async function requestReviewIfDue(): Promise<void> {
  const device = getConnectedDevice();
  if (!device || device.modelInfo.invisibleInAppReview) return;

  const locked = isLocked(await getDataWithKey(LAST_CALLED));
  if (locked && !(await ignoreInAppReviewCallingLocked())) {
    logDebug('InAppReview: During the period when calling API is locked.');
    return;
  }
  if (counter <= phone().remoteConfig.getNumber(THRESHOLD)) return;

  logDebug('called InAppReview API');
  // Stored first: the system never tells whether it showed its prompt.
  await setDataWithKey(dateText(new Date(phone().timers.now())), LAST_CALLED);
  await nativeModule('CommonModule').callInAppReview();
}

/** Asks the system for its review prompt once the app has been used enough. Never fails. */
export const callInAppReview = (): Promise<void> => requestReviewIfDue().catch(logDebugError);
