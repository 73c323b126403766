import { type ComponentProps, useEffect } from 'react';
import { isIOS } from '../Utils/Platform';
import { announce } from './screenReader';
import { Text } from './Text';

/** For a text that shows by itself. Android and browsers have live regions for it, an iPhone does not. */
export function useAnnouncement(text: string | false, isUrgent = false): void {
  useEffect(() => {
    if (text && isIOS()) announce(text, isUrgent);
  }, [text, isUrgent]);
}

interface Props extends ComponentProps<typeof Text> {
  children: string;
  /** It changes so quickly that only the newest counts. */
  isUrgent?: boolean;
}

/** A screen reader says it as soon as it shows, and when it changes. */
export function LiveText({ isUrgent, ...props }: Props) {
  useAnnouncement(props.children, isUrgent);
  return <Text accessibilityLiveRegion="polite" {...props} />;
}
