import type { TextProps } from 'react-native';
import { Text } from './Text';

export interface FittingTextProps extends Omit<TextProps, 'numberOfLines'> {
  /** The smallest part of its size that the text may shrink to; what is still too long is cut off. */
  minimumFontScale?: number;
}

/** One line, in smaller letters where a translation is too long for it. */
export const FittingText = (props: FittingTextProps) => (
  <Text numberOfLines={1} adjustsFontSizeToFit {...props} />
);
