import type { en } from './en';

export type MessageId = keyof typeof en;

/**
 * All texts of one language. A catalog with an id too few or too many does not compile. Mapped over the
 * English texts themselves, so that an editor leads from `messages.X` to them.
 */
export type MessageCatalog = { readonly [Id in keyof typeof en]: string };
