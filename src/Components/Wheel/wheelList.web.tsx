/** A browser's scrolling neither follows a mouse nor comes to rest on an item: this list does both. */
import type { RenderListProps } from '@quidone/react-native-wheel-picker';
import { type PointerEvent, useImperativeHandle, useRef, type WheelEvent } from 'react';
import { Animated, Easing } from 'react-native';

/** A pointer that moved less has tapped an item. */
const SLACK = 4;
/** A wheel that is let go runs on as far as it would in this time. */
const COAST_MS = 120;
const SETTLE_MS = 180;

type Props = RenderListProps<{ value: number }>;

function WheelList(props: Props) {
  const { data, itemHeight, pickerHeight, scrollOffset } = props;
  /** Where it rests, or is on its way to. */
  const offset = useRef(props.initialIndex * itemHeight);
  const drag = useRef<{ startY: number; y: number; time: number; speed: number }>(undefined);
  const within = (to: number) => Math.max(0, Math.min((data.length - 1) * itemHeight, to));

  function settle(to: number, onRest?: () => void): void {
    offset.current = within(to);
    Animated.timing(scrollOffset, {
      toValue: Math.round(offset.current / itemHeight) * itemHeight,
      duration: SETTLE_MS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    }).start(({ finished }) => finished && onRest?.());
  }
  useImperativeHandle(props.ref, () => ({
    scrollToIndex: ({ index }) => settle(index * itemHeight),
  }));

  function onPointerDown({ currentTarget, pointerId, clientY, timeStamp }: PointerEvent): void {
    currentTarget.setPointerCapture(pointerId);
    drag.current = { startY: clientY, y: clientY, time: timeStamp, speed: 0 };
    offset.current = Math.round(offset.current / itemHeight) * itemHeight;
    props.onTouchStart();
    props.onScrollStart?.();
  }

  function onPointerMove({ clientY, timeStamp }: PointerEvent): void {
    if (!drag.current) return;
    const { startY, y, time } = drag.current;
    const speed = (y - clientY) / Math.max(8, timeStamp - time);
    drag.current = { startY, y: clientY, time: timeStamp, speed };
    offset.current = within(offset.current + y - clientY);
    scrollOffset.setValue(offset.current);
  }

  function onPointerUp({ currentTarget, timeStamp }: PointerEvent): void {
    if (!drag.current) return;
    const { startY, y, time, speed } = drag.current;
    drag.current = undefined;
    const { top, height } = currentTarget.getBoundingClientRect();
    const coast = timeStamp - time < COAST_MS ? speed * COAST_MS : 0;
    const further = Math.abs(y - startY) < SLACK ? y - top - height / 2 : coast;
    props.onTouchEnd();
    settle(offset.current + further, props.onScrollEnd);
  }

  function onWheel({ deltaY }: WheelEvent): void {
    props.onScrollStart?.();
    // One notch of a mouse is one item.
    const further = Math.max(-itemHeight, Math.min(itemHeight, deltaY));
    settle(offset.current + further, props.onScrollEnd);
  }

  return (
    <div
      aria-hidden
      {...{ onPointerDown, onPointerMove, onPointerUp, onWheel }}
      onPointerCancel={onPointerUp}
      style={{ ...FRAME, height: pickerHeight }}
    >
      <Animated.View
        style={{
          top: (pickerHeight - itemHeight) / 2,
          transform: [{ translateY: Animated.multiply(scrollOffset, -1) }],
        }}
      >
        {data.map((item, index) => props.renderItem({ key: String(item.value), item, index }))}
      </Animated.View>
    </div>
  );
}

const FRAME = { width: '100%', overflow: 'clip', touchAction: 'none', cursor: 'grab' };

export const renderWheelList = (props: Props) => <WheelList {...props} />;
