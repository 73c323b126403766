import type { en } from './en';

export type MessageId = keyof typeof en;

/** All texts of one language. A catalog with an id too few or too many does not compile. */
export type MessageCatalog = Readonly<Record<MessageId, string>>;
