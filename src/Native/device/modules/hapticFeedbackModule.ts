import { AndroidHaptics, performAndroidHapticsAsync } from 'expo-haptics';
import { Platform } from 'react-native';
import { logDebugError } from '../../../Utils/log';
import type { HapticFeedbackModule } from '../../modules/CommonModule';

/** One tick for every kind. */
export const hapticFeedbackModule = (): HapticFeedbackModule | undefined =>
  Platform.OS === 'android'
    ? {
        trigger: () =>
          void performAndroidHapticsAsync(AndroidHaptics.Clock_Tick).catch(logDebugError),
      }
    : undefined;
