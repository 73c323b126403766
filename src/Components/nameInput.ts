import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { Keyboard, type TextInput, type TextInputProps } from 'react-native';

/** In UTF-16 units, which is how the devices store a name. */
export const MAX_NAME_LENGTH = 15;

/** The field for the name of an equalizer or a timer: a longer text is refused whole. Spread `field` over the input. */
export function useNameInput(text: string, setText: (text: string) => void) {
  const ref = useRef<ComponentRef<typeof TextInput>>(null);
  const [isActive, setActive] = useState(false);
  const [isTooLong, setTooLong] = useState(false);
  const [isKeyboardUp, setKeyboardUp] = useState(false);

  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => setKeyboardUp(true));
    const hidden = Keyboard.addListener('keyboardDidHide', () => {
      setKeyboardUp(false);
      setActive(false);
      // Android's back key hides the keyboard and leaves the focus.
      ref.current?.blur();
    });
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);

  const changeActive = (active: boolean) => () => {
    setActive(active);
    setTooLong(false);
  };

  const field = {
    value: text,
    returnKeyType: 'done',
    clearButtonMode: 'while-editing',
    allowFontScaling: false,
    onChangeText(next: string) {
      setTooLong(next.length > MAX_NAME_LENGTH);
      if (next.length <= MAX_NAME_LENGTH) setText(next);
    },
    onFocus: changeActive(true),
    onBlur: changeActive(false),
    onSubmitEditing: changeActive(false),
    // The key chooses its next stop before the field lets go, and would pass the buttons that wait.
    onKeyPress({ nativeEvent }) {
      if (nativeEvent.key === 'Tab') setActive(false);
    },
  } satisfies TextInputProps;

  return { field: { ...field, ref }, isActive, isTooLong, isKeyboardUp, end: changeActive(false) };
}
