import chromium from '@sparticuz/chromium';
import { type Browser, chromium as driver } from 'playwright-core';

export interface Raster {
  /** Pixels of the result; the drawing is sampled more finely and scaled down. */
  width: number;
  height: number;
  type: 'image/webp' | 'image/png';
  quality?: number;
}

const SAMPLES = 3;

/** Runs in the browser: draws the SVG large, halves the edges away and encodes the result. */
async function encode([svg, { width, height, type, quality }, samples]: [string, Raster, number]) {
  const url = URL.createObjectURL(new Blob([svg], { type: 'image/svg+xml' }));
  const image = new Image(width * samples, height * samples);
  image.src = url;
  await image.decode();
  URL.revokeObjectURL(url);
  const canvas = (w: number, h: number, source: CanvasImageSource) => {
    const target = new OffscreenCanvas(w, h);
    const context = target.getContext('2d');
    if (!context) throw new Error('No canvas');
    context.imageSmoothingQuality = 'high';
    context.drawImage(source, 0, 0, w, h);
    return target;
  };
  const large = canvas(width * samples, height * samples, image);
  const small = canvas(width, height, large);
  // Fewer steps of transparency make the files a third smaller, and nobody sees them.
  const context = small.getContext('2d');
  if (type === 'image/webp' && context) {
    const pixels = context.getImageData(0, 0, width, height);
    for (let i = 3; i < pixels.data.length; i += 4) {
      const opacity = pixels.data[i] ?? 0;
      pixels.data[i] = opacity > 250 ? 255 : Math.round(opacity / 8) * 8;
    }
    context.putImageData(pixels, 0, 0);
  }
  const blob = await small.convertToBlob({ type, quality });
  const bytes = new Uint8Array(await blob.arrayBuffer());
  let text = '';
  for (let i = 0; i < bytes.length; i += 8192) {
    text += String.fromCharCode(...bytes.subarray(i, i + 8192));
  }
  return btoa(text);
}

export interface Rasteriser {
  (svg: string, raster: Raster): Promise<Buffer>;
  close(): Promise<void>;
}

export async function openRasteriser(): Promise<Rasteriser> {
  const browser: Browser = await driver.launch({
    executablePath: await chromium.executablePath(),
    args: chromium.args,
  });
  const rasterise = async (svg: string, raster: Raster) => {
    const page = await browser.newPage();
    const job: [string, Raster, number] = [svg, raster, SAMPLES];
    try {
      return Buffer.from(await page.evaluate(encode, job), 'base64');
    } finally {
      await page.close();
    }
  };
  return Object.assign(rasterise, { close: () => browser.close() });
}
