/** Image editors take whole pixels only. */
import type { Region, Size } from './facilities/Pictures';

const within = (value: number, min: number, max: number) =>
  Math.max(min, Math.min(Math.round(value), max));

export function fitInto(box: Size, { width, height }: Size): Size {
  const scale = Math.min(box.width / width, box.height / height);
  return {
    width: within(width * scale, 1, box.width),
    height: within(height * scale, 1, box.height),
  };
}

/** Rounding alone could push a region at the edge out of the picture. */
export function wholePixels(region: Region, picture: Size): Region {
  const width = within(region.width, 1, picture.width);
  const height = within(region.height, 1, picture.height);
  return {
    x: within(region.x, 0, picture.width - width),
    y: within(region.y, 0, picture.height - height),
    width,
    height,
  };
}
