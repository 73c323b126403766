export type AnalyticsValue = string | number | boolean | null | undefined;

export interface AnalyticsClient {
  setCollectionEnabled(enabled: boolean): Promise<void>;
  setUserProperties(properties: Record<string, string | null>): Promise<void>;
  logEvent(name: string, parameters: Record<string, AnalyticsValue>): Promise<void>;
}

export interface RemoteConfig {
  setDefaults(defaults: Record<string, string | number | boolean>): Promise<void>;
  fetchAndActivate(): Promise<void>;
  /** 0 for a key without value and default. */
  getNumber(key: string): number;
}
