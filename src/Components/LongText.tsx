import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from './Text';

interface Props {
  text: string;
  style: StyleProp<TextStyle>;
}

/**
 * A text of many pages, paragraph by paragraph: an iPhone cannot draw a single one that is higher than
 * 16384 pixels, and leaves its place empty.
 */
export function LongText({ text, style }: Props) {
  const { lineHeight = 20 } = StyleSheet.flatten(style) ?? {};
  // Split by a group, the empty lines stand at the odd places.
  return text
    .trimEnd()
    .split(/\n(\n+)/)
    .map((part, place) =>
      place % 2 === 1 ? (
        // biome-ignore lint/suspicious/noArrayIndexKey: the parts have no other identity
        <View key={place} style={{ height: part.length * lineHeight }} />
      ) : (
        // biome-ignore lint/suspicious/noArrayIndexKey: the parts have no other identity
        <Text key={place} style={style}>
          {part}
        </Text>
      ),
    );
}
