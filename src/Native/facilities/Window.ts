import type { Subscription } from '../Subscription';

export interface ScreenSize {
  width: number;
  height: number;
}

/** Sizes in the layout units of the UI kit. */
export interface PhoneWindow {
  /** The app's window; on Android it includes the bars below. */
  size(): ScreenSize;
  bars(): { status: number; softMenu: number; smartBar: number };
  addListener(listener: () => void): Subscription;
  /** 'light': light letters, for a dark background. */
  setStatusBar(style: 'light' | 'dark'): void;
  /** While it is on, the phone does not lock itself for want of a touch. */
  keepAwake(on: boolean): void;
}
