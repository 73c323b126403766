import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { EStyleSheetWrapper } from '../Logics/Theme/EStyleSheetWrapper';
import { PressableOpacity } from './Buttons/PressableOpacity';
import { createRightArrow } from './createRightArrow';
import { searchResultHighlight } from './searchResultHighlight';
import { Text } from './Text';

interface Props {
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  /** A search word to mark in the title. */
  highlight?: string | undefined;
  icon?: ReactNode;
  /** Stands at the right end in place of the arrow. */
  value?: string | undefined;
  onPress: () => void;
  testId?: string;
}

/** A row of a list that leads somewhere. */
export const LinkRow = ({ title, titleStyle, highlight, icon, value, onPress, testId }: Props) => (
  <PressableOpacity style={styles.row} onPress={onPress} testID={testId}>
    {icon}
    <Text numberOfLines={3} style={[styles.title, styles.letters, titleStyle]}>
      {highlight ? searchResultHighlight(title, highlight, styles.letters) : title}
    </Text>
    {value === undefined ? (
      createRightArrow(styles.arrow)
    ) : (
      <Text style={styles.value}>{value}</Text>
    )}
    <View style={styles.line} />
  </PressableOpacity>
);

const styles = EStyleSheetWrapper.create({
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 20,
  },
  title: { flex: 1 },
  letters: { fontSize: 15, lineHeight: 21, color: '$textPrimary' },
  arrow: { marginRight: -10 },
  value: { fontSize: 15, textAlign: 'right', color: '$textSecondary' },
  line: {
    position: 'absolute',
    left: 20,
    right: 0,
    bottom: 0,
    height: 0.5,
    backgroundColor: '$surfaceSecondary',
  },
});
