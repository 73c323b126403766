import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSize } from '../../../Components/useAppSize';
import { phone } from '../../../Native/phone';
import { getNavigationDefaultHeaderHeight } from '../../../Utils/Platform';

export enum HalfModalLayout {
  minimum = 0,
  half = 1,
  maximum = 2,
}

const { minimum, half, maximum } = HalfModalLayout;

export function useSheetHeights(): Record<HalfModalLayout, number> {
  const { width, height_body } = useAppSize();
  const { top, bottom } = useSafeAreaInsets();
  // `height_body` does not know the tall status bars of newer iPhones: the handle would slip under the header.
  const underHeader = phone().window.size().height - top - getNavigationDefaultHeaderHeight();
  const highest = Math.min(height_body, underHeader) - 25;
  return {
    [minimum]: 100 + bottom,
    [half]: Math.min(width / 2 + 140 + bottom, highest),
    [maximum]: highest,
  };
}

/** Points per millisecond from which a release is a fling. */
const FLING = 1;

/** A fling goes one position on; a slow release stays near where it was. `share`: of the screen's body. */
export function layoutAfterDrag(from: HalfModalLayout, share: number, downwards: number) {
  if (downwards > FLING) return from === maximum ? half : minimum;
  if (downwards < -FLING) return from === minimum ? half : maximum;
  if (share <= 1 / 4) return minimum;
  return share <= 3 / 4 ? half : maximum;
}
