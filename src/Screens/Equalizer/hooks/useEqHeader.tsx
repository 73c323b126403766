import { useLayoutEffect, useRef } from 'react';
import { BackButton } from '../../../Components/Header/BackButton';
import { messages } from '../../../Localization/messages';
import { useNavigation } from '../../../Utils/navigation';
import { useHeaderTitle } from '../../Base/useHeaderTitle';

/** The title of all equalizer screens, beside a back button with an action of the screen's own. */
export function useEqHeader(onPressBack: () => void): void {
  const navigation = useNavigation();
  useHeaderTitle(messages.FU_CU_11);
  // Set once: new options at every move of a slider would draw the whole stack again.
  const latest = useRef(onPressBack);
  latest.current = onPressBack;
  useLayoutEffect(() => {
    navigation.setOptions({ headerLeft: () => <BackButton onPress={() => latest.current()} /> });
  }, [navigation]);
}
