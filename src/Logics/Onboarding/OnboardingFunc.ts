/** Offers the owner of a newly connected device the few settings that make the most of it, once. */
import { getDefaultStore } from 'jotai';
import { logDebug, logDebugError } from '../../Utils/log';
import { navigate, replace } from '../../Utils/navigation';
import type { PlainRoute } from '../../Utils/RouteName';
import { isHeld } from '../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { mark, readRecord, writeRecord } from './completionRecord';
import { ShouldSetListState } from './OnboardingState';
import { type OnboardingItem, onboardingItems } from './onboardingItems';
import { saveDoneUserSetting } from './saveDoneUserSetting';

let pending: PlainRoute[] = [];
let current = 0;

async function isOffered(item: OnboardingItem, device: NkDevice): Promise<boolean> {
  try {
    return await item.isOffered(device);
  } catch (error) {
    logDebugError(error);
    return false;
  }
}

/** What is stored wins over what the device tells. */
function completionOf(item: OnboardingItem, device: NkDevice) {
  const { settingName } = item;
  const record = readRecord();
  const stored = record?.find((entry) => entry.settingName === settingName);
  if (stored)
    return { settingName, isShown: stored.isShown, doneUserSetting: stored.doneUserSetting };
  const isDone = (!record && item.wasPassed(device)) || (item.isSetAlready?.() ?? false);
  return { settingName, isShown: isDone, doneUserSetting: isDone || (item.isOptional ?? false) };
}

/** Answers the steps that this device has still to pass. */
async function initOnboardingList(device: NkDevice): Promise<readonly PlainRoute[]> {
  pending = [];
  current = 0;
  const offered = await Promise.all(onboardingItems.map((item) => isOffered(item, device)));
  // The record belongs to whichever device is connected by now.
  if (!isHeld(device)) return [];

  const items = onboardingItems
    .filter((_, index) => offered[index])
    .map((item) => completionOf(item, device));
  writeRecord(items);
  logDebug(`onboarding supportItemList : ${JSON.stringify(items)}`);
  const namesWithout = (flag: 'isShown' | 'doneUserSetting') =>
    items.filter((item) => !item[flag]).map(({ settingName }) => settingName);
  pending = namesWithout('isShown');
  logDebug(`onboardingList : ${JSON.stringify(pending)}`);
  getDefaultStore().set(ShouldSetListState, namesWithout('doneUserSetting'));
  return pending;
}

/** For a device that gets no onboarding now: the last one's open settings must not count as its own. */
function recallShouldSetList(): void {
  const open = readRecord()?.filter(({ doneUserSetting }) => !doneUserSetting) ?? [];
  getDefaultStore().set(
    ShouldSetListState,
    open.map(({ settingName }) => settingName),
  );
}

function openFirstScreen(): void {
  if (pending[0]) navigate(pending[0]);
}

/** A step counts as shown when it is left: one that a lost link ended comes again. */
function navigateNext(): void {
  const [left, next] = pending.slice(current);
  if (left) mark('isShown', left);
  if (!next) {
    replace('DeviceHome');
    return;
  }
  current += 1;
  navigate(next);
}

export const OnboardingFunc = {
  initOnboardingList,
  recallShouldSetList,
  openFirstScreen,
  navigateNext,
  saveShownAll: () => mark('isShown'),
  saveDoneUserSetting,
  getOnboardingProgress: () => ({ len: pending.length, current }),
};
