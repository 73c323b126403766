/** The hand-offs to the assistants' own apps, where the user sets the device up. */
import { isInstalledApp, openDeepLink } from '../../../Utils/deepLink';
import { logDebug } from '../../../Utils/log';
import { isIOS } from '../../../Utils/Platform';

// Amazon and Google tell only their partners how to reach an accessory's page. Without these settings
// their apps open on the first page.
const ALEXA_PAGE = process.env.EXPO_PUBLIC_ALEXA_SETTINGS_PAGE ?? '';
const GOOGLE_IOS =
  process.env.EXPO_PUBLIC_GOOGLE_ASSISTANT_LINK_IOS ?? 'googleassistant://?deviceUUID=';
const GOOGLE_ANDROID = process.env.EXPO_PUBLIC_GOOGLE_ASSISTANT_LINK_ANDROID ?? 'googleapp://';

/** app.json names the ids as well: the systems tell of no other apps. */
const APPS = {
  alexaIos: {
    id: 'alexa://',
    settings: `alexa://${ALEXA_PAGE}`,
    store: 'https://apps.apple.com/app/id944011620',
  },
  alexaAndroid: {
    id: 'com.amazon.dee.app',
    settings: `https://alexa.amazon.com/${ALEXA_PAGE}`,
    store: 'https://play.google.com/store/apps/details?id=com.amazon.dee.app',
  },
  googleIos: {
    id: 'googleassistant://',
    settings: GOOGLE_IOS,
    store: 'https://apps.apple.com/app/id1220976145',
  },
  googleAndroid: { settings: GOOGLE_ANDROID },
};

export async function openAlexaAppDeviceSetting(): Promise<void> {
  logDebug('openAlexaAppDeviceSetting');
  const { id, settings, store } = isIOS() ? APPS.alexaIos : APPS.alexaAndroid;
  logDebug('isInstalledAlexaApp');
  if (await isInstalledApp(id)) return openDeepLink(settings);
  logDebug('openAlexaAppStorePage');
  return openDeepLink(store);
}

export async function openGoogleAssistantDeviceSetting(connectionId: string): Promise<void> {
  logDebug('openGoogleAssistantDeviceSetting');
  if (!isIOS()) return openDeepLink(APPS.googleAndroid.settings);
  const { id, settings, store } = APPS.googleIos;
  return openDeepLink((await isInstalledApp(id)) ? settings + connectionId : store);
}
