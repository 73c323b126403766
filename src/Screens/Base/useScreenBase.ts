import { useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import { useLanguage } from '../../Localization/messages';
import { useAppTheme } from '../../Logics/Theme/Theme';
import { logDebug } from '../../Utils/log';
import { type BackButtonOption, useAndroidBackButton } from './useAndroidBackButton';
import { type AppStateEvents, useAppState } from './useAppState';
import { useHideSplashIfNeed } from './useHideSplashIfNeed';

/**
 * Keep these functions the same from one drawing to the next (`useCallback`): a new one counts as
 * losing the focus and gaining it again.
 */
export interface NavigationEvents {
  viewWillFocus?: () => void;
  viewWillBlur?: () => void;
}

export interface ScreenBaseOptions {
  backButtonOption?: BackButtonOption;
  navigationEvents?: NavigationEvents;
  appStateEvents?: AppStateEvents;
}

function useNavigationEvents({ viewWillFocus, viewWillBlur }: NavigationEvents = {}): void {
  const { name } = useRoute();
  useFocusEffect(
    useCallback(() => {
      logDebug(`${name} focus`);
      viewWillFocus?.();
      return () => {
        logDebug(`${name} blur`);
        viewWillBlur?.();
      };
    }, [name, viewWillFocus, viewWillBlur]),
  );
}

/** What every screen begins with: back key, focus, app state, and a new drawing for theme and language. */
export function useScreenBase({
  backButtonOption,
  navigationEvents,
  appStateEvents,
}: ScreenBaseOptions = {}): void {
  useAndroidBackButton(backButtonOption);
  useNavigationEvents(navigationEvents);
  useAppState(appStateEvents);
  useHideSplashIfNeed();
  useAppTheme('useScreenBase');
  useLanguage();
}
