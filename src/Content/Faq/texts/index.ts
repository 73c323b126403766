/*
 * Gathers the FAQ texts of each language into one lookup table keyed by language code.
 */
import type { PerLanguage } from '../../../Localization/LanguageCode';
import type { FaqTexts } from '../FaqTexts';
import { de } from './de';
import { en } from './en';
import { es } from './es';
import { fr } from './fr';
import { it } from './it';
import { jp } from './jp';
import { ko } from './ko';
import { pt } from './pt';
import { ru } from './ru';
import { zh_cn } from './zh_cn';
import { zh_tw } from './zh_tw';

/**
 * Shorthand properties make each import name the language key, so renaming an import also changes
 * the key.
 */
export const faqTexts: PerLanguage<FaqTexts> = { jp, en, de, fr, es, it, ko, ru, pt, zh_cn, zh_tw };
