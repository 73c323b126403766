/** The square that the user lays over the ear, on a photo that is shown mirrored at the preview's height. */
import { useState } from 'react';
import { type GestureResponderEvent, PanResponder } from 'react-native';
import type { Region, Size } from '../../../Native/facilities/Pictures';

export const GUIDE_SIDE = 100;

/** From the middle of the photo, in units of the screen. */
export interface Guide {
  dx: number;
  dy: number;
  scale: number;
}

export function isInside({ dx, dy, scale }: Guide, photo: Size, previewHeight: number): boolean {
  const side = GUIDE_SIDE * scale;
  const shownWidth = (photo.width / photo.height) * previewHeight;
  return 2 * Math.abs(dy) + side < previewHeight && 2 * Math.abs(dx) + side < shownWidth;
}

/** In pixels of the file, where right on the screen is left. */
export function regionOf({ dx, dy, scale }: Guide, photo: Size, previewHeight: number): Region {
  const ratio = photo.height / previewHeight;
  const side = ratio * GUIDE_SIDE * scale;
  return {
    x: photo.width / 2 - ratio * dx - side / 2,
    y: photo.height / 2 + ratio * dy - side / 2,
    width: side,
    height: side,
  };
}

function pinchDistance({ nativeEvent: { touches } }: GestureResponderEvent): number {
  const [a, b, third] = touches;
  return a && b && !third ? Math.hypot(a.pageX - b.pageX, a.pageY - b.pageY) : 0;
}

const AT_START: Guide = { dx: 0, dy: 0, scale: 1 };

function guideGestures(show: (guide: Guide) => void, settle: (guide: Guide) => void) {
  let guide = AT_START;
  let base = guide;
  let pinchStart = 0;
  const end = () => settle(guide);
  const nudge = ({ dx = 0, dy = 0, scale = 1 }: Partial<Guide>) => {
    guide = { dx: guide.dx + dx, dy: guide.dy + dy, scale: guide.scale * scale };
    show(guide);
    end();
  };
  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponderCapture: () => true,
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant() {
      base = guide;
      pinchStart = 0;
    },
    onPanResponderMove(event, { dx, dy }) {
      const distance = pinchDistance(event);
      pinchStart = distance && (pinchStart || distance);
      const scale = distance ? distance / pinchStart : guide.scale;
      guide = { dx: base.dx + dx, dy: base.dy + dy, scale };
      show(guide);
    },
    onPanResponderRelease: end,
    onPanResponderTerminate: end,
  });
  return { handlers: panHandlers, nudge };
}

/** `shown` follows the fingers; `placed` moves when they let go. */
export function useCropGuide() {
  const [shown, setShown] = useState(AT_START);
  const [settled, setSettled] = useState(AT_START);
  const [gestures] = useState(() => guideGestures(setShown, setSettled));
  return {
    shown,
    placed: { ...settled, scale: shown.scale },
    isTouched: shown !== AT_START,
    ...gestures,
  };
}
