import { useLayoutEffect } from 'react';
import { HeaderTitle } from '../../Components/Header/HeaderTitle';
import { useNavigation } from '../../Utils/navigation';

/** The title in the screen's header; it is there before the first painting. */
export function useHeaderTitle(title: string, isBesideText = false): void {
  const navigation = useNavigation();
  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerTitle: () => <HeaderTitle title={title} isBesideText={isBesideText} />,
      }),
    [navigation, title, isBesideText],
  );
}
