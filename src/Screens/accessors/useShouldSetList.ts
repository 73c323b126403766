import { useAtomValue } from 'jotai';
import { ShouldSetListState } from '../../Logics/Onboarding/OnboardingState';

export const useShouldSetList = (): readonly string[] => useAtomValue(ShouldSetListState);
