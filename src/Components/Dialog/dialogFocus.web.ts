import type { ComponentRef } from 'react';
import type { View } from 'react-native';

/** Answers a function that gives the focus back to the control that has it now. */
export function rememberFocus(): () => void {
  const before = document.activeElement;
  return () => {
    const isFree = document.activeElement === document.body;
    if (isFree && before instanceof HTMLElement) before.focus();
  };
}

/** To the first control of the dialog, where screen readers begin to read it. */
export function takeFocus(dialog: ComponentRef<typeof View> | null, _news?: unknown): void {
  // In a browser, a view is an element of the page.
  const element = dialog as unknown as HTMLElement | null;
  if (element?.contains(document.activeElement)) return;
  const first = element?.querySelector<HTMLElement>('button:enabled, [tabindex="0"]');
  // A long dialog begins with its title, not where its buttons are.
  first?.focus({ preventScroll: true });
}
