import { useLayoutEffect } from 'react';
import { HeaderTitle } from '../../Components/Header/HeaderTitle';
import { useNavigation } from '../../Utils/navigation';

/** Give the text as it reads in this drawing: a new language brings a new one. */
export function useHeaderTitle(title: string): void {
  const navigation = useNavigation();
  useLayoutEffect(
    () => navigation.setOptions({ headerTitle: () => <HeaderTitle title={title} /> }),
    [navigation, title],
  );
}
