import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from './Text';

interface Props {
  /** In place of the dot. */
  sign?: ReactNode;
  textStyle: StyleProp<TextStyle>;
  children: string;
}

/** A point of a list: all of its lines stand beside the dot. */
export const Bullet = ({ sign, textStyle, children }: Props) => (
  <View style={styles.row}>
    <View aria-hidden style={styles.sign}>
      {sign ?? <Text style={textStyle}>・</Text>}
    </View>
    <Text style={[textStyle, styles.text]}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { alignSelf: 'stretch', flexDirection: 'row', gap: 4 },
  sign: { width: 21, alignItems: 'center' },
  text: { flex: 1 },
});
