import type { ViewProps } from 'react-native';
import type { Guide } from './cropGuide';

/** A phone has no keys that could move the guide. */
export const guideKeys = (_nudge: (by: Partial<Guide>) => void): ViewProps => ({});
