/** The picture that the system shows while the app starts; it stays until the app takes it away. */
export interface BootSplash {
  isVisible(): boolean;
  hide(fade: boolean): Promise<void>;
}
