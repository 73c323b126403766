import { TextInput, View } from 'react-native';
import { Search1Svg } from '../../../Icons';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../../../Logics/Theme/getColor';
import { isAndroid } from '../../../Utils/Platform';

interface Props {
  placeHolder: string;
  /** Gets the text as it was typed; not called for a blank one. */
  onSearch: (query: string) => void;
  isAsciiKeyboard?: boolean;
}

const asciiKeyboard = () => (isAndroid() ? 'visible-password' : 'ascii-capable');

export const SearchBar = ({ placeHolder, onSearch, isAsciiKeyboard = false }: Props) => (
  <View style={styles.bar}>
    <Search1Svg iconSize={16} color={getColor('$textSecondary')} />
    <TextInput
      role="searchbox"
      aria-label={placeHolder}
      placeholder={placeHolder}
      placeholderTextColor={getColor('$textSecondary')}
      keyboardType={isAsciiKeyboard ? asciiKeyboard() : 'default'}
      maxLength={20}
      clearButtonMode="always"
      returnKeyType="search"
      autoCorrect={false}
      spellCheck={false}
      allowFontScaling={false}
      onSubmitEditing={({ nativeEvent: { text } }) => {
        if (text.trim()) onSearch(text);
      }}
      style={styles.field}
    />
  </View>
);

const styles = EStyleSheetWrapper.create({
  bar: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 20,
    paddingRight: 10,
    backgroundColor: '$backgroundTertiary',
  },
  field: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    paddingVertical: 0,
    paddingHorizontal: 10,
    fontSize: 15,
    color: '$textPrimary',
  },
});
