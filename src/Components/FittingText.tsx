import type { TextProps } from 'react-native';
import { Text } from './Text';

/** One line, in smaller letters where a translation is too long for it. */
export const FittingText = (props: Omit<TextProps, 'numberOfLines'>) => (
  <Text numberOfLines={1} adjustsFontSizeToFit {...props} />
);
