import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { EStyleSheetWrapper } from '../Logics/Theme/EStyleSheetWrapper';
import { PressableOpacity } from './Buttons/PressableOpacity';
import { useControlName } from './controlName';
import { Pressable } from './pressables';
import { TouchArea } from './TouchArea';

interface Group {
  /** Of the selected button. */
  id: number;
  onValueChange: (id: number) => void;
}

const RadioButtonContext = createContext<Group>({ id: -1, onValueChange: () => {} });

export function RadioButtonGroup({ id, onValueChange, children }: Group & { children: ReactNode }) {
  const group = useMemo(() => ({ id, onValueChange }), [id, onValueChange]);
  return <RadioButtonContext value={group}>{children}</RadioButtonContext>;
}

interface Props {
  id: number;
  disable?: boolean;
  touchable?: boolean;
  style?: StyleProp<ViewStyle>;
  testId?: string;
  /** What a screen reader says; in a cell, the cell's title. */
  'aria-label'?: string;
}

export function RadioButton({
  id,
  disable = false,
  touchable = true,
  style,
  testId = '',
  'aria-label': ownName,
}: Props) {
  const group = useContext(RadioButtonContext);
  const name = useControlName(ownName);
  const isSelected = group.id === id;
  return (
    <PressableOpacity
      role="radio"
      aria-checked={isSelected}
      aria-disabled={disable}
      aria-label={name}
      disabled={disable || !touchable}
      onPress={() => !isSelected && group.onValueChange(id)}
      style={style}
      testID={testId}
    >
      <TouchArea width={RING} height={RING} />
      <View style={[styles.ring, isSelected && styles.disc, disable && styles.disabled]}>
        {isSelected && <View style={styles.dot} />}
      </View>
    </PressableOpacity>
  );
}

interface RowProps extends Pick<Props, 'id' | 'disable' | 'style'> {
  children: ReactNode;
}

/** Around a radio button and what it stands for: a tap anywhere on it chooses. */
export function RadioRow({ id, disable = false, style, children }: RowProps) {
  const group = useContext(RadioButtonContext);
  return (
    <Pressable
      // Keyboards and screen readers have the radio button.
      accessible={false}
      tabIndex={-1}
      android_disableSound
      disabled={disable}
      onPress={() => group.id !== id && group.onValueChange(id)}
      style={style}
    >
      {children}
    </Pressable>
  );
}

const RING = 20;

const styles = EStyleSheetWrapper.create({
  ring: {
    width: RING,
    height: RING,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: RING / 2,
    borderColor: '$textSecondary',
  },
  disc: { borderWidth: 0, backgroundColor: '$componentPrimary' },
  disabled: { opacity: 0.5 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '$backgroundPrimary' },
});
