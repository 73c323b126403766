/** In decimal degrees. The phone may add further fields, such as the altitude. */
export interface Coordinates {
  latitude: number;
  longitude: number;
  /** Metres: the phone was within this radius. */
  accuracy?: number | null;
}

/** Both reject without the permission; neither asks for it. */
export interface Geolocation {
  /** The phone's last fix, for whichever app; null when there is none as young as this. */
  getLastKnownPosition(maxAgeMs: number): Promise<Coordinates | null>;
  /** A new fix of high accuracy. Rejects while the location is off, and may never answer. */
  getCurrentPosition(): Promise<Coordinates>;
}
