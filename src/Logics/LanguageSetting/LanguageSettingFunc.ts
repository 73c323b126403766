import { getDefaultStore } from 'jotai';
import { LanguageCode, language, resetLanguage } from '../../Localization/messages';
import { phone } from '../../Native/phone';
import { logDebugError } from '../../Utils/log';
import { LanguageSettingState } from './LanguageSettingState';
import { LanguageSettingStorage } from './LanguageSettingStorage';

const store = getDefaultStore();

/** Nobody waits for it, so a damaged choice is logged here, and language and cell stay as they are. */
const init = async () => {
  try {
    store.set(LanguageSettingState, await LanguageSettingStorage.load());
  } catch (error) {
    logDebugError(error);
  }
};

const getRefLanguageSetting = () => store.get(LanguageSettingState);

/** The language changes at once, whether or not the choice can be stored. */
const setSetting = (code: string) => {
  store.set(LanguageSettingState, code);
  LanguageSettingStorage.save(code).catch(logDebugError);
};

/** Android goes on with the app when its user has changed the phone's language. */
const followPhone = (onChanged: () => void) => {
  phone().app.addListener((state) => {
    if (state !== 'active' || getRefLanguageSetting() !== LanguageCode.Os) return;
    const before = language;
    resetLanguage();
    if (language !== before) onChanged();
  });
};

export const LanguageSettingFunc = { init, getRefLanguageSetting, setSetting, followPhone };
