/** The maker's letters: one pen, drawn 14 high. */
const letters: Record<string, readonly [path: string, width: number]> = {
  A: ['M0 14L5.3 0l5.3 14M1.9 9.2h6.8', 10.6],
  B: ['M0 0v14h5a3.8 3.8 0 0 0 0-7.6H0M0 6.4h4.4a3.2 3.2 0 0 0 0-6.4H0', 8.8],
  C: ['M9.7 2.3A6.2 7 0 1 0 9.7 11.7', 9.7],
  D: ['M0 0v14h3.8a6.2 7 0 0 0 0-14z', 10],
  E: ['M8 0H0v14h8M0 6.9h7', 8],
  I: ['M0 0v14', 0],
  K: ['M0 0v14M9 0L0 8.5M3.6 5.2L9.4 14', 9.4],
  L: ['M0 0v14h7.5', 7.5],
  N: ['M0 14V0l9.6 14V0', 9.6],
  O: ['M6.3 0a6.3 7 0 1 0 0 14 6.3 7 0 1 0 0-14z', 12.6],
  R: ['M0 14V0h5a3.9 3.9 0 0 1 0 7.8H0M4.6 7.8L9 14', 9],
  T: ['M0 0h10M5 0v14', 10],
  U: ['M0 0v9a4.8 5 0 0 0 9.6 0V0', 9.6],
  V: ['M0 0l5.3 14L10.6 0', 10.6],
  Y: ['M0 0l5 7.2L10 0M5 7.2V14', 10],
  '0': ['M4.6 0a4.6 7 0 1 0 0 14 4.6 7 0 1 0 0-14z', 9.2],
  '3': ['M.6 0h7.8L4.3 5.2a4.4 4.4 0 1 1-4.1 6.2', 8.8],
  '6': ['M6.8 0L1.1 7.2a4.5 4.5 0 1 0 3.5-1.9 4.5 4.5 0 0 0-3.5 1.9', 9.2],
  '!': ['M1 0v9M1 13.9v.1', 2],
};

/**
 * Both are in the units of the 14-high letters, before scaling; this one is the whole advance of a
 * blank.
 */
const SPACE = 6;
const GAP = 4.4;

/** Letters centred on a point, `height` tall. */
export function lettering(
  text: string,
  [x, y]: readonly [number, number],
  height: number,
  colour: string,
  pen = 1.9,
): string {
  let at = 0;
  const paths = [...text].map((letter) => {
    // A character without an entry, a space or a lowercase letter included, draws nothing; its
    // width of 1.6 plus the gap of 4.4 advances by exactly 6.
    const [path, width] = letters[letter] ?? ['', SPACE - GAP];
    const here = at;
    at += width + GAP;
    return `<path transform="translate(${here} 0)" d="${path}"/>`;
  });
  const zoom = height / 14;
  // By now `at` includes a gap after the last letter, which must come off or the word sits too far
  // left: "TO" gives 31.4 - 4.4 = 27, so at height 28 it starts 27 left of `x`.
  const left = x - ((at - GAP) / 2) * zoom;
  // The stroke scales with the group: a pen of 1.9 comes out 3.8 thick at height 28.
  return `<g transform="translate(${left} ${y - height / 2}) scale(${zoom})" fill="none" stroke="${colour}" stroke-width="${pen}" stroke-linecap="round" stroke-linejoin="round">${paths.join('')}</g>`;
}
