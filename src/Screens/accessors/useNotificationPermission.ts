import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { isAuthorizedNotifications } from '../../Logics/Permissions/Permissions';
import { logDebugError } from '../../Utils/log';
import { useAppState } from '../Base/useAppState';

/** False until the phone has answered. It is asked again whenever the user may have been in its settings. */
export function useNotificationPermission(): { isEnableNotification: boolean } {
  const [isEnableNotification, setEnabled] = useState(false);
  const check = useCallback(() => {
    isAuthorizedNotifications().then(setEnabled).catch(logDebugError);
  }, []);
  useFocusEffect(check);
  useAppState({ onAppForeground: check });
  return { isEnableNotification };
}
