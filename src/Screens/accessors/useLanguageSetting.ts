import { useAtomValue } from 'jotai';
import { LanguageSettingState } from '../../Logics/LanguageSetting/LanguageSettingState';

/** The user's choice, which may be "os"; `useLanguage` gives the language in use. */
export const useLanguageSetting = () => useAtomValue(LanguageSettingState);
