/** The app's own colours, for pictures that belong to one of its themes. */
export type Theme = 'light' | 'dark';

export const ink = { light: '#1a1a1a', dark: '#f2f2f2' } as const;
/** Secondary texts: reads on white and on black alike. */
export const grey = '#7f7f7f';
export const yellow = '#f8ea21';
export const orange = '#f39325';
export const red = '#e04641';
export const quiet = { light: '#d3d8d8', dark: '#4a4d4d' } as const;
/** A device's colour that stands out from the theme's background. */
export const bodyOn = { light: 'BK', dark: 'GY' } as const;

export const themes: readonly Theme[] = ['light', 'dark'];
