/** The colour theme of the app: the phone's appearance, or that of a connected edition device. */
import { getDefaultStore, useAtomValue } from 'jotai';
import type { ReactElement } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { phone } from '../../Native/phone';
import { logDebug } from '../../Utils/log';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import { SharedStyleSheet } from './SharedStyleSheet';
import { ThemeState } from './ThemeState';
import { type PictureName, themeAssets } from './themeAssets';
import { type BaseTheme, findTheme, lightTheme } from './themes';
import { type ThemeVariant, themeVariants } from './themeVariants';

export { getColor } from './getColor';

const store = getDefaultStore();

export const getCurrentTheme = (): string => store.get(ThemeState);

export const getCurrentBaseTheme = (): BaseTheme =>
  findTheme(getCurrentTheme())?.$baseTheme ?? 'light';

/** True in every theme of the dark family, unlike `useDarkMode`. */
export const isDark = (): boolean => getCurrentBaseTheme() === 'dark';

export const hasVariant = (variant: ThemeVariant): boolean =>
  (themeVariants[variant] as readonly string[]).includes(getCurrentTheme());

/** Those of the status bar. */
export const barLetters = (): 'light' | 'dark' =>
  SharedStyleSheet.value('$statusBar') === 'light-content' ? 'light' : 'dark';

function applyTheme(name: string): void {
  logDebug(`Theme: theme is ${name}`);
  SharedStyleSheet.build(findTheme(name) ?? lightTheme);
  phone().window.setStatusBar(barLetters());
}

/** The styles are new before anybody hears of the change and draws again. */
export function setCurrentTheme(name: string): void {
  applyTheme(name);
  store.set(ThemeState, name);
}

/** The choice at the start of the screens, which may come while an edition device is connected. */
export function initTheme(): void {
  const { colorScheme } = phone().appearance;
  const current = getCurrentTheme();
  if (getConnectedDevice() && current !== colorScheme) applyTheme(current);
  else setCurrentTheme(colorScheme);
}

/** Returns the function that ends it. */
export const setOnThemeChanged = (listener: () => void): (() => void) =>
  store.sub(ThemeState, listener);

/** Draws the calling component again when the theme changes. */
export function useAppTheme(tag = 'unknown'): string {
  const name = useAtomValue(ThemeState);
  logDebug(`Theme.useAppTheme(${tag}): ${name} `);
  return name;
}

/**
 * As `useAppTheme`; true in the plain dark theme only, not in the editions' themes.
 * @kept For what differs in the plain dark theme alone; nothing does at present.
 */
export function useDarkMode(tag = 'unknown'): boolean {
  const name = useAtomValue(ThemeState);
  logDebug(`Theme.useDarkMode(${tag}): ${name} `);
  return name === 'dark';
}

/** The picture or emblem for the current theme, else the one for its family; not every theme has each. */
export function getThemeAsset(name: 'lun7_gx_icon'): ReactElement | undefined;
export function getThemeAsset(name: PictureName): ImageSourcePropType | undefined;
export function getThemeAsset(name: PictureName | 'lun7_gx_icon') {
  const { data } = themeAssets[name];
  return data[getCurrentTheme()] ?? data[getCurrentBaseTheme()];
}
