import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';

/** A screen that does not scroll and ends above the phone's own bar. */
export function EqGround({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.ground, { paddingBottom: bottom }]}>{children}</View>;
}

const styles = EStyleSheetWrapper.create({
  ground: { flex: 1, backgroundColor: '$backgroundPrimary' },
});
