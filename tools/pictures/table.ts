/*
 * Builds the source of a module with two tables of `require` calls; a drawn key listed under
 * `besideScreens` goes into the second instead of the first.
 */
import { drawnKeys, families, fileName, kindOf, sharedPictures } from './keys.ts';

const beside: readonly string[] = families.besideScreens;

/** The app's picture table as source text: bundlers want every `require` written out. */
export function tableSource(): string {
  // Only word characters go unquoted, so `a-b` gets quotes. Shared keys pass another key's picture
  // and require its file.
  const row = (key: string, picture = key) =>
    `  ${/^\w+$/.test(key) ? key : `'${key}'`}: require('../../assets/pictures/${fileName(picture)}.${kindOf(picture)}'),`;
  return `// Written by tools/pictures/build.ts from its list of keys.

export const pictures = {
${drawnKeys
  .filter((key) => !beside.includes(key))
  .map((key) => row(key))
  .join('\n')}
${Object.entries(sharedPictures)
  .map(([key, picture]) => row(key, picture))
  .join('\n')}
};

/** Beside their screens, not in the table. */
export const screenPictures = {
${beside.map((key) => row(key)).join('\n')}
};
`;
}
