import { useFocusEffect } from '@react-navigation/native';
import { getDefaultStore } from 'jotai';
import { useCallback, useEffect } from 'react';
import { DeviceLoadingFunc } from '../../Logics/DeivceLoading/DeviceLoadingFunc';
import { DeviceLoadingState } from '../../Logics/DeivceLoading/DeviceLoadingState';
import { useNavigation } from '../../Utils/navigation';
import { useLoadingOverlay } from '../Base/useLoadingOverlay';

/**
 * Lays the loading overlay over the app while a setting is being applied. Only the screen in front shows
 * it, but any screen takes it away: it covers the whole app, which nobody could use any more otherwise.
 */
export function useShowDeviceLoading(): void {
  const navigation = useNavigation();
  const showLoading = useLoadingOverlay();

  useFocusEffect(
    useCallback(() => {
      if (DeviceLoadingFunc.getIsLoading()) showLoading(true);
    }, [showLoading]),
  );

  useEffect(() => {
    return getDefaultStore().sub(DeviceLoadingState, () => {
      const isLoading = DeviceLoadingFunc.getIsLoading();
      if (!isLoading || navigation.isFocused()) showLoading(isLoading);
    });
  }, [navigation, showLoading]);
}
