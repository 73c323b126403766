import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScrollTestEndpoint } from './ScrollTestEndpoint';
import { testId } from './testId';

/** Scrolls what fills the rest of a screen, with room at its end for the phone's own bar. */
export function ScrollPage({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      nestedScrollEnabled
      style={styles.page}
      contentContainerStyle={{ paddingBottom: bottom }}
      // Otherwise the first tap on a row only closes the keyboard of a search field above.
      keyboardShouldPersistTaps="handled"
      testID={testId.scrollView}
    >
      {children}
      <ScrollTestEndpoint />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
