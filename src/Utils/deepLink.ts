import { nativeModule } from '../Native/phone';

/** Hands a link to the app that the system chooses for it; rejects when none takes it. */
export const openDeepLink = (url: string) => nativeModule('DeepLinkModule').openDeepLink(url);

/** By package id on Android, by a scheme with its "://" on iOS. */
export const isInstalledApp = (id: string) => nativeModule('DeepLinkModule').isInstalledApp(id);
