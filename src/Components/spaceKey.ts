import type { ViewProps } from 'react-native';

/** Phones leave keyboards to the system. */
export const pressBySpace = (_press?: () => void): ViewProps => ({});
