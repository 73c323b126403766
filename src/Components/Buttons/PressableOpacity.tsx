import type { PressableProps } from 'react-native';
import { Pressable } from '../pressables';
import { pressBySpace } from '../spaceKey';

interface Props extends Omit<PressableProps, 'onPress'> {
  onPress?: (() => void) | undefined;
}

/** Fades while pressed, without Android's click sound. */
export const PressableOpacity = ({ style, role = 'button', ...props }: Props) => (
  <Pressable
    {...(role !== 'button' && !props.disabled && pressBySpace(props.onPress))}
    role={role}
    android_disableSound
    {...props}
    style={(state) => [
      typeof style === 'function' ? style(state) : style,
      // A disabled one keeps the fading that its caller drew.
      !props.disabled && { opacity: state.pressed ? 0.2 : 1 },
    ]}
  />
);
