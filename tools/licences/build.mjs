/**
 * Writes the open-source notices that the app shows. With --check it only tells whether they are out of
 * date, by a fingerprint of all that they are made from.
 */
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { noticesText } from './notices.mjs';
import { packagesInApp } from './packages.mjs';

const TARGET = 'src/Content/Legal/ossLicense.generated.ts';
const ICONS = 'src/Icons/LICENSES.md';

const read = (file) => readFileSync(file, 'utf8').replaceAll('\r\n', '\n');

function fingerprint() {
  const { packages } = JSON.parse(read('package-lock.json'));
  const shipped = Object.entries(packages)
    .filter(([path, { dev, optional }]) => path && !dev && !optional)
    .map(([path, { version }]) => `${path}@${version}`);
  const scripts = readdirSync(import.meta.dirname)
    .sort()
    .map((name) => read(`${import.meta.dirname}/${name}`));
  const sources = [Object.keys(packages[''].dependencies), shipped, read(ICONS), scripts];
  return createHash('sha256').update(JSON.stringify(sources)).digest('hex').slice(0, 16);
}

/** The motifs that some icons started from; their licence is quoted in the icons' own notes. */
const iconMotifs = () => ({
  name: 'Lucide',
  licence: 'ISC',
  text: [...read(ICONS).matchAll(/^> ?(.*)$/gm)].map(([, line]) => line).join('\n'),
});

const firstLine = `// Made by tools/licences, which \`npm run fix\` runs. Fingerprint ${fingerprint()}`;

if (!existsSync(TARGET) || !read(TARGET).startsWith(firstLine)) {
  if (process.argv.includes('--check')) {
    console.error(`${TARGET} is out of date: run \`npm run fix\`.`);
    process.exit(1);
  }
  const text = noticesText([...packagesInApp(), iconMotifs()]);
  writeFileSync(
    TARGET,
    `${firstLine}\nexport const ossLicense: string = \`${text.replace(/[\\`$]/g, '\\$&')}\`;\n`,
  );
}
