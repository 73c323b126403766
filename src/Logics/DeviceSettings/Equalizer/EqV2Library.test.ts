import { phone, wait } from '../../../../simulator/testing/phone';
import { EQ_ORIGINAL_BANK_PARAM, type EqV2Entity } from '../../../Models/Equalizer';
import { range } from '../../../Utils/Converters';
import { setDataWithKey } from '../../../Utils/storage';
import { getEqV2Library } from './EqV2Library';

const entity = (name: string, type: EqV2Entity['type'] = 'customize'): EqV2Entity => ({
  name,
  type,
  param: EQ_ORIGINAL_BANK_PARAM,
});

async function stored<T>(operation: Promise<T>): Promise<T> {
  operation.catch(() => {});
  await wait(100);
  return operation;
}

const namesOf = async (deviceId: string, mode: 'GEQ' | 'PEQ' = 'GEQ') =>
  (await stored(getEqV2Library(deviceId, mode).getAll())).map(({ id, name }) => `${id} ${name}`);

test('each device and mode has its own list, which keeps its order and never reuses an id', async () => {
  const library = getEqV2Library('A', 'GEQ');
  await stored(
    Promise.all([library.add(entity('Flat', 'built-in')), library.add(entity('a'), entity('b'))]),
  );
  await stored(library.delete(3));
  await stored(library.add(entity('c')));
  const own = await stored(library.getCustomizedEqEntities());
  await stored(library.updateCustomizedEntities(own.reverse()));
  await stored(library.update({ ...entity('renamed'), id: 2 }));

  expect(await namesOf('A', 'PEQ')).toEqual([]);
  expect(await namesOf('B')).toEqual([]);
  expect(await namesOf('A')).toEqual(['1 Flat', '4 c', '2 renamed']);
});

test('a hundred own entries are the limit, whatever is built in', async () => {
  const library = getEqV2Library('full', 'PEQ');
  await stored(library.add(entity('Flat', 'built-in'), ...range(99).map((n) => entity(`${n}`))));
  await stored(library.add(entity('last')));
  await expect(stored(library.add(entity('too many')))).rejects.toThrow('Maximum number');
  expect(await stored(library.getAll())).toHaveLength(101);
});

test('a change that cannot be stored is not made, but the presets are there all the same', async () => {
  const library = getEqV2Library('full phone', 'GEQ');
  await stored(library.getAll());
  phone.facilities.faults.storage = true;
  await expect(stored(library.add(entity('Flat', 'built-in')))).rejects.toThrow();
  await expect(stored(library.add(entity('a')))).rejects.toThrow();
  phone.facilities.faults.storage = false;
  await stored(library.add(entity('b')));
  phone.facilities.faults.storage = true;
  await expect(stored(library.delete(3))).rejects.toThrow();
  phone.facilities.faults.storage = false;
  expect(await namesOf('full phone')).toEqual(['1 Flat', '3 b']);
});

test.each(['{"id": 1}', '[{"id', '[null, {"id": 1}]'])('%s counts as empty', async (text) => {
  await stored(setDataWithKey(text, `GEQDATA:${text}`));
  expect(await namesOf(text)).toEqual([]);
});
