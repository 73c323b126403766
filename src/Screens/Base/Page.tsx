import type { ReactNode } from 'react';
import { View } from 'react-native';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { useHeaderTitle } from './useHeaderTitle';

interface Props {
  title: string;
  /** The header has a `HeaderTextButton`. */
  hasHeaderText?: boolean;
  children: ReactNode;
}

/** The plain ground of a screen, under a header with this title. */
export function Page({ title, hasHeaderText, children }: Props) {
  useHeaderTitle(title, hasHeaderText);
  return <View style={styles.ground}>{children}</View>;
}

const styles = EStyleSheetWrapper.create({
  ground: { flex: 1, backgroundColor: '$backgroundPrimary' },
});
