import { View } from 'react-native';

interface Props {
  size?: number;
  axis?: 'vertical' | 'horizontal';
  /** Tinted, to be seen while laying out a screen. */
  preview?: boolean;
}

export const Spacer = ({ size = 16, axis, preview = false }: Props) => (
  <View
    style={{
      width: axis === 'vertical' ? 0 : size,
      height: axis === 'horizontal' ? 0 : size,
      ...(preview && { backgroundColor: 'rgba(255, 0, 0, 0.5)' }),
    }}
  />
);
