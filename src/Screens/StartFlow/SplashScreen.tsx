import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { onNativeDriver } from '../../Components/nativeDriver';
import { AppManagerFunc } from '../../Logics/AppManager/AppManagerFunc';
import { AppStatus, AppStatusState } from '../../Logics/AppManager/AppStatusState';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { darkTheme, lightTheme } from '../../Logics/Theme/themes';
import { phone } from '../../Native/phone';
import { logDebugError } from '../../Utils/log';
import { useScreenBase } from '../Base/useScreenBase';

// By themselves: the table of all pictures is long, and the launch should not wait for it.
const logos = {
  light: require('../../../assets/pictures/home_icon.webp'),
  dark: require('../../../assets/pictures/home_icon_dark.webp'),
};

const HOLD_MS = 800;
const FADE_MS = 300;
const SINK_MS = 500;
const SINK_POINTS = 50;

const timing = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, ...onNativeDriver });

/**
 * Holds the launch picture, lets the logo fade and sink, and reports that the launch is complete. The system's
 * own picture stays until the logo is drawn in its place, since it would blink otherwise, but no longer than
 * the hold.
 */
function useHideAnimation(isDrawn: boolean) {
  const [opacity] = useState(() => new Animated.Value(1));
  const [offset] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const animation = Animated.parallel([
      timing(opacity, 0, FADE_MS),
      timing(offset, SINK_POINTS, SINK_MS),
    ]);
    const { timers, bootSplash } = phone();
    const handOver = () => bootSplash.hide(false).catch(logDebugError);
    if (isDrawn) void handOver();
    const hold = timers.setTimeout(() => {
      if (!isDrawn) void handOver();
      animation.start(({ finished }) => {
        if (finished) AppManagerFunc.notifyLaunchComplete().catch(logDebugError);
      });
    }, HOLD_MS);
    return () => {
      timers.clearTimeout(hold);
      animation.stop();
    };
  }, [isDrawn, opacity, offset]);

  return { opacity, transform: [{ translateY: offset }] };
}

/** Looks exactly like the system's launch picture, whose place it takes. */
function SplashScreenWithHideAnimation() {
  const [isDrawn, setDrawn] = useState(false);
  const animated = useHideAnimation(isDrawn);
  const isDark = phone().appearance.colorScheme === 'dark';
  const { $backgroundPrimary: backgroundColor } = isDark ? darkTheme : lightTheme;
  return (
    <View style={[styles.launch, { backgroundColor }]}>
      <Animated.Image
        accessibilityIgnoresInvertColors
        fadeDuration={0}
        onLoadEnd={() => setDrawn(true)}
        source={isDark ? logos.dark : logos.light}
        style={[styles.logo, animated]}
      />
    </View>
  );
}

const SplashScreenWithNoAnimation = () => <View style={styles.ground} />;

/**
 * The first screen of the stack, and an empty ground later on. It follows the app status: on Android the
 * screens can come back to a running app, and the launch begins only after this screen was drawn.
 */
export function SplashScreen() {
  useScreenBase({ backButtonOption: { action: 'NONE' } });
  const status = useAtomValue(AppStatusState);
  return status === AppStatus.LAUNCHING ? (
    <SplashScreenWithHideAnimation />
  ) : (
    <SplashScreenWithNoAnimation />
  );
}

const styles = EStyleSheetWrapper.create({
  launch: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 100, height: 100 },
  ground: { flex: 1, backgroundColor: '$backgroundPrimary' },
});
