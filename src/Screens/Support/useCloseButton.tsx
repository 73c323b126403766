import { useLayoutEffect } from 'react';
import { PopCloseButton } from '../../Components/Header/CloseButton';
import { useNavigation } from '../../Utils/navigation';

/** At the right of the header; closes this many screens. */
export function useCloseButton(popCount: number): void {
  const navigation = useNavigation();
  useLayoutEffect(
    () => navigation.setOptions({ headerRight: () => <PopCloseButton popCount={popCount} /> }),
    [navigation, popCount],
  );
}
