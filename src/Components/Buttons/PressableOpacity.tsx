import { Pressable, type PressableProps } from 'react-native';

/** Fades while pressed, without Android's click sound. */
export const PressableOpacity = ({ style, ...props }: PressableProps) => (
  <Pressable
    role="button"
    android_disableSound
    {...props}
    style={(state) => [
      typeof style === 'function' ? style(state) : style,
      // A disabled one keeps the fading that its caller drew.
      !props.disabled && { opacity: state.pressed ? 0.2 : 1 },
    ]}
  />
);
