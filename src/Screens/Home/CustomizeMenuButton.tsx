import { View } from 'react-native';
import { PressableOpacity } from '../../Components/Buttons/PressableOpacity';
import { useHeaderPress } from '../../Components/Header/useHeaderPress';
import { TouchArea } from '../../Components/TouchArea';
import { testId } from '../../Components/testId';
import { CustomizeSvg } from '../../Icons';
import { messages, useLanguage } from '../../Localization/messages';
import { alert_01 } from '../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { useAppTheme } from '../../Logics/Theme/Theme';
import { navigate } from '../../Utils/navigation';
import { useShouldSetList } from '../accessors/useShouldSetList';

/** Opens the device's settings; the dot says that some are still to be made. */
export function CustomizeMenuButton() {
  useAppTheme('CustomizeMenuButton');
  useLanguage();
  const hasOpenSettings = useShouldSetList().length > 0;
  return (
    <PressableOpacity
      aria-label={messages.FU_CU_01}
      onPress={useHeaderPress(() => navigate('Customize'))}
      style={styles.button}
      testID={testId.customize}
    >
      <TouchArea width={50} height={30} />
      <CustomizeSvg iconSize={24} />
      {hasOpenSettings && <View style={styles.dot} />}
    </PressableOpacity>
  );
}

const styles = EStyleSheetWrapper.create({
  button: { width: 50, height: 30, alignItems: 'center', justifyContent: 'center' },
  dot: {
    position: 'absolute',
    top: 0,
    right: 10,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: alert_01,
  },
});
