import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { Folding } from '../../../Components/Folding';
import { Text } from '../../../Components/Text';
import { TouchArea } from '../../../Components/TouchArea';
import { testId } from '../../../Components/testId';
import { VArrowSvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { OPTION_HEIGHT } from './KeyAssignOptionCell';

const PULLED_DOWN = -50;

type Display = 'settings' | 'scrolled past' | 'preview only';

interface Props {
  /** The settings rows. */
  children: ReactNode;
  childrenItemsCount: number;
  previewContent: ReactNode;
}

/** Settings above a preview, and between them a button that stays in sight and leads to the other. */
export function PatternPreviewScrollContainer({
  children,
  childrenItemsCount,
  previewContent,
}: Props) {
  const { bottom } = useSafeAreaInsets();
  const area = useRef<ComponentRef<typeof ScrollView>>(null);
  const [display, setDisplay] = useState<Display>('settings');
  const showsSettings = display === 'settings';

  function press(): void {
    if (display === 'scrolled past') {
      area.current?.scrollTo({ y: 0, animated: true });
      return;
    }
    // They unfold at the top, where the end of a long preview would leave them out of sight.
    if (!showsSettings) area.current?.scrollTo({ y: 0, animated: false });
    setDisplay(showsSettings ? 'preview only' : 'settings');
  }

  // From the latest state: the last move of a list may be told only after a tap.
  const follow = (offset: number): void =>
    setDisplay((latest) => {
      if (latest === 'preview only') return offset < PULLED_DOWN ? 'settings' : latest;
      return offset > OPTION_HEIGHT * childrenItemsCount ? 'scrolled past' : 'settings';
    });

  return (
    <ScrollView
      ref={area}
      testID={testId.scrollView}
      stickyHeaderIndices={[1]}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
      contentContainerStyle={{ paddingBottom: bottom + 20 }}
    >
      <View>
        <Folding>{display !== 'preview only' && children}</Folding>
      </View>
      <View style={styles.band}>
        <PressableOpacity onPress={press} style={styles.button}>
          <TouchArea height={34} />
          <VArrowSvg rotate={showsSettings ? 180 : 0} />
          <Text style={styles.label}>{showsSettings ? messages.OP_40_01 : messages.OP_40_02}</Text>
        </PressableOpacity>
      </View>
      <View>{previewContent}</View>
    </ScrollView>
  );
}

const styles = EStyleSheetWrapper.create({
  band: { alignItems: 'center', paddingVertical: 30, backgroundColor: '$backgroundPrimary' },
  button: {
    minWidth: 260,
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingLeft: 12,
    paddingRight: 24,
    borderWidth: 1,
    borderRadius: 18,
    borderColor: '$componentPrimary',
  },
  label: { fontSize: 14, color: '$textPrimary' },
});
