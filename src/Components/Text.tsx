import type { ComponentProps } from 'react';
import { Text as KitText, StyleSheet, type TextProps } from 'react-native';
import { LanguageCode, language } from '../Localization/messages';
import { phone } from '../Native/phone';
import { isAndroid } from '../Utils/Platform';

const tallLanguages: readonly LanguageCode[] = [
  LanguageCode.Japanese,
  LanguageCode.ChinaSimplified,
  LanguageCode.ChinaTraditional,
  LanguageCode.Korean,
];

/** Since Android 9 the lines of Asian texts stand so close that their characters are cut off. */
function tallLine(style: TextProps['style']) {
  if (!isAndroid() || phone().osVersion < 28 || !tallLanguages.includes(language)) return undefined;
  const { fontSize } = StyleSheet.flatten(style) ?? {};
  return { lineHeight: typeof fontSize === 'number' ? fontSize * 1.5 : 20 };
}

/** The text of every screen: black and of normal weight, and the phone's font size leaves it alone. */
export function Text({ style, ...props }: ComponentProps<typeof KitText>) {
  return (
    <KitText
      allowFontScaling={false}
      // By "aria-hidden" alone, an iPhone hides what is in a text, and reads the text.
      accessible={props['aria-hidden'] ? false : undefined}
      {...props}
      style={[styles.text, style, tallLine(style)]}
    />
  );
}

const styles = StyleSheet.create({ text: { color: 'black', fontWeight: '400' } });
