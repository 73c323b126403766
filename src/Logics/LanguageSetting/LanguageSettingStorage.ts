import { LanguageCode } from '../../Localization/LanguageCode';
import { setLanguage } from '../../Localization/messages';
import { getDataWithKey, setDataWithKey } from '../../Utils/storage';

const KEY = 'LanguageSettings';

/** "zh_tw" becomes the language "zh" of the country "tw", "de" the language "de" of "de". */
const apply = (code: string) =>
  setLanguage({
    languageCode: code.slice(0, 2),
    countryCode: code.slice(-2),
    languageTag: '',
    isRTL: false,
  });

function parse(stored: string): string {
  const code: unknown = JSON.parse(stored);
  if (typeof code !== 'string') throw new TypeError(`${KEY} holds no language code: ${stored}`);
  return code;
}

export const LanguageSettingStorage = {
  async load(): Promise<string> {
    const stored = await getDataWithKey(KEY);
    const code = stored === null ? LanguageCode.Os : parse(stored);
    apply(code);
    return code;
  },

  async save(code: string): Promise<void> {
    apply(code);
    await setDataWithKey(JSON.stringify(code), KEY);
  },
};
