import { atom } from 'jotai';
import { LanguageCode } from '../../Localization/LanguageCode';

/** The language that the user chose; "os" follows the phone. */
export const LanguageSettingState = atom<string>(LanguageCode.Os);
