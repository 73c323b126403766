import { catalogs, type MessageId } from './catalogs';
import { en } from './en';
import type { CatalogCode } from './LanguageCode';
import { namedMessages } from './namedMessages';

const languages = Object.keys(catalogs) as CatalogCode[];
const ids = Object.keys(en) as MessageId[];

/** What callers replace in a text, and would otherwise show as it stands. */
const tokens = (text: string) =>
  (text.match(/\[(xxx|xx|XXX|x|dd|mm|yyyy)\]|DEVICE_NAME\d?/g) ?? []).sort();

/** Screens tell these apart by their texts. */
const distinct: MessageId[][] = [
  ['OP_01_01', 'OP_01_02', 'OP_01_03', 'OP_05'],
  ['BU_25', 'BU_49_01', 'BU_49_02'],
  ['OP_70_01', 'OP_70_02'],
];

describe.each(languages)('catalog %s', (language) => {
  const catalog = catalogs[language];

  test('has every text, with its tokens', () => {
    const faulty = ids.filter(
      (id) => !catalog[id] || tokens(catalog[id]).join() !== tokens(en[id]).join(),
    );
    expect(faulty).toEqual([]);
  });

  test('keeps what screens search, cut and compare', () => {
    const { ALEXA } = namedMessages(catalog, language);
    expect(catalog.ME_025.split('1.2')).toHaveLength(2);
    expect(catalog.ME_026.split('32')).toHaveLength(2);
    expect(catalog.ME_FW_42.split(/[[\]]/)).toHaveLength(5);
    expect(catalog.ME_115).toMatch(/[.。]$/);
    for (const id of ['BU_19_01', 'ME_100', 'ME_103'] as const) {
      expect(catalog[id].split(ALEXA)).toHaveLength(2);
    }
    expect(catalog.ME_102.split(ALEXA)).toHaveLength(3);
    for (const group of distinct) {
      expect(new Set(group.map((id) => catalog[id])).size).toBe(group.length);
    }
  });
});
