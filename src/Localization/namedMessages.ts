import { joinSentencesIn } from './joinSentencesIn';
import { type CatalogCode, LanguageCode } from './LanguageCode';
import type { LegalTexts } from './legalTexts';
import type { MessageCatalog } from './MessageCatalog';
import { renamedMessages } from './renamedMessages';

/** Mapped over the table, so that an editor leads from a name to its id. */
type Renamed = { [Name in keyof typeof renamedMessages]: string };

const renamed = (catalog: MessageCatalog) =>
  Object.fromEntries(
    Object.entries(renamedMessages).map(([name, id]) => [name, catalog[id]]),
  ) as Renamed;

const lines = (...texts: string[]) => texts.join('\n');

const joined = (catalog: MessageCatalog, language: CatalogCode) => ({
  CONFIRM_MESSAGE_CHANGE_MODE: `${catalog.ME_136} \n${catalog.ME_138}`,
  DIALOG_MESSAGE_CHANGE_MODE: `${catalog.ME_139} \n${catalog.ME_138}`,
  IN_SHUTTER_LEFT: joinSentencesIn(language, catalog.RA_26, catalog.RA_21_02),
  IN_SHUTTER_RIGHT: joinSentencesIn(language, catalog.RA_26, catalog.RA_21_03),
  VP_UPDATE_INFO_ERROR: `${catalog.ME_198_02} ${catalog.ME_198_01}`,
  MISPLACE_ALERT_FREQUENCY_NOTE: lines(catalog.OP_87_01, catalog.OP_87_02, catalog.OP_87_03),
  MISPLACE_ALERT_DESCRIPTION: lines(
    catalog.ME_249_01,
    catalog.ME_249_02,
    catalog.ME_249_03,
    catalog.ME_249_04,
  ),
  KeyAssign_Modes: ['A', 'B', 'C', 'D', 'E'].map((letter) => `${catalog.OP_08} ${letter}`),
  KeyAssign_Description1: [catalog.OP_09_01, catalog.OP_09_02, catalog.ME_119_03],
  KeyAssignDescriptionV2: [catalog.ME_119_01, catalog.ME_119_02, catalog.ME_119_03],
});

/** The languages whose text for "can be added" is too long for the multipoint header. */
const ADD_IS_SHORTER: readonly CatalogCode[] = [
  LanguageCode.Germany,
  LanguageCode.Italy,
  LanguageCode.Portugal,
  LanguageCode.Russia,
];

/** The word for firmware that finds the matching entries of the FAQ. */
const firmwareSearchWords: Partial<Record<CatalogCode, string>> = {
  ru: 'прошивки',
  it: 'firmware',
  pt: 'firmware',
  de: 'firmware',
  fr: 'firmware',
  es: 'firmware',
};

function chosenByLanguage(catalog: MessageCatalog, language: CatalogCode) {
  const isJapanese = language === LanguageCode.Japanese;
  return {
    DebugSettingsTitle: isJapanese ? '開発用設定' : 'Developer Mode',
    GOOGLE_ASSISTANT_LINK: isJapanese
      ? 'Google アシスタントの設定へ移動'
      : 'Go to Google Assistant settings',
    ALEXA: language === LanguageCode.Spain ? 'Alexa de Amazon' : 'Amazon Alexa',
    TIMER_START: isJapanese ? 'スタート' : catalog.BU_09,
    ADDED_IN_CUSTOMIZE: ADD_IS_SHORTER.includes(language) ? catalog.BU_41 : catalog.ME_174,
    ME_EX_003: firmwareSearchWords[language] ?? catalog.ME_024,
  };
}

export const legalMessages = (texts: LegalTexts | undefined, language: CatalogCode) => ({
  FW_UPDATE_CAUTION: texts?.fwUpdateCaution[language] ?? '',
  PRIVACY_POLICY: texts?.privacyPolicy[language] ?? '',
  PRIVACY_POLICY_VERSION: texts?.privacyPolicyVersion ?? '',
  EULA_VERSION: texts?.eulaVersion ?? '',
});

/** The texts that screens read by a name instead of an id of the catalog. */
export const namedMessages = (
  catalog: MessageCatalog,
  language: CatalogCode,
  legalTexts?: LegalTexts,
) =>
  // With a fifth argument, the result would lose its type.
  Object.assign(renamed(catalog), joined(catalog, language), chosenByLanguage(catalog, language), {
    ...legalMessages(legalTexts, language),
    SS_01_05: 'GX Sound',
  });
