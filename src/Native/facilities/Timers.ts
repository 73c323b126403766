/**
 * The phone's ordinary timers. On Android they stand still while the app is in the background, so
 * waits and time-outs of logic use BackgroundTimer; these are for what only matters on the screen.
 */
export interface Timers {
  setTimeout(callback: () => void, ms: number): number;
  clearTimeout(id: number | undefined): void;
  setInterval(callback: () => void, ms: number): number;
  clearInterval(id: number | undefined): void;
  /** Milliseconds since 1970. */
  now(): number;
}
