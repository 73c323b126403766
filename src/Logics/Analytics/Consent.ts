import { language } from '../../Localization/messages';
import { phone } from '../../Native/phone';
import { FirebaseAnalyticsCollectionEnabled } from '../../Utils/Constants';
import { logDebugError } from '../../Utils/log';
import { getDataWithKey, setDataWithKey } from '../../Utils/storage';
import { AppSetup } from '../AppManager/AppSetup';
import { checkActiveDebugSettings } from '../DeveloperSettings/DebugFlags';

const switchClient = (enabled: boolean) =>
  phone().analytics.setCollectionEnabled(enabled).catch(logDebugError);

/** The stored answer; without one nothing is collected. */
export const isCollectionEnabled = async (): Promise<boolean> =>
  (await getDataWithKey(FirebaseAnalyticsCollectionEnabled))?.toLowerCase() === 'true';

/** At start: the client must not go by a default of its own before the user was asked. */
export async function initAnalytics(): Promise<void> {
  await switchClient(await isCollectionEnabled().catch(() => false));
}

export async function setCollectionEnabled(enabled: boolean): Promise<void> {
  await switchClient(enabled);
  await setDataWithKey(String(enabled), FirebaseAnalyticsCollectionEnabled).catch(logDebugError);
}

export async function setFirebaseUserProperty(isFirstRun = false): Promise<void> {
  const properties = {
    app_language: language,
    developer_option: checkActiveDebugSettings() ? 'on' : 'off',
    first_session: String(isFirstRun),
  };
  await phone().analytics.setUserProperties(properties).catch(logDebugError);
}

/** The answer given in the first-run set-up, on the page that also shows the privacy policy. */
export async function setInitialSetting(enabled: boolean): Promise<void> {
  AppSetup.checkPrivacyPolicy().catch(logDebugError);
  await setCollectionEnabled(enabled);
  if (enabled) await setFirebaseUserProperty(true);
}
