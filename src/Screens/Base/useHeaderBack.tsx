import { useLayoutEffect, useRef } from 'react';
import { BackButton } from '../../Components/Header/BackButton';
import { useHeaderPress } from '../../Components/Header/useHeaderPress';
import { useNavigation } from '../../Utils/navigation';

/** The header's back button runs this action; without one there is no button. */
export function useHeaderBack(action: (() => void) | undefined): void {
  const navigation = useNavigation();
  // Not set anew for each action: new options at every move of a slider would draw the whole stack.
  const press = useHeaderPress(() => action?.());
  const latest = useRef(press);
  latest.current = press;
  const hasButton = action !== undefined;
  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: () => hasButton && <BackButton onPress={() => latest.current()} />,
    });
  }, [navigation, hasButton]);
}
