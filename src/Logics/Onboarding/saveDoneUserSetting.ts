import { getDefaultStore } from 'jotai';
import { mark } from './completionRecord';
import { ShouldSetListState } from './OnboardingState';

/**
 * The user has made or opened a setting, so it no longer counts as still to be set. Stands apart
 * because device features call it, and the onboarding asks these features in its turn.
 */
export function saveDoneUserSetting(settingName: string): void {
  getDefaultStore().set(ShouldSetListState, (names) =>
    names.filter((name) => name !== settingName),
  );
  mark('doneUserSetting', settingName);
}
