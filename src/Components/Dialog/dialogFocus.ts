import type { ComponentRef } from 'react';
import { type HostInstance, Keyboard, TextInput, type View } from 'react-native';
import { moveReader, rememberReader } from '../screenReader';

/** The system's keyboard would lie over the dialog's buttons. */
export function rememberFocus(): () => void {
  Keyboard.dismiss();
  return rememberReader();
}

/**
 * Keys of its own a phone leaves to the system, but a screen reader would stay out of reach. `news` is the
 * first of the dialog's texts that it has not told.
 */
export function takeFocus(
  _dialog: ComponentRef<typeof View> | null,
  news: HostInstance | undefined,
): void {
  // A field that takes the keyboard at once has the reader too.
  if (news && !TextInput.State.currentlyFocusedInput()) moveReader(news);
}
