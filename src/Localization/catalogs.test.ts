import { keysOf } from '../Utils/keysOf';
import { catalogs } from './catalogs';
import { en } from './en';
import type { CatalogCode } from './LanguageCode';
import type { MessageId } from './MessageCatalog';
import { namedMessages } from './namedMessages';

const languages = keysOf(catalogs);
const ids = keysOf(en);
const idsLike = (pattern: RegExp) => ids.filter((id) => pattern.test(id));

/** What callers replace in a text, and would otherwise show as it stands. */
const tokens = (text: string) =>
  (text.match(/\[(xxx|xx|XXX|x|dd|mm|yyyy)\]|DEVICE_NAME\d?/g) ?? []).sort();

/** Screens tell these apart by their texts. */
const distinct: MessageId[][] = [
  ['OP_01_01', 'OP_01_02', 'OP_01_03', 'OP_05'],
  ['BU_25', 'BU_49_01', 'BU_49_02'],
  ['OP_70_01', 'OP_70_02'],
  idsLike(/^FU_UT_/),
];

/** Screens find these among all others by their texts. */
const unique: MessageId[] = ['FU_CU_03', 'GU_21'];

/** Shown without their full stop, as titles or beside a switch. */
const cutShort = idsLike(/^(ME_(005_03|018_02|028|115|206|239|FW_05|FW_12)|RA_56_02)$/);

/** The only texts that bring a bullet or the mark of a note; screens add it to all others. */
const marked = idsLike(/^(ME_(052_0[23]|102|149_03|249_0[23])|RA_(07|16_0\d))$/);

/** The next sentence follows directly. */
const RUNS_ON: readonly CatalogCode[] = ['de', 'es', 'fr', 'it', 'ru'];

describe.each(languages)('catalog %s', (language) => {
  const catalog = catalogs[language];
  const idsWhere = (holds: (text: string, id: MessageId) => boolean) =>
    ids.filter((id) => holds(catalog[id], id));

  test('has every text in the one order, with its tokens', () => {
    expect(Object.keys(catalog)).toEqual(ids);
    expect(idsWhere((text, id) => !text || `${tokens(text)}` !== `${tokens(en[id])}`)).toEqual([]);
  });

  test('keeps what screens replace', () => {
    const { ALEXA } = namedMessages(catalog, language);
    expect(catalog.ME_025.split('1.2')).toHaveLength(2);
    expect(catalog.ME_026.split('32')).toHaveLength(2);
    for (const id of ['BU_19_01', 'ME_100', 'ME_103'] as const) {
      expect(catalog[id].split(ALEXA)).toHaveLength(2);
    }
    expect(catalog.ME_102.split(ALEXA)).toHaveLength(3);
  });

  test('keeps where screens cut and join', () => {
    const [, faq, , manual, ...rest] = catalog.ME_FW_42.split(/[[\]]/);
    expect([faq, manual, rest.length]).toEqual([catalog.FU_UT_03, catalog.FU_UT_04, 1]);
    expect(catalog.ME_039).toMatch(/^.+\n[*＊].+$/);
    for (const id of cutShort) expect(catalog[id]).toMatch(/[^.。][.。]$/);
    expect(idsWhere((text) => /^(\s|[•・*※]|\d+\.\s)/.test(text))).toEqual(marked);
    expect(catalog.ME_195_01.endsWith(' ')).toBe(RUNS_ON.includes(language));
  });

  test('keeps apart what screens compare', () => {
    for (const group of distinct) {
      expect(new Set(group.map((id) => catalog[id])).size).toBe(group.length);
    }
    for (const id of unique) expect(idsWhere((text) => text === catalog[id])).toEqual([id]);
  });

  test('names buttons by their own texts', () => {
    expect(catalog.ME_074).toContain(catalog.BU_20);
    expect(catalog.RA_21_01).toContain(catalog.RA_27);
  });

  test('states the numbers of the English texts', () => {
    // Smaller ones are digits in one language and words in another.
    const numbers = (text: string) => `${text.match(/\d{2,}/g)?.filter((n) => n !== '360') ?? ''}`;
    expect(idsWhere((text, id) => numbers(text) !== numbers(en[id]))).toEqual([]);
  });

  if (language !== 'en') {
    test('leaves no sentence in English but the title of the forced update', () => {
      const left = idsWhere((text, id) => text === en[id] && /[a-z] [a-z]|[.?]$/.test(text));
      expect(left).toEqual(language === 'jp' ? [] : ['ME_FW_41']);
    });
  }
});
