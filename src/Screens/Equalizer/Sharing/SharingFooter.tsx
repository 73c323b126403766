import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';

/** The buttons at the bottom of the export and import screens. */
export function SharingFooter({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.footer, { paddingBottom: bottom || 20 }]}>{children}</View>;
}

const styles = EStyleSheetWrapper.create({
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    rowGap: 10,
    paddingTop: 20,
    backgroundColor: '$backgroundPrimary',
  },
});
