import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Body } from '../parts';

interface Props {
  title: string;
  picture: ReactNode;
  /** Of the picture, which gives way where the controls would not fit. */
  height: number;
  /** The controls. */
  children: ReactNode;
}

/** Every phase has a line of text, a picture under it and its controls at the foot. */
export function PhaseLayout({ title, picture, height, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.phase, { paddingBottom: bottom }]}>
      <View style={styles.band}>
        <Body isCentered>{title}</Body>
      </View>
      <View style={[styles.picture, { height }]}>{picture}</View>
      <View style={styles.controls}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  phase: { flex: 1 },
  band: { minHeight: 50, justifyContent: 'center', paddingVertical: 4, paddingHorizontal: 16 },
  picture: { flexShrink: 1 },
  controls: { flexGrow: 1, justifyContent: 'center', gap: 4, paddingTop: 8 },
});
