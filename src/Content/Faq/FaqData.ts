import type { ContentTable, InLanguages } from '../ContentTable';
import type { FaqEntry } from './FaqEntry';

export const FaqData: ContentTable<InLanguages<readonly FaqEntry[]>> = { version: '120', data: {} };
