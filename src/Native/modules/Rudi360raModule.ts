/** Android: the phone's own 360 Reality Audio. A phone without the module counts as not certified. */
export interface Rudi360raModule {
  readonly isCertifiedAndroid: boolean;
  /** The phone holds a hearing profile. */
  isOptimized(): Promise<boolean>;
  /** Brings the phone's measurement to the front. False when the user cancelled it, or it failed. */
  request360raProcess(): Promise<boolean>;
}
