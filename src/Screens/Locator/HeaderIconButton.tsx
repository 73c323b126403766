import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { ImageButton } from '../../Components/Buttons/ImageButton';
import type { IconProps } from '../../Icons/icon';
import { getColor, useAppTheme } from '../../Logics/Theme/Theme';

interface Props {
  Icon: ComponentType<IconProps>;
  label: string;
  onPress: () => void;
}

const SIZE = 44;

/** For the right end of a header. */
export function HeaderIconButton({ Icon, label, onPress }: Props) {
  useAppTheme('HeaderIconButton');
  return (
    <ImageButton
      aria-label={label}
      imageSource={<Icon iconSize={24} color={getColor('$textPrimary')} />}
      width={SIZE}
      height={SIZE}
      style={styles.button}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    width: SIZE,
    height: SIZE,
    marginRight: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
