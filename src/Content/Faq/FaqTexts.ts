import type { en } from './texts/en';

/** The questions and answers of one language. One with a line too few or too many does not compile. */
export type FaqTexts = typeof en;

export type Topic = Exclude<keyof FaqTexts, 'notes'>;
