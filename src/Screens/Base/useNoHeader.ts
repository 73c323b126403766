import { useLayoutEffect } from 'react';
import { useNavigation } from '../../Utils/navigation';

/** For screens without a navigation header; it is gone before the first painting. */
export function useNoHeader(): void {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ headerShown: false }), [navigation]);
}
