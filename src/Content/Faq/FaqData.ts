import { catalogs } from '../../Localization/catalogs';
import type { CatalogCode, PerLanguage } from '../../Localization/LanguageCode';
import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';
import { keysOf } from '../../Utils/keysOf';
import { type ContentTable, keyedModels } from '../ContentTable';
import { fillIn } from '../fillIn';
import { perLanguage } from '../perLanguage';
import { speaker } from './conditions';
import type { FaqEntry } from './FaqEntry';
import type { Topic } from './FaqTexts';
import { factsOf, versionText } from './facts';
import { faqTexts } from './texts';
import { type Rule, speakerTopics, topics } from './topics';

const SHORT_SPEAKER_LIST = 6;

/** The topics that a language has for this kind of model, each with its id. */
function numberedTopics(model: DeviceModelInfo, language: CatalogCode): [Topic, number][] {
  if (speaker(model)) {
    const isWhole = language === 'jp' || language === 'zh_tw';
    const list = isWhole ? speakerTopics : speakerTopics.slice(0, SHORT_SPEAKER_LIST);
    return list.map((topic, index) => [topic, index + 1]);
  }
  return (
    keysOf(topics)
      // The app leads to the parts in Japanese only.
      .filter((topic) => topic !== 'parts' || language === 'jp')
      .map((topic) => [topic, topics[topic].id])
  );
}

function entriesOf(model: DeviceModelInfo, language: CatalogCode): FaqEntry[] {
  const texts = faqTexts[language];
  const catalog = catalogs[language];
  const facts = factsOf(model, catalog);

  return numberedTopics(model, language).flatMap(([topic, id]) => {
    const { when, lines: conditions, since }: Rule = topics[topic];
    if (when && !when(model)) return [];
    const { question, ...parts } = texts[topic];
    const lines = Object.entries<string>(parts)
      .filter(([name]) => conditions?.[name]?.(model) ?? true)
      .map(([, line]) => line);

    const firmware = since?.(model) ?? 0;
    if (firmware > 0) lines.push(texts.notes.since);
    // The button that opens the customize menu bears no name.
    const namesCustomize = lines.some((line) => /\{(audio:|system:|FU_CU_01)/.test(line));
    if (namesCustomize && topic !== 'settings') lines.push(texts.notes.customize);

    const filled = (text: string) =>
      fillIn(text, model, catalog, { ...facts, since: versionText(firmware) });
    return { id, question: filled(question), answer: filled(`${lines.join('\n')}\n`) };
  });
}

/** A list is put together when it is first read. Models with their FAQ on the web have no row. */
export const FaqData: ContentTable<PerLanguage<readonly FaqEntry[]>> = {
  version: '120',
  data: Object.fromEntries(
    keyedModels()
      .filter(([, model]) => !model.hasWebFaq)
      .map(([key, model]) => [key, perLanguage((language) => entriesOf(model, language))]),
  ),
};
