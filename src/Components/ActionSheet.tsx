import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { messages } from '../Localization/messages';
import { alert_01 } from '../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../Logics/Theme/EStyleSheetWrapper';
import { useAppTheme } from '../Logics/Theme/Theme';
import { phone } from '../Native/phone';
import { forceDisableBackButton } from '../Navigation/backLock';
import { sleep_promise } from '../Utils/BackgroundTimer';
import { logDebugError } from '../Utils/log';
import { WIDEST_APP } from '../Utils/Platform';
import { Layer } from './Layers';
import { onNativeDriver } from './nativeDriver';
import { Pressable } from './pressables';
import { Text } from './Text';
import { useReaderInside } from './useReaderInside';

const ENTRY_HEIGHT = 48;
const SLIDE_MS = 250;
const CHOSEN_MS = 100;

export interface ActionSheetItem {
  id: number;
  text: string;
  bottomLine: boolean;
  /** Runs once the sheet has slid away. */
  onPress: () => unknown;
  destructive?: boolean;
  testId?: string;
}

interface Props {
  /** The caller clears it, in `onTouchOverlayLayer` and in the entries' actions. */
  visible: boolean;
  content: readonly ActionSheetItem[];
  /** Left without a choice. */
  onTouchOverlayLayer?: () => unknown;
}

/** A short list of actions that slides up over the dimmed screen. */
export const ActionSheet = ({ visible, ...props }: Props) =>
  visible ? <OpenSheet {...props} /> : null;

function OpenSheet({ content, onTouchOverlayLayer }: Omit<Props, 'visible'>) {
  useAppTheme('ActionSheet');
  const { bottom } = useSafeAreaInsets();
  const [sheet] = useState(slidingSheet);
  const readerStart = useReaderInside(true);
  const dismiss = useRef(() => {});
  dismiss.current = () => sheet.slide(0, SLIDE_MS, onTouchOverlayLayer);

  // The screens come into reach with the drawing in which it goes: the reader returns there next.
  useLayoutEffect(() => {
    forceDisableBackButton(true, sheet);
    return () => forceDisableBackButton(false, sheet);
  }, [sheet]);

  useEffect(() => {
    sheet.slide(1, SLIDE_MS);
    const backKey = phone().backKey.addHandler(() => {
      dismiss.current();
      return true;
    });
    return () => backKey.remove();
  }, [sheet]);

  const height = content.length * ENTRY_HEIGHT + bottom;
  const translateY = sheet.shown.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  return (
    <Layer>
      <View style={[StyleSheet.absoluteFill, styles.layer]} accessibilityViewIsModal>
        <Pressable
          role="button"
          aria-label={messages.BU_23}
          style={StyleSheet.absoluteFill}
          onPress={() => dismiss.current()}
        />
        <Animated.View
          style={[styles.sheet, { paddingBottom: bottom, transform: [{ translateY }] }]}
        >
          {content.map(({ id, text, bottomLine, onPress, destructive, testId }, place) => (
            <Pressable
              {...(place === 0 && readerStart)}
              key={id}
              role="button"
              testID={testId}
              onPress={() => sheet.slide(0, CHOSEN_MS, onPress)}
              style={({ pressed }) => [
                styles.entry,
                bottomLine && styles.line,
                pressed && styles.pressed,
              ]}
            >
              <Text style={[styles.label, destructive && styles.destructive]}>{text}</Text>
            </Pressable>
          ))}
        </Animated.View>
      </View>
    </Layer>
  );
}

/** Takes no request while it moves or its action runs. */
function slidingSheet() {
  const shown = new Animated.Value(0);
  let isAnimating = false;
  function slide(toValue: number, duration: number, action?: () => unknown): void {
    if (isAnimating) return;
    isAnimating = true;
    const easing = Easing.inOut(Easing.ease);
    Animated.timing(shown, { toValue, duration, easing, ...onNativeDriver }).start();
    sleep_promise(duration)
      .then(() => action?.())
      .catch(logDebugError)
      .finally(() => {
        isAnimating = false;
      });
  }
  return { shown, slide };
}

const styles = EStyleSheetWrapper.create({
  layer: { justifyContent: 'flex-end', overflow: 'hidden', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  sheet: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: WIDEST_APP,
    borderTopLeftRadius: 4,
    borderTopRightRadius: 4,
    backgroundColor: '$surfacePrimary',
  },
  entry: {
    minHeight: ENTRY_HEIGHT,
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  line: { borderBottomWidth: 1, borderBottomColor: '$surfaceSecondary' },
  pressed: { opacity: 0.5 },
  label: { fontSize: 15, color: '$textPrimary' },
  destructive: { color: alert_01 },
});
