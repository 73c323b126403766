import type { NkDevice } from '../../Models/NkDevice';

/**
 * Areas that build on the connection and that it asks in its turn. They hand themselves in at start;
 * without them the locator is off and no device needs onboarding.
 */
export interface Neighbours {
  ProductLocatorFunc: {
    isEnabled(): boolean;
    /** Returns the function that ends the subscription. */
    subscribeSetting(callback: () => void): () => void;
  };
  OnboardingFunc: {
    /** What the user has not been shown yet. */
    initOnboardingList(device: NkDevice): Promise<readonly unknown[]>;
  };
}

export const neighbours: Neighbours = {
  ProductLocatorFunc: { isEnabled: () => false, subscribeSetting: () => () => {} },
  OnboardingFunc: { initOnboardingList: async () => [] },
};

export const provideNeighbours = (given: Partial<Neighbours>): void => {
  Object.assign(neighbours, given);
};
