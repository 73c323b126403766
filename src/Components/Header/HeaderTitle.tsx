import { Orbitron_900Black } from '@expo-google-fonts/orbitron/900Black';
import { useFonts } from 'expo-font';
import { useEffect, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { useLanguage } from '../../Localization/messages';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { useAppTheme } from '../../Logics/Theme/Theme';
import { phone } from '../../Native/phone';
import { NavigationTitleFontSize } from '../../Utils/Constants';
import { Text } from '../Text';
import { useAppSize } from '../useAppSize';
import { HEADER_TEXT_WIDTH } from './HeaderTextButton';

interface Props {
  title: string;
  /** A word stands at the right of the header, in place of a sign. */
  isBesideText?: boolean;
}

interface TitleTextProps extends Props {
  /** What stands there by now. */
  shown?: string;
  style?: StyleProp<TextStyle>;
}

const LETTER_WIDTH = 9.4;

/** The letters of the longer line, where a title is broken in two as evenly as its blanks allow. */
function longerLineOf(title: string): number {
  const breaks = [...title.matchAll(/ /g)].map(({ index }) => index);
  if (breaks.length === 0) return title.length / 2;
  return Math.min(...breaks.map((at) => Math.max(at, title.length - at - 1)));
}

function TitleText({ title, isBesideText, shown = title, style }: TitleTextProps) {
  useAppTheme('HeaderTitle');
  useLanguage();
  const width = useAppSize().width - 2 * (isBesideText ? HEADER_TEXT_WIDTH : 50);
  const isCramped = isBesideText && longerLineOf(title) * LETTER_WIDTH > width;
  return (
    <Text
      role="heading"
      aria-label={title}
      numberOfLines={isCramped ? 3 : 2}
      style={[styles.title, { width }, isCramped && styles.small, style]}
    >
      {shown}
    </Text>
  );
}

export const HeaderTitle = (props: Props) => <TitleText {...props} style={styles.bold} />;

const TYPING_MS = 400;
const EDITION_FONT = 'GalaxionDisplay-Heavy';

/** Types the title out, letter by letter. */
export const TypeWriterHeaderTitle = ({ title }: Props) => <Typed key={title} title={title} />;

function Typed({ title }: Props) {
  useFonts({ [EDITION_FONT]: Orbitron_900Black });
  const letters = [...title];
  const [count, setCount] = useState(0);
  const isTyping = count < letters.length;
  useEffect(() => {
    if (!isTyping) return;
    const { setInterval, clearInterval } = phone().timers;
    const timer = setInterval(() => setCount((typed) => typed + 1), TYPING_MS);
    return () => clearInterval(timer);
  }, [isTyping]);
  return (
    <TitleText title={title} shown={letters.slice(0, count).join('')} style={styles.edition} />
  );
}

const styles = EStyleSheetWrapper.create({
  title: { fontSize: NavigationTitleFontSize, textAlign: 'center', color: '$textPrimary' },
  small: { fontSize: 13, lineHeight: 14 },
  bold: { fontWeight: 'bold' },
  edition: { fontFamily: EDITION_FONT },
});
