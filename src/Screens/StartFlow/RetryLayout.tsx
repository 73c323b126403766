import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { messages } from '../../Localization/messages';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { PageButton } from './PageButton';

interface Props {
  testId?: string;
  onPressRetry: () => void;
  children: ReactNode;
}

/** What went wrong, and below it, always at the same place, the way to try again. */
export const RetryLayout = ({ testId, onPressRetry, children }: Props) => (
  <View style={styles.whole} testID={testId}>
    <ScrollView style={styles.upper} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
    <View style={styles.lower}>
      <PageButton type="negative" title={messages.BU_57} onPress={onPressRetry} />
    </View>
  </View>
);

const styles = EStyleSheetWrapper.create({
  whole: { flex: 1 },
  upper: { flex: 3 },
  content: { alignItems: 'center' },
  lower: { flex: 1.5, justifyContent: 'center' },
});
