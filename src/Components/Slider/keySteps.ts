import type { ViewProps } from 'react-native';

/** Phones step a slider by accessibility actions. */
export const keySteps = (_step: (steps: number) => void): ViewProps => ({});
