/** The catalogue of voice prompts. An id's third digit is the kind, its fourth the language. */
const LANGUAGES = [
  { digit: 1, name: '日本語', localizedName: { en: 'Japanese', jp: '日本語', de: 'Japanisch' } },
  { digit: 2, name: 'English', localizedName: { en: 'English', jp: '英語', de: 'Englisch' } },
  { digit: 3, name: '中文', localizedName: { en: 'Chinese', jp: '中国語', de: 'Chinesisch' } },
];

const KINDS = [
  {
    typeName: { en: 'Standard', jp: '標準', de: 'Standard' },
    description: {
      en: 'A voice tells of power, connection and battery.',
      jp: '電源、接続、バッテリーの状態を音声でお知らせします。',
      de: 'Eine Stimme meldet Einschalten, Verbindung und Akkustand.',
    },
  },
  {
    typeName: { en: 'Detailed', jp: '詳細', de: 'Ausführlich' },
    description: {
      en: 'The voice also names each mode that you switch to.',
      jp: 'モードの切り替えも音声でお知らせします。',
      de: 'Die Stimme nennt auch jeden Modus, in den Sie wechseln.',
    },
  },
];

export const VOICE_PROMPTS = LANGUAGES.flatMap(({ digit, ...language }) =>
  KINDS.map((kind, index) => ({ id: `00${index}${digit}`, ...language, ...kind })),
);
