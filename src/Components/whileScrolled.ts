import type { ScrollViewProps } from 'react-native';

/** For a list that tells when the user moves it. */
export const whileScrolled = (setScrolled: (isScrolled: boolean) => void): ScrollViewProps => ({
  onScrollBeginDrag: () => setScrolled(true),
  onScrollEndDrag: () => setScrolled(false),
});
