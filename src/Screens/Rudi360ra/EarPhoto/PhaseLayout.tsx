import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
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

/** In half of a split screen the page scrolls, with a picture in which an ear can still be marked. */
const LOWEST_PAGE = 450;
const LOWEST_PICTURE = 200;

/** Every phase has a line of text, a picture under it and its controls at the foot. */
export function PhaseLayout({ title, picture, height, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      alwaysBounceVertical={false}
      contentContainerStyle={[styles.phase, { paddingBottom: bottom }]}
    >
      <View style={styles.band}>
        <Body isCentered>{title}</Body>
      </View>
      <View style={[styles.picture, { height: Math.max(height, LOWEST_PICTURE) }]}>{picture}</View>
      <View style={styles.controls}>{children}</View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  phase: { height: '100%', minHeight: LOWEST_PAGE },
  band: { minHeight: 50, justifyContent: 'center', paddingVertical: 4, paddingHorizontal: 16 },
  picture: { flexShrink: 1 },
  controls: { flexGrow: 1, justifyContent: 'center', gap: 4, paddingTop: 8 },
});
