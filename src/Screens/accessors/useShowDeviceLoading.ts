import { useFocusEffect } from '@react-navigation/native';
import { getDefaultStore } from 'jotai';
import { useCallback, useEffect } from 'react';
import { showLoading } from '../../Logics/Alerts/Alerts';
import { DeviceLoadingFunc } from '../../Logics/DeivceLoading/DeviceLoadingFunc';
import { DeviceLoadingState } from '../../Logics/DeivceLoading/DeviceLoadingState';
import { useNavigation } from '../../Utils/navigation';

/**
 * Lays the loading overlay over the app while a setting is being applied. Only the screen in front shows
 * it, but any screen takes it away: it covers the whole app, which nobody could use any more otherwise.
 */
export function useShowDeviceLoading(): void {
  const navigation = useNavigation();

  useFocusEffect(
    useCallback(() => {
      if (DeviceLoadingFunc.getIsLoading()) showLoading(true);
    }, []),
  );

  useEffect(() => {
    const stop = getDefaultStore().sub(DeviceLoadingState, () => {
      const isLoading = DeviceLoadingFunc.getIsLoading();
      if (!isLoading || navigation.isFocused()) showLoading(isLoading);
    });
    return () => {
      stop();
      showLoading(false);
    };
  }, [navigation]);
}
