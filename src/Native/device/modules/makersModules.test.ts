import { readFileSync } from 'node:fs';
import { makersModules } from './makersModules';

test('the README’s table lists what the maker delivers', () => {
  const [, table = ''] = readFileSync('README.md', 'utf8').split('| modules | contract |');
  const rows = table.slice(0, table.indexOf('\n\n')).split('\n');
  const listed = rows.flatMap((row) => row.split(' | ')[0]?.match(/(?<=`)\w+(?=`)/g) ?? []);
  expect(new Set(listed)).toEqual(new Set(Object.keys(makersModules)));
});
