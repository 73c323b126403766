import { useEffect } from 'react';
import { useNavigation } from '../../Utils/navigation';
import { useQuickHearThroughIsOn } from '../accessors/useQuickHearThrough';
import { goHome } from './goHome';

/** For screens whose setting means nothing during quick hear-through: the one in front goes home. */
export function useLeaveOnQuickHearThrough(): void {
  const navigation = useNavigation();
  const isOn = useQuickHearThroughIsOn();
  useEffect(() => {
    if (isOn && navigation.isFocused()) goHome();
  }, [isOn, navigation]);
}
