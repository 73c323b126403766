/** In a browser, pictures have real pixels. */
import html2canvas from 'html2canvas-pro';
import jsQR from 'jsqr';
import { fromBase64 } from '../phone/fileSystem';
import type { Optics } from '../phone/pictures';

/** Larger photos are scaled down, since the reader looks at every pixel. */
const LONGEST_SIDE = 1600;

export const optics: Optics = {
  async capture(view) {
    // The parameter's type does not promise a DOM element, which html2canvas needs. The scale of 3
    // gives three pixels for each CSS pixel along both sides.
    if (!(view instanceof HTMLElement)) throw new Error('The view is not on the page');
    const canvas = await html2canvas(view, { scale: 3, logging: false });
    return fromBase64(canvas.toDataURL('image/jpeg', 0.95).replace(/^.*,/, ''));
  },

  async readCodes(picture) {
    const image = await createImageBitmap(new Blob([picture.slice()]));
    // Capped at 1, so small photos are not enlarged. A photo of 4000 by 3000 gives 0.4 and is read
    // at 1600 by 1200.
    const scale = Math.min(1, LONGEST_SIDE / Math.max(image.width, image.height));
    const [width, height] = [Math.ceil(image.width * scale), Math.ceil(image.height * scale)];
    const context = new OffscreenCanvas(width, height).getContext('2d');
    if (!context) throw new Error('This browser cannot draw the picture');
    context.drawImage(image, 0, 0, width, height);
    // jsQR reports one code or null, so the list has at most one entry.
    const code = jsQR(context.getImageData(0, 0, width, height).data, width, height);
    return code ? [code.data] : [];
  },
};
