import chromium from '@sparticuz/chromium';
import { type Browser, chromium as driver } from 'playwright-core';

interface Raster {
  /** Pixels of the result; the drawing is sampled more finely and scaled down. */
  width: number;
  height: number;
  /** 'rgba' gives the bare pixels, four bytes each. */
  type: 'image/webp' | 'image/png' | 'rgba';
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
    const context = target.getContext('2d', { willReadFrequently: true });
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
  const bytes =
    type === 'rgba' && context
      ? context.getImageData(0, 0, width, height).data
      : new Uint8Array(await (await small.convertToBlob({ type, quality })).arrayBuffer());
  let text = '';
  for (let i = 0; i < bytes.length; i += 8192) {
    text += String.fromCharCode(...bytes.subarray(i, i + 8192));
  }
  return btoa(text);
}

/** The browser adds a colour profile to each WebP; without one the same colours are meant. */
function withoutProfile(webp: Buffer): Buffer {
  const parts: Buffer[] = [];
  for (let at = 12; at < webp.length; ) {
    const size = 8 + webp.readUInt32LE(at + 4);
    const chunk = webp.subarray(at, at + size + (size % 2));
    const name = chunk.toString('latin1', 0, 4);
    if (name === 'VP8X') chunk[8] = (chunk[8] ?? 0) & ~0x20;
    if (name !== 'ICCP') parts.push(chunk);
    at += chunk.length;
  }
  const header = Buffer.from(webp.subarray(0, 12));
  header.writeUInt32LE(4 + parts.reduce((sum, part) => sum + part.length, 0), 4);
  return Buffer.concat([header, ...parts]);
}

export interface Rasteriser {
  (svg: string, raster: Raster): Promise<Buffer>;
  close(): Promise<void>;
}

/**
 * Always the browser inside the package, so that every machine makes the same files, but without
 * its settings for small servers, which paint slowly.
 */
export const openBrowser = async (): Promise<Browser> =>
  driver.launch({
    executablePath: await chromium.executablePath(),
    args: ['--no-sandbox', '--disable-gpu'],
  });

export async function openRasteriser(): Promise<Rasteriser> {
  const browser = await openBrowser();
  const rasterise = async (svg: string, raster: Raster) => {
    const page = await browser.newPage();
    const job: [string, Raster, number] = [svg, raster, SAMPLES];
    try {
      const file = Buffer.from(await page.evaluate(encode, job), 'base64');
      return raster.type === 'image/webp' ? withoutProfile(file) : file;
    } finally {
      await page.close();
    }
  };
  return Object.assign(rasterise, { close: () => browser.close() });
}
