export interface AlertButton {
  text?: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface AlertOptions {
  /** true: a touch outside or the back key closes the alert, too. */
  cancelable?: boolean;
  /** The alert went away without a button. */
  onDismiss?: () => void;
}

/** The system's own alerts; several may stand over one another. */
export interface Alerts {
  /**
   * An alert that comes while the app is away shows when it is back. Without a screen to come back to it
   * may be lost: some phones throw then, others tell nobody.
   */
  alert(title: string, message: string, buttons?: AlertButton[], options?: AlertOptions): void;
}
