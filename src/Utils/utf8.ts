/** Decodes by hand: the script engine of the phones may lack `TextDecoder`. */

/** What a lead byte promises: its own bits, and the range in which the next byte must lie. */
interface Sequence {
  codePoint: number;
  missing: number;
  min: number;
  max: number;
}

/** The narrower ranges keep out overlong forms, surrogates and code points past the last one. */
function startSequence(lead: number): Sequence | undefined {
  const next = { min: 0x80, max: 0xbf };
  if (lead < 0x80) return { codePoint: lead, missing: 0, ...next };
  if (lead >= 0xc2 && lead <= 0xdf) return { codePoint: lead & 0x1f, missing: 1, ...next };
  if (lead === 0xe0) return { codePoint: 0, missing: 2, min: 0xa0, max: 0xbf };
  if (lead === 0xed) return { codePoint: 0xd, missing: 2, min: 0x80, max: 0x9f };
  if (lead > 0xe0 && lead <= 0xef) return { codePoint: lead & 0xf, missing: 2, ...next };
  if (lead === 0xf0) return { codePoint: 0, missing: 3, min: 0x90, max: 0xbf };
  if (lead === 0xf4) return { codePoint: 4, missing: 3, min: 0x80, max: 0x8f };
  if (lead > 0xf0 && lead < 0xf4) return { codePoint: lead & 7, missing: 3, ...next };
  return undefined;
}

/** `replaceInvalid` gives the text for each invalid sequence, or throws. */
export function decodeUtf8(bytes: readonly number[], replaceInvalid: () => string): string {
  let text = '';
  let at = 0;
  while (at < bytes.length) {
    const sequence = startSequence(bytes[at] as number);
    at += 1;
    if (!sequence) {
      text += replaceInvalid();
      continue;
    }
    let { codePoint, missing, min, max } = sequence;
    while (missing > 0) {
      const byte = bytes[at] ?? 0;
      if (byte < min || byte > max) break;
      codePoint = (codePoint << 6) | (byte & 0x3f);
      at += 1;
      missing -= 1;
      min = 0x80;
      max = 0xbf;
    }
    text += missing > 0 ? replaceInvalid() : String.fromCodePoint(codePoint);
  }
  return text;
}
