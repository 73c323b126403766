import { StyleSheet } from 'react-native';
import { DotsThreeVirticalSvg } from '../../Icons';
import { useLanguage } from '../../Localization/messages';
import { spoken } from '../../Localization/spoken';
import { useAppTheme } from '../../Logics/Theme/Theme';
import { PressableOpacity } from '../Buttons/PressableOpacity';
import { TouchArea } from '../TouchArea';
import { testId } from '../testId';
import { useHeaderPress } from './useHeaderPress';

const SIZE = 35;

/** Right in a header: opens the screen's menu. */
export function DotsButton({ onPress }: { onPress: () => void }) {
  useAppTheme('DotsButton');
  useLanguage();
  return (
    <PressableOpacity
      aria-label={spoken('more')}
      testID={testId.dotsButton}
      onPress={useHeaderPress(onPress)}
      style={styles.button}
    >
      <TouchArea width={SIZE} height={SIZE} />
      <DotsThreeVirticalSvg iconSize={40} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    width: SIZE,
    height: SIZE,
    marginRight: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
