import type { ScrollViewProps } from 'react-native';

/** For a list that tells when the user moves it. */
export const whileScrolled = (setScrolled: (isScrolled: boolean) => void): ScrollViewProps => ({
  onScrollBeginDrag: () => setScrolled(true),
  onScrollEndDrag: () => setScrolled(false),
  // Android tells no end of a drag that the system takes away.
  onTouchStart: () => setScrolled(false),
});
