import { memo, type Ref, useImperativeHandle, useState } from 'react';
import { Animated, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EStyleSheetWrapper } from '../Logics/Theme/EStyleSheetWrapper';
import { Layer } from './Layers';
import { useAnnouncement } from './LiveText';
import { onNativeDriver } from './nativeDriver';
import { lowShadow } from './shadows';
import { Text } from './Text';

const DURATION_MS = 2100;
const stages = [0, 100, DURATION_MS - 200, DURATION_MS];

export interface ToastHandle {
  show(): void;
}

interface Props {
  text: string;
  ref?: Ref<ToastHandle>;
}

/** A short notice at the top of the screen that comes and goes by itself. */
export const ToastObject = memo(function ToastObject({ text, ref }: Props) {
  const [progress] = useState(() => new Animated.Value(0));
  const [isVisible, setVisible] = useState(false);
  const { top } = useSafeAreaInsets();
  useAnnouncement(isVisible && text);

  useImperativeHandle(
    ref,
    () => ({
      show() {
        progress.setValue(0);
        setVisible(true);
        Animated.timing(progress, {
          toValue: DURATION_MS,
          duration: DURATION_MS,
          ...onNativeDriver,
        }).start(({ finished }) => {
          // Not finished: shown again meanwhile.
          if (!finished) return;
          progress.setValue(0);
          setVisible(false);
        });
      },
    }),
    [progress],
  );

  if (!isVisible) return null;
  const through = (outputRange: number[]) =>
    progress.interpolate({ inputRange: stages, outputRange });
  return (
    <Layer>
      <View style={styles.layer} pointerEvents="none">
        <Animated.View
          role="alert"
          accessibilityLiveRegion="polite"
          style={[
            styles.pill,
            {
              marginTop: 36 + top,
              opacity: through([0, 1, 1, 0]),
              transform: [
                { translateY: through([16, 0, 0, 0]) },
                { scale: through([0.96, 1, 1, 1]) },
              ],
            },
          ]}
        >
          <Text style={styles.text}>{text}</Text>
        </Animated.View>
      </View>
    </Layer>
  );
});

const styles = EStyleSheetWrapper.create({
  layer: { position: 'absolute', top: 0, bottom: 0, left: 0, right: 0, alignItems: 'center' },
  pill: {
    width: 300,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: '$surfacePrimary',
    ...lowShadow,
  },
  text: { marginHorizontal: 20, fontSize: 15, textAlign: 'center', color: '$textPrimary' },
});
