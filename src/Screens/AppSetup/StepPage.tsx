import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLanguage } from '../../Localization/messages';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { useAppTheme } from '../../Logics/Theme/Theme';

interface Props {
  testId: string;
  /** A bar at the top, which colours the phone's status bar too. */
  header?: ReactNode;
  children: ReactNode;
}

/** One page of a wizard. The wizard around it answers the back key and keeps clear of the foot. */
export function StepPage({ testId, header, children }: Props) {
  useAppTheme('StepPage');
  useLanguage();
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.page} testID={testId}>
      {header ?? <View style={{ height: top }} />}
      {children}
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  page: { flex: 1, backgroundColor: '$backgroundPrimary' },
});
