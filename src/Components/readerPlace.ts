/** Where a screen reader is. Phones never tell, but it was at the control that was pressed last. */
import { AccessibilityInfo, type HostInstance } from 'react-native';
import { getCurrentScreenName } from '../Utils/navigation';

let last: { control: HostInstance; screen: string } | undefined;

export function readerPressed(control: unknown): void {
  last = { control: control as HostInstance, screen: getCurrentScreenName() };
}

export function moveReader(view: HostInstance | null | undefined): void {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}

/** Answers a function that brings the reader back, unless its control or its screen has gone. */
export function rememberReader(): () => void {
  const before = last;
  return () => {
    if (before?.screen === getCurrentScreenName() && before.control.isConnected) {
      moveReader(before.control);
    }
  };
}
