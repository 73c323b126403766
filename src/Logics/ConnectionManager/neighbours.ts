import type { NkDevice } from '../../Models/NkDevice';

/**
 * Areas that build on the connection and that it asks in its turn. They hand themselves in at start;
 * without them no device needs onboarding.
 */
export interface Neighbours {
  OnboardingFunc: {
    /** What the user has not been shown yet. */
    initOnboardingList(device: NkDevice): Promise<readonly unknown[]>;
  };
}

export const neighbours: Neighbours = {
  OnboardingFunc: { initOnboardingList: async () => [] },
};

export const provideNeighbours = (given: Partial<Neighbours>): void => {
  Object.assign(neighbours, given);
};
