import type { ReactNode } from 'react';
import { View } from 'react-native';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { useHeaderTitle } from './useHeaderTitle';

/** The plain ground of a screen, under a header with this title. */
export function Page({ title, children }: { title: string; children: ReactNode }) {
  useHeaderTitle(title);
  return <View style={styles.ground}>{children}</View>;
}

const styles = EStyleSheetWrapper.create({
  ground: { flex: 1, backgroundColor: '$backgroundPrimary' },
});
