/**
 * Writes the linter's rule of the layers from their table in docs/architecture.md, whose rows run from the
 * highest to the lowest. With --check it only tells whether the rule is out of date.
 */
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';

const PAGE = 'docs/architecture.md';
const RULE = 'tools/lint/layers.grit';

const read = (file) => readFileSync(file, 'utf8').replaceAll('\r\n', '\n');

const [, table] = read(PAGE).split(/^\| folder of `src\/` .*\n.*\n/m);
const rows = table.slice(0, table.indexOf('\n\n')).split('\n');
/** Folders of one row may import each other. */
const layers = rows.map((row) =>
  [...row.split('|')[1].matchAll(/`(\w+)`/g)].map(([, name]) => name),
);

for (const entry of readdirSync('src', { withFileTypes: true })) {
  if (entry.isDirectory() && !layers.flat().includes(entry.name)) {
    throw new Error(`${PAGE} has no row for src/${entry.name}`);
  }
}

const forbidden = layers.slice(1).map(
  (folders, index) => `    and {
      $filename <: r".*/src/(?:${folders.join('|')})/.*",
      $source <: r".(?:\\.\\./)+(?:${layers
        .slice(0, index + 1)
        .flat()
        .join('|')})(?:/.*)?."
    }`,
);

const rule = `language js

// Made from the layers in ${PAGE} by tools/lint/layers.mjs, which \`npm run fix\` runs.
or {
  JsModuleSource() as $source,
  \`require($source)\`,
  \`import($source)\`
} where {
  $filename <: not r".*\\.test\\.tsx?",
  // The map of routes holds types only.
  $filename <: not r".*/RouteName\\.ts",
  // The status alone is a piece of Logics.
  $source <: not r".*/FwUpdateServiceStatus/.*",
  or {
${forbidden.join(',\n')}
  },
  register_diagnostic(span=$source, message="Imports point down the layers in ${PAGE}. Move the shared piece down, or call by route name or subscription.", severity="error")
}
`;

if (read(RULE) !== rule) {
  if (process.argv.includes('--check')) {
    console.error(`${RULE} is out of date: run \`npm run fix\`.`);
    process.exit(1);
  }
  writeFileSync(RULE, rule);
}
