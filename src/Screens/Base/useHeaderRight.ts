import { type ReactNode, useLayoutEffect } from 'react';
import { useNavigation } from '../../Utils/navigation';

/** The button at the right of the screen's header. Keep the function the same between drawings. */
export function useHeaderRight(headerRight: () => ReactNode): void {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions({ headerRight }), [navigation, headerRight]);
}
