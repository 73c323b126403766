import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Image, PanResponder, type PanResponderGestureState, View } from 'react-native';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { LocalImages } from '../../Utils/LocalImages';
import { appSize, isIOS } from '../../Utils/Platform';
import { spring, useMoving } from '../layoutMotion';
import { Pressable } from '../pressables';
import { highShadow } from '../shadows';
import { swallowClick } from '../swallowClick';
import { TouchArea } from '../TouchArea';
import { testId } from '../testId';
import { Knob, type KnobType } from './Knob';

/** A touch that moved less is a tap on the content: the system's own scrolling lets a finger tremble as far. */
const SLACK = 8;

interface Props {
  /** Where the sheet rests while shown. After a drag the caller decides it anew. */
  height: number;
  isShow: boolean;
  onStartMove?: () => void;
  /** Upward distance from the start of the drag. */
  onMove?: (delta: number) => void;
  /** The velocity in points per millisecond, positive downwards. */
  onEndMove?: (delta: number, velocity: number) => void;
  /** The highest that a drag may reach. */
  upperLimit?: number;
  /** Leaves every gesture to the content. */
  lockPanResponder?: boolean;
  backgroundImage?: string;
  backgroundImageOpacity?: number;
  handleKnobType?: KnobType;
  onPressHandle?: () => void;
  /** What a screen reader calls the handle. */
  'aria-label'?: string;
  children?: ReactNode;
}

const settling = isIOS() ? spring(300, 0.8) : spring(500, 1);

/** A sheet at the bottom of the screen that follows the finger. */
export function HalfModal(props: Props) {
  const { height, isShow, backgroundImage, backgroundImageOpacity, handleKnobType, children } =
    props;
  const [shownHeight, setShownHeight] = useState(isShow ? height : 1);
  const [isMoving, setMoving] = useState(false);
  const baseHeight = useRef(isShow ? height : 0);
  const latest = useRef(props);
  latest.current = props;

  const [drag] = useState(() => {
    const follow = ({ dy }: PanResponderGestureState) => {
      const { upperLimit = appSize().height_body + 100, onMove } = latest.current;
      const next = baseHeight.current - dy;
      if (next <= 0 || next > upperLimit) return;
      onMove?.(-dy);
      setShownHeight(next);
    };
    const end = ({ dy, vy }: PanResponderGestureState) => {
      swallowClick();
      setMoving(false);
      latest.current.onEndMove?.(-dy, vy);
    };
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy, numberActiveTouches }) =>
        // Put away, it still has an edge at the bottom of the screen.
        latest.current.isShow &&
        !latest.current.lockPanResponder &&
        numberActiveTouches === 1 &&
        Math.max(Math.abs(dx), Math.abs(dy)) >= SLACK,
      onPanResponderGrant: () => {
        setMoving(true);
        latest.current.onStartMove?.();
      },
      onPanResponderMove: (_, gesture) => follow(gesture),
      onPanResponderRelease: (_, gesture) => end(gesture),
      // Taken away by the system, the drag would never end.
      onPanResponderTerminate: (_, gesture) => end(gesture),
    });
  });

  const isFirst = useRef(true);
  const current = useRef(shownHeight);
  current.current = shownHeight;
  useEffect(() => {
    if (isFirst.current) {
      isFirst.current = false;
      return;
    }
    const isCollapsed = current.current < 1 && height > 1;
    if (isShow && isMoving && !isCollapsed) return;
    if (isShow) baseHeight.current = height;
    setShownHeight(isShow ? height : 0);
  }, [isMoving, height, isShow]);

  const movingHeight = useMoving(shownHeight, isMoving ? undefined : settling);
  const { onPressHandle } = props;
  return (
    <Animated.View
      {...drag.panHandlers}
      style={[styles.sheet, isMoving && styles.dragged, { height: movingHeight }]}
    >
      {backgroundImage !== undefined && (
        <Image
          source={LocalImages[backgroundImage]}
          style={[styles.picture, { opacity: backgroundImageOpacity }]}
        />
      )}
      {isShow && (
        <>
          <Pressable
            // Readers would stop at a handle that does nothing.
            {...(!onPressHandle && { accessible: false, tabIndex: -1 })}
            role={onPressHandle && 'button'}
            aria-label={props['aria-label']}
            disabled={!onPressHandle}
            onPress={onPressHandle}
            style={styles.handle}
            testID={testId.knobButton}
          >
            {/* All inside the sheet: above it lie the rows of the screen. */}
            {onPressHandle && <TouchArea height={HANDLE_HEIGHT} shift={9} />}
            <Knob type={handleKnobType} />
          </Pressable>
          <View style={styles.content}>{children}</View>
        </>
      )}
    </Animated.View>
  );
}

export const HANDLE_HEIGHT = 30;

const styles = EStyleSheetWrapper.create({
  sheet: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    alignItems: 'center',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: '$surfacePrimary',
    ...highShadow,
  },
  // A mouse that is let go over the button on which its drag began would press that button too.
  dragged: { pointerEvents: 'box-only' },
  picture: { position: 'absolute', width: '100%', height: '100%', borderRadius: 20 },
  handle: {
    zIndex: 1,
    width: 120,
    height: HANDLE_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  content: { flex: 1, width: '100%', alignItems: 'center', overflow: 'hidden' },
});
