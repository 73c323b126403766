/** Sets the libraries' notices: one group per licence, each with its libraries and its text. */

/** In the order of the groups; any other licence follows under its short name. */
const NAMES = {
  MIT: 'MIT License',
  ISC: 'ISC License',
  'Apache-2.0': 'Apache License 2.0',
  'BSD-2-Clause': 'BSD 2-Clause License',
  'BSD-3-Clause': 'BSD 3-Clause License',
  'OFL-1.1': 'SIL Open Font License 1.1',
};
const SEPARATOR = '-'.repeat(12);
const COPYRIGHT = /^\W*(Copyright (\(c\)|©|\d)|©).*$/gim;
/** Where the terms begin, after a title and the copyright lines. */
const TERMS =
  /Permission (is hereby|to use)|Redistribution and use|Apache License\s+Version|This Font Software is licensed/;

const groupBy = (list, keyOf) => [...Map.groupBy(list, keyOf).values()];

function copyrightOf({ text, code = '', author, name }) {
  const lines = (text ?? code).match(COPYRIGHT)?.map((line) => line.replace(/^[^\w©]+/, '').trim());
  return [...new Set(lines ?? [`Copyright (c) ${author ?? `the authors of ${name}`}`])].join('\n');
}

/** Without the line breaks of a fixed width, which a phone's narrow screen would break again. */
const flowing = (text) =>
  text
    .trim()
    .split(/\r?\n\s*\n/)
    .map((paragraph) =>
      paragraph
        .replace(/\s+/g, ' ')
        .replace(/-{13,}/g, '')
        .trim(),
    )
    .join('\n\n');

const termsOf = ({ text }) => flowing(text.slice(Math.max(0, text.search(TERMS))));

/** The wording that most of the group have. A three-clause licence names its holder, so each one counts. */
function textsOf(licence, libraries) {
  const terms = libraries.filter(({ text }) => text).map(termsOf);
  if (terms.length === 0) throw new Error(`No package brings the text of ${licence}`);
  const alike = groupBy(terms, (text) => text.replace(/\W/g, '')).sort(
    (a, b) => b.length - a.length,
  );
  return (licence === 'BSD-3-Clause' ? alike : alike.slice(0, 1)).map(([text]) => text);
}

function groupText(libraries) {
  const [{ licence }] = libraries;
  const blocks = groupBy(libraries, copyrightOf).map((alike) =>
    [...new Set(alike.map(({ name }) => name)), copyrightOf(alike[0])].join('\n'),
  );
  const notices = libraries.flatMap(({ notice }) => (notice ? [flowing(notice)] : []));
  return [
    `The following software under the ${NAMES[licence] ?? licence} is included in this app.`,
    ...blocks,
    [SEPARATOR, [...textsOf(licence, libraries), ...notices].join('\n\n'), SEPARATOR].join('\n'),
  ].join('\n\n');
}

export function noticesText(libraries) {
  const order = [...Object.keys(NAMES), ...libraries.map(({ licence }) => licence).sort()];
  const sorted = libraries.toSorted(
    (a, b) =>
      order.indexOf(a.licence) - order.indexOf(b.licence) || a.name.localeCompare(b.name, 'en'),
  );
  const groups = groupBy(sorted, ({ licence }) => licence).map(groupText);
  return `\n\nOpen source licenses\n\n${groups.join('\n\n')}\n\n`;
}
