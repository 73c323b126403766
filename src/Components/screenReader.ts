import { AccessibilityInfo, type HostInstance } from 'react-native';
import { phone } from '../Native/phone';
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
    if (!last || before?.screen !== getCurrentScreenName()) return;
    // Also for a dialog that has followed: it remembers what was pressed in this one, which goes with it.
    Object.assign(last, before);
    // The phone draws after all that is in turn now, and until then the control is out of reach.
    phone().timers.setTimeout(() => moveReader(before.control), 0);
  }
  // While React draws, the navigator names no screen.
  return () => queueMicrotask(bringBack);
}

/** An iPhone's reader first ends what it is saying, unless the text is urgent. */
export const announce = (text: string, isUrgent = false): void =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: !isUrgent });
