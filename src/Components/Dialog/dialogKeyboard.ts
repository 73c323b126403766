import type { ComponentRef } from 'react';
import { Keyboard, type View } from 'react-native';

/** The system's keyboard would lie over the dialog's buttons. */
export function rememberKeyboard(): () => void {
  Keyboard.dismiss();
  return () => {};
}

// Keys of its own a phone leaves to the system.
export const takeKeyboard = (_dialog: ComponentRef<typeof View> | null): void => {};
