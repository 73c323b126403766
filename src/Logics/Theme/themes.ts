export type BaseTheme = 'light' | 'dark';

/** The dollar signs let a style name a field as its value. */
export interface ThemeRecord {
  $theme: string;
  $baseTheme: BaseTheme;
  $statusBar: 'default' | 'light-content';
  $backgroundPrimary: string;
  $backgroundSecondary: string;
  $backgroundTertiary: string;
  $surfacePrimary: string;
  $surfaceSecondary: string;
  $surfaceTertiary: string;
  $textPrimary: string;
  $textSecondary: string;
  $textTertiary: string;
  $componentPrimary: string;
  $componentSecondary: string;
  $componentTertiary: string;
  $headerColor: string;
  $highlight: string;
}

export const lightTheme: ThemeRecord = {
  $theme: 'light',
  $baseTheme: 'light',
  $statusBar: 'default',
  $backgroundPrimary: '#FFFFFF',
  $backgroundSecondary: '#f1f4f4',
  $backgroundTertiary: '#ededed',
  $surfacePrimary: '#FFFFFF',
  $surfaceSecondary: '#d3d8d8',
  $surfaceTertiary: '#f2f2f2',
  $textPrimary: '#1a1a1a',
  $textSecondary: '#7f7f7f',
  $textTertiary: '#4d4d4d',
  $componentPrimary: '#191a1a',
  $componentSecondary: '#7B7F7F',
  $componentTertiary: '#4a4d4d',
  $headerColor: '#d3d8d8',
  $highlight: '#FFFF7A',
};

export const darkTheme: ThemeRecord = {
  $theme: 'dark',
  $baseTheme: 'dark',
  $statusBar: 'light-content',
  $backgroundPrimary: '#191a1a',
  $backgroundSecondary: '#303333',
  $backgroundTertiary: '#252525',
  $surfacePrimary: '#303333',
  $surfaceSecondary: '#4a4d4d',
  $surfaceTertiary: '#c1c1c1',
  $textPrimary: '#f2f2f2',
  $textSecondary: '#7f7f7f',
  $textTertiary: '#a3a3a3',
  $componentPrimary: '#f1f4f4',
  $componentSecondary: '#7B7F7F',
  $componentTertiary: '#9EA3A3',
  $headerColor: '#303333',
  $highlight: '#808000',
};

const wakatake: ThemeRecord = {
  ...lightTheme,
  $theme: 'zizazazu',
  $surfacePrimary: '#BFE3BE',
  $surfaceSecondary: '#CBEEAC',
  $surfaceTertiary: '#c1c1c1',
  $textPrimary: '#000000',
  $textTertiary: '#4DA14C',
  $componentPrimary: '#499948',
  $componentSecondary: '#BFE3BE',
  $componentTertiary: '#51A950',
};

/** The themes of the four GX editions of LUN7 differ in name only; pictures hang on the name. */
const galaxion = ['galaxionQ1', 'galaxionQ4', 'galaxionQ3', 'galaxionQ2'].map(
  ($theme): ThemeRecord => ({ ...darkTheme, $theme }),
);

export const themes: readonly ThemeRecord[] = [lightTheme, darkTheme, wakatake, ...galaxion];

export const findTheme = (name: string) => themes.find(({ $theme }) => $theme === name);
