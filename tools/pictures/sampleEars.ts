/** The two drawn ears that developers send to the 360 Reality Audio service in place of photos. */
import { crc32, deflateSync } from 'node:zlib';
import { sample } from './families/scenes.ts';
import { openRasteriser } from './raster.ts';

const EARS = [
  { name: 'sampleLeftEarImage', width: 568, height: 564, isMirrored: false },
  { name: 'sampleRightEarImage', width: 556, height: 556, isMirrored: true },
];

const SIGNATURE = Buffer.from('89504e470d0a1a0a', 'hex');
/**
 * The end of a PNG header: eight bits a channel, colour type 2 (RGB without alpha), then the
 * standard compression and filter methods and no interlacing.
 */
const EIGHT_BIT_RGB = [8, 2, 0, 0, 0];

/**
 * Big-endian, as PNG wants it. The padding keeps all four bytes: 13 becomes `0000000d`.
 */
const uint32 = (value: number) => Buffer.from(value.toString(16).padStart(8, '0'), 'hex');

/**
 * The length counts the data alone, while the checksum also covers the name. An empty chunk such
 * as IEND thus has length 0 but still a checksum.
 */
function chunk(name: string, ...parts: Buffer[]): Buffer {
  const body = Buffer.concat([Buffer.from(name), ...parts]);
  return Buffer.concat([uint32(body.length - name.length), body, uint32(crc32(body))]);
}

/** By hand: the browser's PNGs have transparency, and with every shade are many times as large. */
function png(rgba: Buffer, { width, height, isMirrored }: (typeof EARS)[number]): Buffer {
  const rows: number[] = [];
  for (let y = 0; y < height; y += 1) {
    // The row's filter: none.
    rows.push(0);
    for (let x = 0; x < width; x += 1) {
      // Mirroring reads each row backwards: at a width of 556, x = 0 takes column 555.
      const at = 4 * (y * width + (isMirrored ? width - 1 - x : x));
      // Drops alpha and clears the two lowest bits, so 255 becomes 252; fewer distinct shades
      // compress better.
      for (const shade of rgba.subarray(at, at + 3)) rows.push(shade & 0xfc);
    }
  }
  return Buffer.concat([
    SIGNATURE,
    chunk('IHDR', uint32(width), uint32(height), Buffer.from(EIGHT_BIT_RGB)),
    chunk('IDAT', deflateSync(Buffer.from(rows), { level: 9 })),
    chunk('IEND'),
  ]);
}

export async function sampleEarsSource(): Promise<string> {
  const rasterise = await openRasteriser();
  // With `slice` the drawing fills either ear's size and loses what overhangs, instead of leaving
  // empty margins.
  const svg = sample().svg.replace('<svg ', '<svg preserveAspectRatio="xMidYMid slice" ');
  let source = '// Made by tools/pictures/build.ts: two PNG files in Base64.\n';
  for (const ear of EARS) {
    const pixels = await rasterise(svg, { width: ear.width, height: ear.height, type: 'rgba' });
    // Base64 has no backtick, backslash or dollar sign, so it needs no escaping here. The string
    // itself starts with a line break.
    source += `\nexport const ${ear.name} = \`\n${png(pixels, ear).toString('base64')}\`;\n`;
  }
  await rasterise.close();
  return source;
}
