import type { StyleProp, ViewStyle } from 'react-native';
import { CloseSvg } from '../../Icons';
import { messages, useLanguage } from '../../Localization/messages';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { useAppTheme } from '../../Logics/Theme/Theme';
import { navigate, popSafe, useNavigation } from '../../Utils/navigation';
import type { PlainRoute } from '../../Utils/RouteName';
import { Pressable } from '../pressables';
import { TouchArea } from '../TouchArea';
import { testId } from '../testId';
import { useHeaderPress } from './useHeaderPress';

interface Props {
  onPress: () => void;
  size?: number;
  /** In place of filling the parent. */
  style?: StyleProp<ViewStyle>;
}

export function CloseButton({ onPress, size = 30, style = styles.filling }: Props) {
  useAppTheme('CloseButton');
  useLanguage();
  return (
    <Pressable
      role="button"
      aria-label={messages.BU_23}
      onPress={onPress}
      testID={testId.close}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    >
      <TouchArea width={size} height={size} />
      <CloseSvg iconSize={size} />
    </Pressable>
  );
}

const CommonCloseButton = ({ onPress }: Pick<Props, 'onPress'>) => (
  <CloseButton onPress={onPress} size={32} style={styles.common} />
);

/** Closes the screen, and those below it that belong to it. */
export function PopCloseButton({ popCount }: { popCount: number }) {
  const navigation = useNavigation();
  return <CommonCloseButton onPress={() => popSafe(navigation, popCount)} />;
}

/** Goes back to a screen further down. */
export function PopToCloseButton({ screen }: { screen: PlainRoute }) {
  return <CommonCloseButton onPress={useHeaderPress(() => navigate(screen))} />;
}

const styles = EStyleSheetWrapper.create({
  filling: { flex: 1, alignItems: 'center', justifyContent: 'center', marginRight: 10 },
  common: { marginRight: 10 },
  pressed: { opacity: 0.4 },
});
