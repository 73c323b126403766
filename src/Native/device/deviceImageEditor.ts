import { ImageManipulator, type ImageManipulatorContext, SaveFormat } from 'expo-image-manipulator';
import type { ImageSource, Region, Size } from '../facilities/Pictures';
import { fitInto, wholePixels } from '../pictureGeometry';

/** The library turns a photo upright as it loads it, so its size is only known from then on. */
async function edit(
  uri: string,
  change: (context: ImageManipulatorContext, size: Size) => void,
): Promise<ImageSource> {
  const context = ImageManipulator.manipulate(uri);
  // A photo's pixels take tens of megabytes, too much to leave to the collector.
  const held: Array<{ release(): void }> = [context];
  try {
    const original = await context.renderAsync();
    held.push(original);
    change(context, original);
    const result = await context.renderAsync();
    held.push(result);
    return await result.saveAsync({ format: SaveFormat.PNG, compress: 1 });
  } finally {
    for (const each of held) each.release();
  }
}

export const resize = (uri: string, box: Size) =>
  edit(uri, (context, size) => context.resize(fitInto(box, size)));

export const crop = (uri: string, region: Region) =>
  edit(uri, (context, size) => {
    const { x, y, width, height } = wholePixels(region, size);
    context.crop({ originX: x, originY: y, width, height });
  });
