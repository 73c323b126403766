/** Hooks that only write to the debug log. */
import { useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { logDebug } from '../../Utils/log';

/** @kept Put into a screen while looking for a fault. */
export function useFocusScreenName(): void {
  const { name } = useRoute();
  useFocusEffect(
    useCallback(() => {
      logDebug(`FOCUS: ${name}`);
      return () => logDebug(`UNFOCUS: ${name}`);
    }, [name]),
  );
}

/** @kept Put into a screen while looking for a fault. */
export function useMount(name: string): void {
  useEffect(() => {
    logDebug(`componentDidMount: ${name}`);
    return () => logDebug(`componentWillUnmount: ${name}`);
  }, [name]);
}
