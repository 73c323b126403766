import type { TextProps } from 'react-native';
import { FittingText } from './FittingText';
import { Text } from './Text';

/** Japanese and Chinese have no blanks, and wrap between any two signs. */
const ASIAN_PHRASE = /[\u3040-\u9fff]{11}/;

/** Several words wrap; a single long one takes smaller letters instead of breaking. */
export function UnbrokenText(props: TextProps & { children: string }) {
  const mayWrap = /\s/.test(props.children) || ASIAN_PHRASE.test(props.children);
  return mayWrap ? <Text {...props} /> : <FittingText {...props} />;
}
