import { catalogs } from '../Localization/catalogs';
import type { CatalogCode } from '../Localization/LanguageCode';
import { namedMessages } from '../Localization/namedMessages';
import { LocalImages } from '../Utils/LocalImages';
import { ContentsManager } from './ContentsManager';
import { keyedModels } from './ContentTable';
import { FaqData } from './Faq/FaqData';
import { faqTexts } from './Faq/texts';
import { catalogCodes } from './perLanguage';
import { guideTexts } from './QuickGuides/texts';
import { tutorials } from './QuickGuides/tutorials';

const { getFaqDatas } = ContentsManager;
const upTo = (last: number, without = 0) =>
  Array.from({ length: last }, (_, i) => i + 1).filter((id) => id !== without);
const isWhole = (language: CatalogCode) => language === 'jp' || language === 'zh_tw';

const fixedIds: Partial<Record<string, (language: CatalogCode) => number[]>> = {
  NK_SPK4: (language) => upTo(isWhole(language) ? 30 : 6),
  NK_SPK6: (language) => upTo(isWhole(language) ? 30 : 6, 13),
  NKP_STV1: (language) => upTo(37, language === 'jp' ? 0 : 9),
};

/** Words of the English texts that promise a feature. */
const features = {
  case: /charging case/i,
  cancelling: /Noise-Cancelling/,
  reduction: /Noise-Reduction/,
  hearThrough: /Hear-Through/,
  update: /How do I perform a firmware update/,
  codec: /Audio Codecs/,
  aptx: /aptX/,
  ldac: /LDAC/,
  name: /Bluetooth name/,
  colour: /Select color/,
  keys: /Key Assign/,
  touch: /touch sensor/i,
  equalizer: /Equalizer/,
  latency: /Low Latency/,
  twoDevices: /two devices/,
  ear: /Ear Detection/,
  spatial: /360 Reality/,
  alexa: /Alexa/,
};

// Written by hand from the records. The layouts are those of the guide's pages, in their order.
const models: [key: string, layouts: string, offers: string][] = [
  ['NK_SPK4', 'A A A A A A A', ''],
  ['NK_SPK6', 'A A A A A A A', ''],
  ['NKP_STV1', 'A A A A A A A', 'update codec aptx name colour'],
  ['NKP_DAR1', 'A A A A A A A A A A A A A', 'case update codec aptx name colour keys'],
  ['NKP_MEL2', 'A A A A A A A A A D C', 'reduction hearThrough codec aptx name colour'],
  ['NKP_FLT3', 'A A A A A A A A C A A', 'case hearThrough update codec name colour keys'],
  ['NKP_QEN8', 'A A A A A A A A A E D2 B2', 'cancelling hearThrough update codec aptx name'],
  ['NKP_LUN1', 'A A A A A A A A A A A A', 'case update codec aptx name colour keys'],
  ['NKP_DAR9', 'A A A A A A', 'update codec aptx ldac name'],
  ['NKP_QEN4', 'A A A A A A A A E D2 B2', 'cancelling hearThrough codec aptx name'],
  [
    'NKP_QEN2',
    'A A A A A A A A A E D2 B2 A A A',
    'case cancelling hearThrough update codec aptx name keys',
  ],
  [
    'NKP_DAR6',
    'A A A A A A A A E A C A A A A A A A',
    'case cancelling hearThrough update codec aptx name colour keys touch equalizer ear',
  ],
  ['NKP_STV2', 'A A A A A A A', 'update codec ldac name equalizer latency twoDevices alexa'],
  [
    'NKP_ORB8',
    '',
    'case cancelling hearThrough update codec aptx keys touch equalizer latency twoDevices ear spatial alexa',
  ],
  [
    'NKP_LUN6',
    '',
    'case cancelling hearThrough update codec aptx keys equalizer latency twoDevices spatial',
  ],
  ['NKP_OPA1', '', 'update codec ldac equalizer latency twoDevices spatial'],
];

const pagesOf = (key: string, language: CatalogCode) => tutorials.devices[key]?.[language] ?? [];

const wholeText = (key: string, language: CatalogCode) =>
  [
    ...getFaqDatas(key, language).flatMap(({ question, answer }) => [question, answer]),
    ...pagesOf(key, language).flatMap(({ header, body }) => [header, body]),
  ].join('\n');

test('every model has its questions either here or on the web', () => {
  const builtIn = keyedModels().flatMap(([key, { hasWebFaq }]) => (hasWebFaq ? [] : key));
  expect(models.map(([key]) => key).sort()).toEqual(builtIn.sort());
  expect(Object.keys(FaqData.data).sort()).toEqual(builtIn);
});

test('every quick guide has its pages', () => {
  const guides = Object.keys(tutorials.devices);
  expect(guides.filter((key) => pagesOf(key, 'en').length === 0)).toEqual([]);
});

describe.each(models)('%s', (key, layouts, offers) => {
  test('is told of the features that it has, and of no other', () => {
    const text = wholeText(key, 'en');
    const named = Object.entries(features).flatMap(([name, word]) => (word.test(text) ? name : []));
    expect(named.join(' ')).toBe(offers);
  });

  test('has its questions in every language, as plain lines', () => {
    for (const language of catalogCodes) {
      const entries = getFaqDatas(key, language);
      const ids = entries.map(({ id }) => id);
      const fixed = fixedIds[key]?.(language);
      if (fixed) expect(ids).toEqual(fixed);
      else {
        expect(ids).toEqual([...new Set(ids)].sort((a, b) => a - b));
        expect(ids.length).toBeGreaterThanOrEqual(36);
        expect(ids.at(-1)).toBeGreaterThanOrEqual(41);
      }
      expect(new Set(entries.map(({ question }) => question)).size).toBe(ids.length);
      for (const { question, answer } of entries) {
        expect(question).toMatch(/^\S.*\S$/);
        expect(answer).toMatch(/^(\S.*\n)+$/);
        const steps = [...answer.matchAll(/^(\d)\./gm)].map(([, step]) => Number(step));
        expect(steps).toEqual(upTo(steps.length));
      }
      // Neither a brace nor the id or name that stood in it.
      expect(wholeText(key, language)).not.toMatch(/[{}]|[A-Z]{2}_[A-Z\d]+_?\d|\[x+\]|0000 /);
    }
  });

  test('has the same short pages in every language, each with a picture of its own', () => {
    const own = Object.keys(LocalImages).filter((image) =>
      image.startsWith(`${key.slice(-4).toLowerCase()}_quickguide_`),
    );
    for (const language of catalogCodes) {
      const pages = pagesOf(key, language);
      expect(pages.map(({ layout_type }) => layout_type).join(' ')).toBe(layouts);
      expect(pages.flatMap(({ image, layout_type }) => (layout_type === 'E' ? [] : image))).toEqual(
        own,
      );
      for (const { header, body } of pages) {
        expect(header).toMatch(/^.{2,35}$/);
        expect(body).toMatch(/^.{10,200}$/);
      }
    }
  });
});

const actions = {
  play: /\bplay\b/i,
  next: /next track/i,
  previous: /previous/i,
  louder: /volume (.* )?up\b/i,
  quieter: /(volume|turn it) down/i,
  answer: /answer/i,
  assistant: /assistant/i,
  cancelling: /Noise-Cancelling/,
  hearThrough: /Hear-Through/,
};
const gestures = { hold: /\bhold\b/i, three: /three times/, two: /twice/, one: /\bonce\b/ };
const nameIn = (patterns: Record<string, RegExp>, text: string) =>
  Object.entries(patterns).find(([, pattern]) => pattern.test(text))?.[0];

/** What English texts say of the keys: by key and action, how the key is pressed for it. */
function operationsIn(texts: readonly { title: string; text: string }[]) {
  const told = new Map<string, string>();
  for (const { title, text } of texts) {
    for (const sentence of text.split(/[.\n]/)) {
      let [key, gesture]: (string | undefined)[] = [];
      for (const clause of sentence.split(/, or /)) {
        key = clause.match(/\b[LR] (?:button|touch)|function button|[+−]/)?.[0] ?? key;
        gesture = nameIn(gestures, clause) ?? gesture;
        const action = nameIn(actions, clause) ?? nameIn(actions, title);
        if (key && gesture && action && !told.has(`${key}: ${action}`))
          told.set(`${key}: ${action}`, gesture);
      }
    }
  }
  return told;
}

test.each(models)('what the answers about the keys of %s say', (key) => {
  const answers = getFaqDatas(key, 'en').map(({ question, answer }) => ({
    title: question,
    text: answer,
  }));
  const answered = operationsIn(answers);
  const guided = operationsIn(
    pagesOf(key, 'en').map(({ header, body }) => ({ title: header, text: body })),
  );
  if (guided.size === 0) {
    // Such keys can be assigned, or differ by firmware: only the app knows what they do.
    expect([...answered]).toEqual([]);
    const guide = key === 'NKP_ORB8' ? 'Key Assign' : 'Control Guide';
    for (const question of [/control music/, /answer and end calls/, /voice assistant/]) {
      expect(answers.find(({ title }) => question.test(title))?.text).toContain(`${guide}” shows`);
    }
    return;
  }
  const common = [...answered].filter(([operation]) => guided.has(operation));
  expect(common.length).toBeGreaterThanOrEqual(2);
  expect(common).toEqual(common.map(([operation]) => [operation, guided.get(operation)]));
});

test.each(['NKP_STV2', 'NKP_OPA1', 'NKP_LUN6', 'NKP_ORB8'])(
  "the app's own searches find the matching answers of %s in every language",
  (key) => {
    for (const language of catalogCodes) {
      const found = (query: string) =>
        getFaqDatas(key, language)
          .filter(({ question, answer }) =>
            (question + answer).toLowerCase().includes(query.toLowerCase()),
          )
          .map(({ id }) => id);
      const catalog = catalogs[language];
      const [codecStays, updateFails] = [22, 28];
      expect(found(catalog.ME_EX_001)).toEqual([codecStays]);
      expect(found(namedMessages(catalog, language).ME_EX_003)).toContain(updateFails);
    }
  },
);

test.each([
  ['NKP_DAR1', 27, /only from an Android phone.*\n.*firmware 1001 or later/],
  ['NKP_DAR1', 27, /only from an Android phone. The update takes up to 60 minutes/],
  ['NKP_ORB8', 27, /15 minutes on Android and up to 30 minutes on an iPhone/],
  [
    'NKP_ORB8',
    21,
    /aptX Adaptive \/ aptX \/ AAC \/ SBC.*\n.*Customize > Audio > Audio Codecs.*\n.*only on Android/,
  ],
  ['NKP_ORB8', 41, /With firmware 1013 or later/],
  ['NKP_OPA1', 56, /firmware 1003 or later/],
  [
    'NKP_STV1',
    24,
    /“Customize > Product Information > Name”.*\n.*26 characters[\s\S]*firmware 1002/,
  ],
  ['NKP_STV1', 27, /To complete.*USB cable to connect the product to a computer/],
  ['NKP_STV1', 28, /To complete.*USB cable to connect the product to a computer/],
  ['NKP_DAR9', 28, /^((?!computer)[\s\S])*$/],
  ['NKP_STV2', 50, /firmware 1004 or later/],
  ['NKP_DAR6', 43, /in 9 levels/],
  ['NKP_LUN6', 40, /:\n• Equalizer\n• Audio Codecs\n• L\/R Balance Adjustment\nTake/],
  ['NKP_QEN2', 58, /2\. Press the product’s L side button three times quickly/],
])('%s, answer %i says what its record says', (key, id, expected) => {
  expect(getFaqDatas(key, 'en').find((entry) => entry.id === id)?.answer).toMatch(expected);
});

/** Every text of a language, by the way to it. */
const flat = (texts: object, path = ''): [string, string][] =>
  Object.entries(texts).flatMap(([name, value]) =>
    typeof value === 'string' ? [[path + name, value]] : flat(value, `${path}${name}.`),
  );

const textsOf = (language: CatalogCode) =>
  flat({ faq: faqTexts[language], guide: guideTexts[language] });

test.each(catalogCodes.filter((language) => language !== 'en'))(
  '%s has the lines and names the labels that English does, in words of its own',
  (language) => {
    // Where the app searches for a label, a language has to quote it to be found.
    const shape = ([path, text]: [string, string]) => [
      path,
      text.split('\n').length,
      (text.match(/\{(?!ME_024).*?\}/g) ?? []).sort(),
    ];
    expect(textsOf(language).map(shape)).toEqual(textsOf('en').map(shape));

    const english = new Map(textsOf('en'));
    const hasWords = (text: string) => /[a-z]+ [a-z]+/i.test(text.replace(/\{.*?\}/g, ''));
    const same = textsOf(language).filter(
      ([path, text]) => hasWords(text) && text === english.get(path),
    );
    expect(same).toEqual([]);
  },
);
