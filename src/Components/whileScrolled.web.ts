/** A browser tells of no drag: there it lasts from a scroll until the pointer lets go or leaves. */
export const whileScrolled = (setScrolled: (isScrolled: boolean) => void) => ({
  onWheel: () => setScrolled(true),
  onTouchMove: () => setScrolled(true),
  onTouchEnd: () => setScrolled(false),
  onPointerLeave: () => setScrolled(false),
});
