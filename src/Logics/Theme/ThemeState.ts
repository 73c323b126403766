import { atom } from 'jotai';

/** The name of the theme in use. Never stored: every start chooses anew. */
export const ThemeState = atom('light');
