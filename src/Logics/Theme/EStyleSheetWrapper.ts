import { SharedStyleSheet } from './SharedStyleSheet';

/** How screens and widgets make their styles: once, when the unit loads. */
export const EStyleSheetWrapper = { create: SharedStyleSheet.create };
