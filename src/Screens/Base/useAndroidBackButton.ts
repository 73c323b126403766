import { useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { phone } from '../../Native/phone';
import { isBackButtonDisabled } from '../../Navigation/backLock';
import { logDebug } from '../../Utils/log';
import { type ScreenNavigation, useNavigation } from '../../Utils/navigation';

export interface BackButtonOption {
  action: 'BACK' | 'EXIT_APP' | 'CUSTOM' | 'NONE';
  /** With 'CUSTOM'. */
  customActionFunc?: () => void;
}

function act({ action, customActionFunc }: BackButtonOption, navigation: ScreenNavigation): void {
  if (action === 'BACK' && navigation.canGoBack()) navigation.goBack();
  if (action === 'EXIT_APP') phone().app.exit();
  if (action === 'CUSTOM') customActionFunc?.();
}

/**
 * Answers Android's back key while the screen is in front. Every press counts as handled: left to the
 * system it would close the app, left to the navigation kit it would pop the screen.
 */
export function useAndroidBackButton(option: BackButtonOption = { action: 'BACK' }): void {
  const navigation = useNavigation();
  const { name } = useRoute();
  // The handler keeps its place among the others when a drawing brings a new option.
  const latest = useRef(option);
  latest.current = option;

  useFocusEffect(
    useCallback(() => {
      const subscription = phone().backKey.addHandler(() => {
        logDebug(`Back Button Pressed@:${name}, backButtonAction: ${latest.current.action}`);
        if (isBackButtonDisabled()) logDebug('BackButton is disabled');
        else act(latest.current, navigation);
        return true;
      });
      return () => subscription.remove();
    }, [navigation, name]),
  );
}
