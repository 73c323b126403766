/** Where the rings behind the volume fader lie, in the units of their drawing. */
import type { ViewStyle } from 'react-native';

export const WIDTH = 720;
export const HEIGHT = 320;
export const VIEW_BOX = `0 0 ${WIDTH} ${HEIGHT}`;

const INNERMOST = 80;
const OUTERMOST = 360;
/** The length of the fader that goes with a drawing of this size. */
const SLIDER_LENGTH = 230;

export const LAST_ARC = 64;

/** `place` runs from 0, the innermost ring, to 1. Each centre lies below the drawing's lower edge. */
export function ringAt(place: number) {
  const r = INNERMOST + (OUTERMOST - INNERMOST) * place;
  return { cx: WIDTH / 2, cy: 352 + (r - INNERMOST) / 5, r };
}

/** The height at which a ring would have shrunk to a point. */
export const APEX = ringAt(-INNERMOST / (OUTERMOST - INNERMOST)).cy;

/** Points for each unit of the drawing. */
export const rateOf = (sliderLength: number) => sliderLength / SLIDER_LENGTH;

export function drawingSize(sliderLength: number) {
  const rate = rateOf(sliderLength);
  return { width: WIDTH * rate, height: HEIGHT * rate };
}

/** For a view round a drawing, which is wider than the screen and loses its sides. */
export const atBottom: ViewStyle = {
  position: 'absolute',
  left: 0,
  right: 0,
  bottom: 0,
  alignItems: 'center',
  overflow: 'hidden',
  pointerEvents: 'none',
};
