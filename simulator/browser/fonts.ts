/**
 * An Android phone's fonts, for computers without them. The browser takes one only for letters that no
 * earlier font of a text has, and loads no more than the parts in which these letters are.
 */
import japanese from '@fontsource-variable/noto-sans-jp/unicode.json';
import korean from '@fontsource-variable/noto-sans-kr/unicode.json';
import simplified from '@fontsource-variable/noto-sans-sc/unicode.json';
import traditional from '@fontsource-variable/noto-sans-tc/unicode.json';
import roboto from '@fontsource-variable/roboto/unicode.json';
import { Asset } from 'expo-asset';

declare global {
  interface NodeRequire {
    /** The bundler's: every file of a folder whose path fits. */
    context(folder: string, recursive: boolean, path: RegExp): (path: string) => number;
  }
}

const files = require.context(
  '../../node_modules/@fontsource-variable',
  true,
  /(roboto|noto-sans-(jp|kr|sc|tc))-[\w-]+-wght-normal\.woff2$/,
);

/** `parts` tells the characters of each file. The Asian parts have numbers, in brackets. */
function facesOf(font: string, parts: Readonly<Record<string, string>>): string {
  const faces = Object.entries(parts).map(([part, characters]) => {
    const file = files(`./${font}/files/${font}-${part.replace(/[[\]]/g, '')}-wght-normal.woff2`);
    return `@font-face {
      font-family: Roboto; font-weight: 100 900; font-display: swap;
      src: url("${Asset.fromModule(file).uri}"); unicode-range: ${characters};
    }`;
  });
  return faces.join('\n');
}

const asian = [
  { language: 'ko', font: 'noto-sans-kr', parts: korean },
  { language: 'zh-Hans', font: 'noto-sans-sc', parts: simplified },
  { language: 'zh-Hant', font: 'noto-sans-tc', parts: traditional },
  { language: 'ja', font: 'noto-sans-jp', parts: japanese },
];

/** Many characters look different in each Asian language. Of several fonts the last one draws them. */
export function fontFaces(languageTag: string): string {
  const isOwn = ({ language }: { language: string }) => languageTag.startsWith(language);
  return (
    [...asian.filter((font) => !isOwn(font)), ...asian.filter(isOwn)]
      .map(({ font, parts }) => facesOf(font, parts))
      // Last, since the Asian fonts have Latin letters too.
      .concat(facesOf('roboto', roboto))
      .join('\n')
  );
}
