/** The way to other apps. */
export interface DeepLinkModule {
  /** Ends once the system has been asked; rejects when no app takes the link. */
  openDeepLink(url: string): Promise<void>;
  /**
   * Android: a package id. iOS: a scheme with its "://". Both systems hide every app that app.json
   * does not name.
   */
  isInstalledApp(id: string): Promise<boolean>;
}
