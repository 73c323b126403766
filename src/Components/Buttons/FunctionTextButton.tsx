import { alert_01, transparent } from '../../Logics/Theme/colors';
import { getColor, isDark } from '../../Logics/Theme/Theme';
import { TextButton, type TextButtonProps } from './TextButton';

interface Props extends TextButtonProps {
  type?: 'primary' | 'secondary' | 'secondaryLowTone' | 'destructive';
  fontsize?: number;
  minWidth?: number;
}

const outlineColors = {
  secondary: () => getColor('$componentPrimary'),
  secondaryLowTone: () => getColor('$componentSecondary'),
  destructive: () => alert_01,
};

function look(type: NonNullable<Props['type']>) {
  if (type === 'primary') {
    return {
      body: {
        backgroundColor: getColor('$componentPrimary'),
        borderColor: transparent,
        borderWidth: isDark() ? 1 : 0,
      },
      title: { color: getColor('$backgroundPrimary') },
    };
  }
  const color = outlineColors[type]();
  return { body: { backgroundColor: transparent, borderColor: color }, title: { color } };
}

/** The button of screens: filled for the main action, outlined for the others. */
export function FunctionTextButton({
  type = 'primary',
  fontsize = 14,
  minWidth,
  bodyStyle,
  titleStyle,
  ...props
}: Props) {
  const { body, title } = look(type);
  return (
    <TextButton
      {...props}
      bodyStyle={[body, minWidth !== undefined && { minWidth }, bodyStyle]}
      titleStyle={[{ fontSize: fontsize }, title, titleStyle]}
    />
  );
}
