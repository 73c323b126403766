import { type ReactNode, useState } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';

/** Some headers are a little higher than the app reckons, which is no reason to scroll. */
const UNNOTICED = 8;

/** A screen that fills a phone and ends above its own bar; in half of a split screen it scrolls. */
export function EqGround({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  const [room, setRoom] = useState(0);
  const [needed, setNeeded] = useState(0);
  return (
    <ScrollView
      // An iPhone lets a scroll view take the finger from an upright slider.
      scrollEnabled={needed > room + UNNOTICED}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
      onContentSizeChange={(_, height) => setNeeded(height)}
      // Otherwise the first tap beside a name that is being typed only closes the keyboard.
      keyboardShouldPersistTaps="handled"
      style={styles.ground}
      contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
    >
      {children}
    </ScrollView>
  );
}

const styles = EStyleSheetWrapper.create({
  ground: { flex: 1, backgroundColor: '$backgroundPrimary' },
  content: { flexGrow: 1 },
});
