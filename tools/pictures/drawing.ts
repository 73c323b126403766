export interface Drawing {
  svg: string;
  /** The size in points at which the app shows it at most; the file has three pixels per point. */
  width: number;
  height: number;
  /** PNG for the system's own controls and tiles, which also need a file for each screen density. */
  format?: 'webp' | 'png' | 'gif';
}
