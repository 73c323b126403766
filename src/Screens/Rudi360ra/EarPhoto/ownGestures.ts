/** A phone leaves every gesture to the view under the fingers. */
export const ownGestures = {};
