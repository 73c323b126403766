import { atom } from 'jotai';

export const AppStatus = {
  /** Android: the screens are gone, the background connection keeps the device. */
  BACKGROUND_ONLY_ANDROID: 'BACKGROUND_ONLY',
  LAUNCHING: 'LAUNCHING',
  /** The first-run set-up or the updated terms are open. */
  SETUP: 'SETUP',
  /** Screens follow the connection, in this status only. */
  ACTIVE: 'ACTIVE',
  UTILITY_MENU_IN_DISCONNECTED: 'UTILITY_MENU',
} as const;
export type AppStatus = (typeof AppStatus)[keyof typeof AppStatus];

export const AppStatusState = atom<AppStatus>(AppStatus.LAUNCHING);
