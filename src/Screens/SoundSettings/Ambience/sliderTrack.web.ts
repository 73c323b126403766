import { transparent } from '../../../Logics/Theme/colors';

export const trackMargins = (): number => 20;

export const trackProps = {
  // Otherwise a green disc shows round the thumb's picture.
  thumbTintColor: transparent,
  // The slider notes its place once, while its screen still slides in. Only a resize makes it look again.
  onPointerDown: () => window.dispatchEvent(new Event('resize')),
};
