import type { StyleProp, ViewStyle } from 'react-native';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { Text } from '../Text';
import { PressableOpacity } from './PressableOpacity';

interface Props {
  title: string;
  onPress: () => void;
  /** The way past something, such as "Later". */
  isQuiet?: boolean;
  /** In place of the theme's. */
  color?: string;
  fontSize?: number;
  testID?: string;
  align?: 'left' | 'center' | 'right';
  role?: 'button' | 'link';
  style?: StyleProp<ViewStyle>;
}

const PLACES = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;

/** Underlined words, for what matters less than the buttons around it. */
export const LinkButton = ({
  title,
  isQuiet,
  color,
  fontSize = 14,
  align = 'center',
  style,
  ...button
}: Props) => (
  <PressableOpacity {...button} style={[styles.area, { alignSelf: PLACES[align] }, style]}>
    <Text
      style={[
        styles.title,
        isQuiet && styles.quiet,
        !!color && { color },
        { fontSize, textAlign: align },
      ]}
    >
      {title}
    </Text>
  </PressableOpacity>
);

const styles = EStyleSheetWrapper.create({
  area: { minWidth: 48, minHeight: 48, justifyContent: 'center' },
  title: { lineHeight: 20, textDecorationLine: 'underline', color: '$textPrimary' },
  quiet: { color: '$textTertiary' },
});
