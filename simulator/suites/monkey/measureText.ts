/** How much room a text takes: near enough to tell what lies where. */
import type { MeasureFunction } from 'yoga-layout/load';

const NARROW = /[il.,:;'|! ]/;

function widthOf(text: string, size: number): number {
  let width = 0;
  for (const sign of text) {
    if (sign > '\u2e80') width += size;
    else width += size * (NARROW.test(sign) ? 0.27 : 0.54);
  }
  return width;
}

/** Where a line may break: after a space, and between the signs of a script that has none. */
const wordsOf = (text: string) => text.split(/(?<=\s)|(?<=[\u2e80-\uffff])/);

export function measureText(
  text: string,
  { fontSize, lineHeight }: Readonly<Record<string, unknown>>,
  mostLines?: number,
): MeasureFunction {
  const size = Number(fontSize ?? 14);
  const height = Number(lineHeight ?? size * 1.2);
  const paragraphs = text
    .split('\n')
    .map((each) => wordsOf(each).map((word) => widthOf(word, size)));

  return (room) => {
    const most = room || Number.POSITIVE_INFINITY;
    let [lines, widest] = [0, 0];
    for (const words of paragraphs) {
      let filled = 0;
      lines += 1;
      for (const width of words) {
        if (filled > 0 && filled + width > most) {
          lines += 1;
          filled = 0;
        }
        filled += width;
        widest = Math.max(widest, Math.min(filled, most));
      }
    }
    return { width: Math.ceil(widest), height: Math.min(lines, mostLines || lines) * height };
  };
}
