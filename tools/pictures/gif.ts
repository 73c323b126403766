/** Packs codes of growing length into bytes, lowest bit first. */
class BitWriter {
  readonly bytes: number[] = [];
  private held = 0;
  private count = 0;

  write(value: number, length: number) {
    this.held |= value << this.count;
    this.count += length;
    while (this.count >= 8) this.shift();
  }

  end() {
    if (this.count > 0) this.shift();
    return this.bytes;
  }

  private shift() {
    this.bytes.push(this.held & 0xff);
    this.held >>= 8;
    this.count -= 8;
  }
}

const CODE_SIZE = 2;
const CLEAR = 1 << CODE_SIZE;

/** The format's dictionary compression, for pixels of at most four colours. */
function compress(pixels: Uint8Array): number[] {
  const out = new BitWriter();
  let known = new Map<string, number>();
  let next = CLEAR + 2;
  let length = CODE_SIZE + 1;
  const codeOf = (text: string) => (text.length === 1 ? Number(text) : (known.get(text) ?? 0));
  out.write(CLEAR, length);
  let run = '';
  for (const pixel of pixels) {
    const longer = `${run}${pixel}`;
    if (longer.length === 1 || known.has(longer)) {
      run = longer;
      continue;
    }
    out.write(codeOf(run), length);
    known.set(longer, next++);
    if (next > 1 << length) length++;
    if (next > 4095) {
      out.write(CLEAR, length);
      known = new Map();
      next = CLEAR + 2;
      length = CODE_SIZE + 1;
    }
    run = `${pixel}`;
  }
  out.write(codeOf(run), length);
  out.write(CLEAR + 1, length);
  return out.end();
}

const word = (value: number) => [value & 0xff, value >> 8];

const blocks = (bytes: readonly number[]) => {
  const result: number[] = [];
  for (let i = 0; i < bytes.length; i += 255) {
    const block = bytes.slice(i, i + 255);
    result.push(block.length, ...block);
  }
  return [...result, 0];
};

/** An endless animation: each frame has 0 where it is clear and 1 where it has the colour. */
export function gif(
  size: number,
  frames: readonly Uint8Array[],
  [red, green, blue]: readonly [number, number, number],
  hundredths: number,
): Buffer {
  const palette = [0, 0, 0, red, green, blue, 0, 0, 0, 0, 0, 0];
  const forever = [0x21, 0xff, 11, ...Buffer.from('NETSCAPE2.0'), 3, 1, 0, 0, 0];
  const images = frames.flatMap((pixels) => [
    // Cleared before the next frame; colour 0 is transparent.
    ...[0x21, 0xf9, 4, 0b1001, ...word(hundredths), 0, 0],
    ...[0x2c, 0, 0, 0, 0, ...word(size), ...word(size), 0],
    CODE_SIZE,
    ...blocks(compress(pixels)),
  ]);
  return Buffer.from([
    ...Buffer.from('GIF89a'),
    ...[...word(size), ...word(size), 0b1001_0001, 0, 0],
    ...palette,
    ...forever,
    ...images,
    0x3b,
  ]);
}
