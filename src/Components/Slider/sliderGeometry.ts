import type { ViewStyle } from 'react-native';

interface Bar {
  vertical: boolean;
  fillFromCenter: boolean;
  /** As asked for, and as laid out. */
  length: number;
  barLength: number;
  weight: number;
  /** Of the thumb, from the left end or the bottom. */
  position: number;
}

/** Where track, fill and centre dot lie. */
export function barGeometry(bar: Bar): Record<'track' | 'fill' | 'centre', ViewStyle> {
  const { vertical, length, barLength, weight } = bar;
  const radius = weight / 2;
  const along = (start: number, size: number): ViewStyle =>
    vertical
      ? { top: start, height: size, width: weight, borderRadius: radius }
      : { left: start, width: size, height: weight, borderRadius: radius };
  const middle = barLength / 2;
  return {
    track: along(0, length),
    fill: bar.fillFromCenter ? fillFromMiddle(bar, along) : fillFromStart(bar, along),
    centre: along(middle - weight / 2, weight),
  };
}

type Along = (start: number, size: number) => ViewStyle;

const fillFromStart = ({ vertical, length, position }: Bar, along: Along) =>
  along(vertical ? length - position : 0, position);

/** The end at the middle is square, so that it meets the centre dot. */
function fillFromMiddle({ vertical, barLength, position }: Bar, along: Along): ViewStyle {
  const middle = barLength / 2;
  const size = Math.abs(middle - position);
  const isBelow = position < middle;
  if (vertical) {
    return isBelow
      ? { ...along(middle, size), borderTopLeftRadius: 0, borderTopRightRadius: 0 }
      : { ...along(middle - size, size), borderBottomLeftRadius: 0, borderBottomRightRadius: 0 };
  }
  return isBelow
    ? { ...along(middle - size, size), borderTopRightRadius: 0, borderBottomRightRadius: 0 }
    : { ...along(middle, size), borderTopLeftRadius: 0, borderBottomLeftRadius: 0 };
}
