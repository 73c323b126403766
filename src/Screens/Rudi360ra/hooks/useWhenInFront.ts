import { useFocusEffect } from '@react-navigation/native';
import { useAppState } from '../../Base/useAppState';

/** Whenever the user comes back to the screen or to the app, and when the function is another one. */
export function useWhenInFront(refresh: () => void): void {
  useFocusEffect(refresh);
  useAppState({ onAppForeground: refresh });
}
