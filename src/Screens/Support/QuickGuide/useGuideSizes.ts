import { useAppSize } from '../../../Components/useAppSize';
import {
  NavigationTitleFontSize,
  QuickGuideTitleFontSize,
  SmallDiaplayTH,
} from '../../../Utils/Constants';
import { isIOS } from '../../../Utils/Platform';

const normal = {
  header: { fontSize: QuickGuideTitleFontSize, lineHeight: 24 },
  body: { fontSize: NavigationTitleFontSize, lineHeight: 23 },
  illustration: { flex: 1, marginBottom: 100 },
  labelScale: 1,
};

const small = {
  header: { fontSize: 16, lineHeight: 21 },
  body: { fontSize: 14, lineHeight: 19 },
  // Its lower edge would touch the button.
  illustration: { flex: 0.8, paddingBottom: 24 },
  labelScale: 0.8,
};

/** What text and picture need above each other; half of a split screen has less, and scrolls. */
export const LOWEST_PAGE = 470;

/** What a page takes from the size of the window. */
export function useGuideSizes() {
  const { width, height, height_body } = useAppSize();
  const page = Math.max(height_body, LOWEST_PAGE);
  const { labelScale, ...styles } = height < SmallDiaplayTH ? small : normal;
  return {
    ...styles,
    headerTop: page * 0.05 + (isIOS() ? 20 : 0),
    labels: { left: (width / 2) * labelScale + 50, bottom: page / 5 },
    presetsHeight: Math.max(height, LOWEST_PAGE) * 0.3,
  };
}
