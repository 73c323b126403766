import { holdDevice } from '../../../simulator/testing/heldDevice';
import { clock, phone, wait } from '../../../simulator/testing/phone';
import { LUN6_MODEL_INFO } from '../../Models/records/LUN6';
import { QEN2_MODEL_INFO } from '../../Models/records/QEN2';
import { debugFlagTitles } from '../DeveloperSettings/DebugFlags';
import { appReviewInit, callInAppReview, incrementAppReviewCounter } from './AppReview';

const KEY = 'in_app_review_last_called_time_key';
const DAY = 86_400_000;

/** How many requests a visit of the home screen makes. */
async function visitHome(): Promise<number> {
  const before = phone.facilities.shown.reviewRequests;
  await Promise.all([callInAppReview(), wait(20)]);
  return phone.facilities.shown.reviewRequests - before;
}

beforeEach(async () => {
  phone.storage.remove(KEY);
  holdDevice(LUN6_MODEL_INFO);
  await Promise.all([appReviewInit(), wait(10)]);
});

test('the eleventh point brings the request, and its time is stored', async () => {
  incrementAppReviewCounter(10);
  expect(await visitHome()).toBe(0);
  incrementAppReviewCounter();
  expect(await visitHome()).toBe(1);

  const text = phone.storage.get(KEY) ?? '';
  expect(text).toMatch(
    /^[A-Z][a-z]{2} [A-Z][a-z]{2} \d\d \d{4} \d\d:\d\d:\d\d GMT[+-]\d{4} \(.+\)$/,
  );
  expect(clock.now() - Date.parse(text)).toBeLessThan(2000);
});

test.each([
  { last: 'no date', requests: 1 },
  { daysAgo: 59.9, requests: 0 },
  { daysAgo: 60, requests: 1 },
  { daysAgo: -3, requests: 0 },
  { daysAgo: 1, ignoreLock: 'on', requests: 1 },
])(
  '$requests requests: $daysAgo days after the last one, lock ignored: $ignoreLock',
  async (row) => {
    incrementAppReviewCounter(11);
    phone.storage.set(KEY, row.last ?? String(new Date(clock.now() - (row.daysAgo ?? 0) * DAY)));
    phone.storage.set(debugFlagTitles.ignoreInAppReviewCallingLocked, row.ignoreLock ?? 'off');
    expect(await visitHome()).toBe(row.requests);
  },
);

test('no request for a model that opts out, without a device, or when the time cannot be stored', async () => {
  incrementAppReviewCounter(11);
  holdDevice(QEN2_MODEL_INFO);
  expect(await visitHome()).toBe(0);
  holdDevice(null);
  expect(await visitHome()).toBe(0);

  holdDevice(LUN6_MODEL_INFO);
  phone.facilities.faults.storage = true;
  expect(await visitHome()).toBe(0);
  phone.facilities.faults.storage = false;
});
