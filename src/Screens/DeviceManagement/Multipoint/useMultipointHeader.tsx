import { useLayoutEffect } from 'react';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { FittingText } from '../../../Components/FittingText';
import { HeaderBackButton } from '../../../Components/Header/BackButton';
import { DotsButton } from '../../../Components/Header/DotsButton';
import { testId } from '../../../Components/testId';
import { useAppSize } from '../../../Components/useAppSize';
import { LanguageCode } from '../../../Localization/LanguageCode';
import { language, messages, useLanguage } from '../../../Localization/messages';
import { MultipointUtils } from '../../../Logics/DeviceSettings/Multipoint/MultipointUtils';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { useAppTheme } from '../../../Logics/Theme/Theme';
import { NavigationTitleFontSize } from '../../../Utils/Constants';
import { useNavigation } from '../../../Utils/navigation';
import { useConnectedDevice } from '../../accessors/useConnectedDevice';

/** Room for the buttons on both sides; the German word for "Done" is longer than the others. */
const marginOf = (isEditing: boolean) =>
  isEditing && language === LanguageCode.Germany ? 170 : 130;

function Title({ isEditing }: { isEditing: boolean }) {
  useAppTheme('MultipointTitle');
  useLanguage();
  const width = useAppSize().width - marginOf(isEditing);
  return (
    <FittingText role="heading" minimumFontScale={0.75} style={[styles.title, { width }]}>
      {messages.FU_CU_18}
    </FittingText>
  );
}

function HeaderRightButton({ isEditing, onPress }: { isEditing: boolean; onPress: () => void }) {
  useAppTheme('MultipointHeaderButton');
  useLanguage();
  const device = useConnectedDevice();
  if (!device) return null;
  if (MultipointUtils.isSupportState(device) && !isEditing) return <DotsButton onPress={onPress} />;
  return (
    <PressableOpacity
      onPress={onPress}
      testID={testId.multipointManagementEditMode}
      style={styles.button}
    >
      <FittingText style={styles.buttonText}>
        {isEditing ? messages.OP_27 : messages.BU_31}
      </FittingText>
    </PressableOpacity>
  );
}

export function useMultipointHeader(isEditing: boolean, onPress: () => void): void {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () => <Title isEditing={isEditing} />,
      headerLeft: () => (isEditing ? null : <HeaderBackButton />),
      headerRight: () => <HeaderRightButton isEditing={isEditing} onPress={onPress} />,
    });
  }, [navigation, isEditing, onPress]);
}

const styles = EStyleSheetWrapper.create({
  title: {
    fontSize: NavigationTitleFontSize,
    fontWeight: 'bold',
    textAlign: 'center',
    color: '$textPrimary',
  },
  button: { minWidth: 48, maxWidth: 72, minHeight: 48, justifyContent: 'center', paddingRight: 12 },
  buttonText: { fontSize: 15, textAlign: 'right', color: '$textPrimary' },
});
