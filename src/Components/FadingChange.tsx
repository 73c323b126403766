import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { ease } from './layoutMotion';

interface Props {
  /** Which of its contents shows. */
  shows: unknown;
  children: ReactNode;
}

/** Fills a page with one of several contents; whatever takes the place of another fades in. */
export function FadingChange({ shows, children }: Props) {
  const [opacity] = useState(() => new Animated.Value(1));
  const last = useRef(shows);
  useLayoutEffect(() => {
    if (last.current === shows) return;
    last.current = shows;
    opacity.setValue(0);
    ease(opacity, 1).start();
  }, [shows, opacity]);
  return <Animated.View style={[styles.page, { opacity }]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
