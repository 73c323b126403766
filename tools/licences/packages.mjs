/**
 * The packages that end up on a phone. The lock file alone would add hundreds of build tools, so this
 * follows the imports from each of the app's dependencies, as the bundler does.
 */
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';

const LEFT_OUT = [
  // Only the simulated phone's page has these.
  'html2canvas-pro',
  'jsqr',
  'react-dom',
  'react-native-web',
  // Only development builds import these.
  '@expo/log-box-utils',
  'anser',
  'pretty-format',
  'react-devtools-core',
  'react-refresh',
  // metro.config.js leaves these out.
  'css-select',
  'css-tree',
  'date-fns',
];
/** The bundler itself adds code of these. */
const ADDED = [
  '@babel/runtime',
  '@expo/cli',
  '@react-native/js-polyfills',
  'flow-enums-runtime',
  'metro-runtime',
];

const IMPORTS =
  /(?:^(?:import|export)\s+(?!type\b|typeof\b)(?:[^'";=]*?\bfrom\s*)?|\b(?:require|import)\(\s*)['"]([^'"\n]+)['"]/gm;
const COMMENTS = /\/\*[\s\S]*?\*\/|^\s*\/\/.*$/gm;
const SCRIPT = /\.[cm]?[jt]sx?$/;
const TYPES = ['.ts', '.tsx', '.js', '.jsx', '.mjs', '.cjs'];
/** For each platform, in the order in which they are tried. */
const ENDINGS = ['.android', '.ios'].map((platform) =>
  [platform, '.native', ''].flatMap((variant) => TYPES.map((type) => variant + type)),
);

const isFile = (path) => statSync(path, { throwIfNoEntry: false })?.isFile() ?? false;
const manifestOf = (folder) => JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));

/** The files that a path stands for, on either platform. */
function filesAt(path) {
  if (isFile(path)) return [path];
  if (isFile(join(path, 'package.json')) && !isFile(`${path}.js`)) return entryOf(path, '');
  for (const base of [path, join(path, 'index')]) {
    const files = ENDINGS.flatMap(
      (endings) => endings.map((ending) => base + ending).find(isFile) ?? [],
    );
    if (files.length > 0) return files;
  }
  return [];
}

function folderOf(name, from) {
  const folder = join(from, 'node_modules', name);
  if (existsSync(join(folder, 'package.json'))) return folder;
  return from === resolve('.') ? undefined : folderOf(name, dirname(from));
}

function exported(target) {
  if (typeof target !== 'object' || target === null) return target;
  const condition = Object.keys(target).find((key) =>
    ['react-native', 'require', 'import', 'default'].includes(key),
  );
  return exported(target[condition]);
}

function entryOf(folder, subpath) {
  const { exports, main, ...fields } = manifestOf(folder);
  const byExports = exported(exports?.[`.${subpath}`] ?? (subpath ? undefined : exports));
  const byField = [fields['react-native'], fields.browser, main].find(
    (field) => typeof field === 'string',
  );
  const entry = byExports ?? (subpath || byField || 'index');
  return filesAt(join(folder, fields.browser?.[entry] || entry));
}

function foldersInApp() {
  const folders = new Set();
  const seen = new Set();

  function follow(request, from) {
    const [, name, subpath] = request.match(/^((?:@[^/]+\/)?[^/.][^/]*)(.*)$/) ?? [];
    const folder = name && !LEFT_OUT.includes(name) && folderOf(name, from);
    if (name && !folder) return;
    if (folder) folders.add(folder);
    for (const file of folder ? entryOf(folder, subpath) : filesAt(join(from, request))) {
      if (seen.has(file) || !SCRIPT.test(file)) continue;
      seen.add(file);
      const code = readFileSync(file, 'utf8').replace(COMMENTS, '');
      for (const [, next] of code.matchAll(IMPORTS)) follow(next, dirname(file));
    }
  }

  for (const name of Object.keys(manifestOf('.').dependencies)) follow(name, resolve('.'));
  return [...folders, ...ADDED.map((name) => folderOf(name, resolve('node_modules/expo')))];
}

function fileIn(folder, pattern) {
  const name = readdirSync(folder)
    .sort()
    .find((entry) => pattern.test(entry));
  return name && readFileSync(join(folder, name), 'utf8');
}

/** Each with its licence's short name, the text that it brings, and any notice that it asks for. */
export const packagesInApp = () =>
  foldersInApp().flatMap((folder) => {
    const { name, license, author } = manifestOf(folder);
    const font = fileIn(folder, /^LICENSE_FONT$/);
    const library = {
      name,
      licence: font ? 'MIT' : license,
      author: (author?.name ?? author)?.replace(/\s*[<(].*/, ''),
      text: fileIn(folder, /^(licen[cs]e|copying)([.-].*)?$/i),
      // Where a package brings no licence file, its code may begin with the copyright.
      code: entryOf(folder, '').map((file) => readFileSync(file, 'utf8').slice(0, 500))[0],
      notice: fileIn(folder, /^notice(\..*)?$/i),
    };
    return font ? [library, { name: `${name} (font)`, licence: 'OFL-1.1', text: font }] : [library];
  });
