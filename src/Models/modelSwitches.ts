/**
 * What a model record asks about the app and the phone at every question. Records must load
 * without reading storage or native modules, so the owners of these facts write them here.
 */
export const modelSwitches = {
  /** Developer-only product features are on; written by the developer settings. */
  limitedFeatures: false,
  /** An iOS device too old for long Bluetooth LE packets; written by the platform checks at start. */
  lacksLeDataLengthExtension: false,
};
