/** In a browser, photos have real pixels. */
import type { Size } from '../../src/Native/facilities/Pictures';
import type { Darkroom } from '../camera/darkroom';
import { fromBase64 } from '../phone/fileSystem';

/**
 * The canvas is read as soon as draw returns, so draw must do all its work synchronously. Of the
 * data URL only the base64 text after the comma is decoded.
 */
function png({ width, height }: Size, draw: (context: CanvasRenderingContext2D) => void) {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const context = canvas.getContext('2d');
  if (!context) throw new Error('This browser cannot draw the picture');
  draw(context);
  return fromBase64(canvas.toDataURL('image/png').replace(/^.*,/, ''));
}

export const canvasDarkroom: Darkroom = {
  paint: async (shapes, size) =>
    png(size, (context) => {
      // Mirrors left and right, as x becomes width minus x: in a picture 300 wide, a point at 40
      // lands at 260.
      context.setTransform(-1, 0, 0, 1, size.width, 0);
      context.lineCap = 'round';
      context.lineJoin = 'round';
      for (const { d, color, line } of shapes) {
        Object.assign(context, { fillStyle: color, strokeStyle: color, lineWidth: line });
        if (line) context.stroke(new Path2D(d));
        else context.fill(new Path2D(d));
      }
    }),

  // The rectangle is cut from the source in its own pixels, then stretched to fill the given size.
  async copy(picture, { x, y, width, height }, size) {
    const image = await createImageBitmap(new Blob([picture.slice()]));
    return png(size, (context) =>
      context.drawImage(image, x, y, width, height, 0, 0, size.width, size.height),
    );
  },
};
