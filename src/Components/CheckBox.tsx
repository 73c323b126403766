import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { CheckBoxSvg } from '../Icons';
import { EStyleSheetWrapper } from '../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../Logics/Theme/Theme';
import { PressableOpacity } from './Buttons/PressableOpacity';
import { useControlName } from './controlName';
import { Text } from './Text';
import { TouchArea } from './TouchArea';
import { testId } from './testId';

interface Props {
  checked?: boolean;
  size?: number;
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  color?: string;
  /** Leaves the touches below it to the buttons there. */
  isOverButtons?: boolean;
  /** The caller changes `checked`. Without it the box only shows its state. */
  onPress?: () => void;
}

export function CheckBox({
  checked = false,
  size = 30,
  text = '',
  textStyle,
  style,
  color = getColor('$componentPrimary'),
  isOverButtons = false,
  onPress,
}: Props) {
  const name = useControlName(text || undefined);
  return (
    <PressableOpacity
      role="checkbox"
      aria-checked={checked}
      aria-label={name}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.row, style]}
      testID={testId.checkbox}
    >
      <TouchArea height={size} width={text ? undefined : size} shift={isOverButtons ? -7 : 0} />
      <CheckBoxSvg
        type={checked ? 'check-box' : 'check-box-outline-blank'}
        iconSize={size}
        color={color}
      />
      {text !== '' && <Text style={[styles.text, textStyle]}>{text}</Text>}
    </PressableOpacity>
  );
}

const styles = EStyleSheetWrapper.create({
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: 15 },
  text: { marginLeft: 5, flexShrink: 1, fontSize: 15 },
});
