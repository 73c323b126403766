const editions = ['galaxionQ1', 'galaxionQ2', 'galaxionQ3', 'galaxionQ4'];

/** What an edition theme changes beyond colours, with the themes that do. */
export const themeVariants = {
  replaceHomeImage: editions,
  replaceHomeHeaderIcon: editions,
  replaceHomeBackground: editions,
  needSettingCardBackground: editions,
  changeBatteryTextColor: ['galaxionQ2'],
  needBatteryTextShadow: ['galaxionQ2'],
  changeCodecTextColor: ['galaxionQ2'],
  needCodecTextShadow: ['galaxionQ1'],
  replaceSoundscapeIcon: editions,
  needReplaceNotificationBar: editions,
  changeHeaderFont: editions,
} as const satisfies Record<string, readonly string[]>;

export type ThemeVariant = keyof typeof themeVariants;
