import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { PageButton } from '../../Components/Buttons/PageButton';
import { messages } from '../../Localization/messages';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';

interface Props {
  testId?: string;
  onPressRetry: () => void;
  children: ReactNode;
}

/**
 * What went wrong, and in the lower third the way to try again. On a small phone a long text takes what
 * it needs of that third before anything has to scroll.
 */
export function RetryLayout({ testId, onPressRetry, children }: Props) {
  const [height, setHeight] = useState(0);
  return (
    <ScrollView
      testID={testId}
      contentContainerStyle={styles.whole}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <View style={[styles.upper, { minHeight: (height * 2) / 3 }]}>{children}</View>
      <View style={styles.lower}>
        <PageButton type="negative" title={messages.BU_57} onPress={onPressRetry} />
      </View>
    </ScrollView>
  );
}

const styles = EStyleSheetWrapper.create({
  whole: { flexGrow: 1 },
  upper: { alignItems: 'center' },
  lower: { flexGrow: 1, justifyContent: 'center', paddingVertical: 16 },
});
