import { AccessibilityInfo, type HostInstance } from 'react-native';
import { phone } from '../Native/phone';
import { getCurrentScreenName } from '../Utils/navigation';

/** Where the reader is. Phones never tell, but it was at the control that was pressed last. */
let last: { control: HostInstance; screen: string } | undefined;

export function readerPressed(control: HostInstance | number | null | undefined): void {
  if (typeof control === 'object' && control) last = { control, screen: getCurrentScreenName() };
}

/**
 * The phone draws after all that is in turn now, and Android drops the order for a view that is new or out
 * of reach until then. Does nothing for a view that has gone.
 */
export function moveReader(view: HostInstance): void {
  const order = () => AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  phone().timers.setTimeout(order, 0);
}

/** Answers a function that brings the reader back, unless another screen has come. */
export function rememberReader(): () => void {
  const before = last;
  function bringBack(): void {
    if (!last || before?.screen !== getCurrentScreenName()) return;
    // Also for a dialog that has followed: it remembers what was pressed in this one, which goes with it.
    Object.assign(last, before);
    moveReader(before.control);
  }
  // While React draws, the navigator names no screen.
  return () => queueMicrotask(bringBack);
}

/** An iPhone's reader first ends what it is saying, unless the text is urgent. */
export const announce = (text: string, isUrgent = false): void =>
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: !isUrgent });
