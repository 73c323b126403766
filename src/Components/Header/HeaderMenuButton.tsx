import type { StyleProp, ViewStyle } from 'react-native';
import { UtilitySvg } from '../../Icons';
import { messages, useLanguage } from '../../Localization/messages';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { getThemeAsset, hasVariant, useAppTheme } from '../../Logics/Theme/Theme';
import { navigate } from '../../Utils/navigation';
import { ImageButton } from '../Buttons/ImageButton';
import { testId } from '../testId';
import { useHeaderPress } from './useHeaderPress';

interface Props {
  style?: StyleProp<ViewStyle>;
  onPressEvent?: () => void;
}

export function HeaderMenuButton({ style, onPressEvent }: Props) {
  useAppTheme('HeaderMenuButton');
  useLanguage();
  const openMenu = useHeaderPress(() => {
    navigate('Menu');
    onPressEvent?.();
  });
  const icon = hasVariant('replaceHomeHeaderIcon') ? (
    getThemeAsset('lun7_gx_icon')
  ) : (
    <UtilitySvg iconSize={24} />
  );
  return (
    <ImageButton
      aria-label={messages.BU_12}
      imageSource={icon}
      width={SIZE}
      height={SIZE}
      resizeMode="center"
      style={[styles.button, style]}
      testId={testId.menu}
      onPress={openMenu}
    />
  );
}

/** For screens without a header; takes no room in their layout. */
export const HeaderlessMenuButton = () => <HeaderMenuButton style={styles.alone} />;

const SIZE = 32;

const styles = EStyleSheetWrapper.create({
  button: {
    width: SIZE,
    height: SIZE,
    marginLeft: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  alone: { alignSelf: 'flex-start', marginLeft: 16, marginTop: 16, marginBottom: -48, zIndex: 1 },
});
