import { resetLanguage } from '../../src/Localization/messages';
import { phone } from './phone';

/** The phone's language changes, and the texts of an app that was not started follow. */
export function speak(languageTag: string): void {
  phone.setLanguages(languageTag);
  resetLanguage();
}
