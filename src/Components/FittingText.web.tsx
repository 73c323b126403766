import { type ComponentRef, useLayoutEffect, useRef } from 'react';
import { StyleSheet, type TextProps } from 'react-native';
import { Text } from './Text';

/** The browser's kit knows no letters that adapt to their line. */
export function FittingText({ style, ...props }: Omit<TextProps, 'numberOfLines'>) {
  const text = useRef<ComponentRef<typeof Text>>(null);
  const { fontSize = 14 } = StyleSheet.flatten(style) ?? {};
  useLayoutEffect(() => {
    // In a browser, a text is an element of the page.
    const element = text.current as unknown as HTMLElement;
    const shrink = () => {
      element.style.fontSize = `${fontSize}px`;
      const { clientWidth, scrollWidth } = element;
      if (scrollWidth <= clientWidth) return;
      // The padding counts in both widths, and does not shrink.
      const { paddingLeft, paddingRight } = getComputedStyle(element);
      const padding = Number.parseFloat(paddingLeft) + Number.parseFloat(paddingRight);
      // Both widths are rounded, and a line too long by a fraction loses its last letters.
      const fitting = (clientWidth - padding - 1) / (scrollWidth - padding);
      element.style.fontSize = `${fontSize * fitting}px`;
    };
    shrink();
    // Its letters may arrive after it, and the window may change without drawing it again.
    document.fonts.addEventListener('loadingdone', shrink);
    addEventListener('resize', shrink);
    return () => {
      document.fonts.removeEventListener('loadingdone', shrink);
      removeEventListener('resize', shrink);
    };
  });
  return <Text ref={text} numberOfLines={1} style={style} {...props} />;
}
