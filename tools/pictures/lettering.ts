/** The maker's letters: one pen, drawn 14 high. */
const letters: Record<string, readonly [path: string, width: number]> = {
  A: ['M0 14L5.3 0l5.3 14M1.9 9.2h6.8', 10.6],
  B: ['M0 0v14h5a3.800 3.800 0 0 0 0-7.600H0M0 6.400h4.400a3.200 3.200 0 0 0 0-6.400H0', 8.8],
  C: ['M9.700 2.300A6.200 7 0 1 0 9.700 11.700', 9.7],
  D: ['M0 0v14h3.800a6.200 7 0 0 0 0-14z', 10],
  E: ['M8 0H0v14h8M0 6.900h7', 8],
  I: ['M0 0v14', 0],
  K: ['M0 0v14M9 0L0 8.500M3.600 5.200L9.400 14', 9.4],
  L: ['M0 0v14h7.500', 7.5],
  N: ['M0 14V0l9.600 14V0', 9.6],
  O: ['M6.300 0a6.300 7 0 1 0 0 14 6.300 7 0 1 0 0-14z', 12.6],
  R: ['M0 14V0h5a3.900 3.900 0 0 1 0 7.800H0M4.600 7.800L9 14', 9],
  T: ['M0 0h10M5 0v14', 10],
  U: ['M0 0v9a4.800 5 0 0 0 9.600 0V0', 9.6],
  V: ['M0 0l5.300 14L10.600 0', 10.6],
  Y: ['M0 0l5 7.200L10 0M5 7.200V14', 10],
  '0': ['M4.600 0a4.600 7 0 1 0 0 14 4.600 7 0 1 0 0-14z', 9.2],
  '3': ['M.6 0h7.800L4.300 5.200a4.400 4.400 0 1 1-4.100 6.200', 8.8],
  '6': ['M6.800 0L1.100 7.200a4.500 4.500 0 1 0 3.500-1.900 4.500 4.500 0 0 0-3.500 1.900', 9.2],
  '!': ['M1 0v9M1 13.900v.1', 2],
};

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
    const [path, width] = letters[letter] ?? ['', SPACE - GAP];
    const here = at;
    at += width + GAP;
    return `<path transform="translate(${here} 0)" d="${path}"/>`;
  });
  const zoom = height / 14;
  const left = x - ((at - GAP) / 2) * zoom;
  return `<g transform="translate(${left} ${y - height / 2}) scale(${zoom})" fill="none" stroke="${colour}" stroke-width="${pen}" stroke-linecap="round" stroke-linejoin="round">${paths.join('')}</g>`;
}
