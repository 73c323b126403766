import { type ReactNode, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { outOfReach } from '../Navigation/outOfReach';
import { ease, useMoving } from './layoutMotion';

/** While its screen arrives, stored choices arrive as well, and are simply there. */
const ARRIVAL_MS = 500;

/** Unfolds what comes, and folds away what goes; whatever lies below follows. */
export function Folding({ children }: { children: ReactNode }) {
  const isOpen = !!children;
  const [wasOpen, setWasOpen] = useState(isOpen);
  const [isMoving, setMoving] = useState(false);
  const [bornAt] = useState(Date.now);
  if (wasOpen !== isOpen) {
    setWasOpen(isOpen);
    setMoving(Date.now() - bornAt > ARRIVAL_MS);
  }
  const share = useMoving(isOpen ? 1 : 0, isMoving ? ease : undefined, () => setMoving(false));
  const [fullHeight] = useState(() => new Animated.Value(0));
  const [height] = useState(() => Animated.multiply(share, fullHeight));
  const shown = useRef(children);
  if (isOpen) shown.current = children;

  if (!isOpen && !isMoving) return null;
  return (
    <Animated.View
      {...outOfReach(!isOpen)}
      style={isMoving && [styles.window, { height, pointerEvents: isOpen ? 'auto' : 'none' }]}
    >
      <View
        onLayout={({ nativeEvent }) => fullHeight.setValue(nativeEvent.layout.height)}
        style={isMoving && styles.content}
      >
        {shown.current}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
