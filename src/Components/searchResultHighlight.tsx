import type { ReactElement } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { getColor } from '../Logics/Theme/Theme';
import { escapeRegExp } from '../Utils/Converters';
import { Text } from './Text';

/** The pieces of the text, for a `Text` around them, with every occurrence of the word marked. */
export function searchResultHighlight(
  text: string | undefined,
  word: string | undefined,
  style?: StyleProp<TextStyle>,
): ReactElement[] {
  if (!text || !word) return [<Text key="empty" />];
  const mark = { backgroundColor: getColor('$highlight') };
  // Split by a group, the occurrences stand at the odd places.
  return text.split(new RegExp(`(${escapeRegExp(word)})`, 'i')).map((piece, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: pieces have no other identity
    <Text key={place} style={[style, place % 2 === 1 && mark]}>
      {piece}
    </Text>
  ));
}
