import type { TextProps } from 'react-native';
import { FittingText } from './FittingText';
import { Text } from './Text';

/** Several words wrap; a single long one takes smaller letters instead of breaking. */
export function UnbrokenText(props: TextProps & { children: string }) {
  return /\s/.test(props.children) ? <Text {...props} /> : <FittingText {...props} />;
}
