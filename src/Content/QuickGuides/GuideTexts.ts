import type { en } from './texts/en';

/** The pages of one language. */
export type GuideTexts = typeof en;

export type GuidePage = keyof GuideTexts;
