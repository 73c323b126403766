import { getDefaultStore } from 'jotai';
import { transparent } from './colors';
import { ThemeState } from './ThemeState';
import { findTheme, type ThemeRecord } from './themes';

/** The colour of the current theme. Ask while drawing: a copy in a constant keeps its old theme. */
export const getColor = (key: keyof ThemeRecord): string =>
  findTheme(getDefaultStore().get(ThemeState))?.[key] ?? transparent;
