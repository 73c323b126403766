import { AccessibilityInfo, type HostInstance } from 'react-native';
import { getCurrentScreenName } from '../Utils/navigation';

/** Where the reader is. Phones never tell, but it was at the control that was pressed last. */
let last: { control: HostInstance; screen: string } | undefined;

export function readerPressed(control: HostInstance | number | null | undefined): void {
  if (typeof control === 'object' && control) last = { control, screen: getCurrentScreenName() };
}

/** Does nothing for a view that has gone. */
export const moveReader = (view: HostInstance): void =>
  AccessibilityInfo.sendAccessibilityEvent(view, 'focus');

/** Answers a function that brings the reader back, unless another screen has come. */
export function rememberReader(): () => void {
  const before = last;
  function bringBack(): void {
    if (before?.screen !== getCurrentScreenName()) return;
    last = before;
    moveReader(before.control);
  }
  // While React draws, the navigator names no screen.
  return () => queueMicrotask(bringBack);
}

/** An iPhone's reader first ends what it is saying, unless the text is urgent. */
export const announce = (text: string, isUrgent = false): void =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: !isUrgent });
