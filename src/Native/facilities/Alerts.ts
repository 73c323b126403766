export interface AlertButton {
  text?: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface AlertOptions {
  /** false: only a button closes the alert, neither a touch outside nor the back key. */
  cancelable?: boolean;
  /** The alert went away without a button. */
  onDismiss?: () => void;
}

/** The system's own alerts; several may stand over one another. */
export interface Alerts {
  /** Throws when the app has no screen to show the alert on. */
  alert(title: string, message: string, buttons?: AlertButton[], options?: AlertOptions): void;
}
