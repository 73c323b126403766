/**
 * Puts the app's services together, before any screen and also when Android starts the app for its
 * background connection alone. A new service joins with its line at the place that its needs demand.
 */

import { legalTexts } from './Content/Legal/LegalTexts';
import { provideLegalTexts, resetLanguage } from './Localization/messages';
import { initAnalytics } from './Logics/Analytics/Consent';
import { AppManagerFunc } from './Logics/AppManager/AppManagerFunc';
import { initialzieStorage } from './Logics/AppManager/initialzieStorage';
import type { StartStep } from './Logics/AppManager/startSteps';
import { executeE2eTest } from './Logics/AppManager/testTour';
import { appReviewInit } from './Logics/AppReview/AppReview';
import { BackgroundConnectionFuncAndroid } from './Logics/BackgroundConnection/BackgroundConnectionFuncAndroid';
import { BackgroundConnectionFuncIos } from './Logics/BackgroundConnection/BackgroundConnectionFuncIos';
import { BackgroundConnectionSettingFunc } from './Logics/BackgroundConnection/BackgroundConnectionSettingFunc';
import { BackgroundConnectionUtils } from './Logics/BackgroundConnection/BackgroundConnectionUtils';
import { ConnectionHeadlessTask } from './Logics/BackgroundConnection/ConnectionHeadlessTask';
import { ConnectionNotification } from './Logics/BackgroundConnection/ConnectionNotification';
import { initWillTerminateNotificationIos } from './Logics/BackgroundConnection/initWillTerminateNotificationIos';
import { MainForegroundServiceAndroid } from './Logics/BackgroundConnection/MainForegroundServiceAndroid';
import { NotificationSetting } from './Logics/BackgroundConnection/NotificationSetting';
import { getConnectedDevice } from './Logics/ConnectedDevice/ConnectedDevice';
import { ConnectionManagerFunc } from './Logics/ConnectionManager/ConnectionManagerFunc';
import { provideConnectionManager } from './Logics/ConnectionManager/provideConnectionManager';
import { removeListedImageCache } from './Logics/ImageCache/ImageCache';
import { LanguageSettingFunc } from './Logics/LanguageSetting/LanguageSettingFunc';
import { MusicController } from './Logics/MusicController/MusicController';
import { ProductLocatorFunc } from './Logics/ProductLocator/ProductLocatorFunc';
import { followAppearance, followDevice } from './Logics/Theme/followers';
import { phone } from './Native/phone';
import { logDebugError } from './Utils/log';
import { checkCameraFeature, checkMicFeature, isAndroid, isIOS } from './Utils/Platform';

provideLegalTexts(legalTexts);

const soundscape = async () => (await import('./Logics/Soundscape/SoundscapeFunc')).SoundscapeFunc;

/** Their names come in the app's language, and could not be had without a network. */
function renewSoundscapes(): void {
  soundscape().then(({ initAndSetupPlayer }) => initAndSetupPlayer(), logDebugError);
}

function onScreensReturned(): void {
  resetLanguage();
  renewSoundscapes();
}

/** What holds texts of its own beside the screens. */
function onPhoneLanguageChanged(): void {
  renewSoundscapes();
  NotificationSetting.createOrUpdateAllChannels().catch(logDebugError);
}

const startSteps: StartStep[] = [
  { name: 'notification channels', run: NotificationSetting.createOrUpdateAllChannels },
  { name: 'notice at the end of the app', run: initWillTerminateNotificationIos },
  { name: 'stored values', run: initialzieStorage },
  { name: 'analytics', run: initAnalytics, inBackground: true },
  { name: 'product locator', run: ProductLocatorFunc.init },
  { name: 'background connection', run: BackgroundConnectionSettingFunc.init },
  { name: 'background on Android', run: BackgroundConnectionFuncAndroid.initEventListeners },
  { name: 'background on iOS', run: BackgroundConnectionFuncIos.initEventListeners },
  { name: 'soundscape', run: async () => (await soundscape()).init() },
  ...(isIOS()
    ? [{ name: 'media volume', run: MusicController.initalize, inBackground: true }]
    : []),
  { name: 'image cache', run: removeListedImageCache, inBackground: true },
  { name: 'camera', run: checkCameraFeature },
  { name: 'microphone', run: checkMicFeature },
  { name: 'review counter', run: appReviewInit, inBackground: true },
];

provideConnectionManager();
AppManagerFunc.provide({
  startSteps,
  testTour: executeE2eTest,
  startConnectionManager: ConnectionManagerFunc.start,
  onMounted: ConnectionNotification.clear,
  ...(isAndroid() && {
    background: {
      isActive: () => BackgroundConnectionUtils.isActive(getConnectedDevice()),
      onScreensReturned,
      stopService: MainForegroundServiceAndroid.stop,
    },
  }),
});
phone().app.registerHeadlessTask('ConnectionHeadlessTask', ConnectionHeadlessTask);
followAppearance();
LanguageSettingFunc.followPhone(onPhoneLanguageChanged);
followDevice();
