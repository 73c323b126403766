/**
 * What a model record asks about the app at every question. Records stand below the developer
 * settings, which therefore write their state here, at start and at every change.
 */
export const modelSwitches = {
  /** Developer-only product features are on. */
  limitedFeatures: false,
};
