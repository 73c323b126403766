import { phone } from './phone';

/** What the storage holds after the first-run set-up. */
export function passSetUp(): void {
  phone.storage.set('app_tutorial_flag', '1');
  phone.storage.set('EulaAgreedVersionKey', '30');
  phone.storage.set('PrivacyPolicyReadVersionKey', '10');
}
