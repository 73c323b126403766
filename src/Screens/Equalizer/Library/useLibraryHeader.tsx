import { useLayoutEffect } from 'react';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { CloseButton } from '../../../Components/Header/CloseButton';
import { Text } from '../../../Components/Text';
import { testId } from '../../../Components/testId';
import { LanguageCode, language, messages } from '../../../Localization/messages';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { deviceHomeHeaderStyle } from '../../../Navigation/headerStyles';
import { goBackSafe, useNavigation } from '../../../Utils/navigation';

/** `toggle` is absent while entries are ticked. */
export function useLibraryHeader(editMode: boolean, toggle: (() => void) | undefined): void {
  const navigation = useNavigation();
  useLayoutEffect(() =>
    navigation.setOptions({
      headerStyle: deviceHomeHeaderStyle(),
      headerTitleAlign: 'left',
      headerTitle: () => (
        <Text
          role="heading"
          numberOfLines={2}
          style={[styles.text, language === LanguageCode.French && styles.small]}
        >
          {editMode ? messages.ME_131_02 : messages.ME_142}
        </Text>
      ),
      headerLeft: editMode
        ? () => null
        : () => <CloseButton onPress={() => goBackSafe(navigation)} style={styles.close} />,
      headerRight: () =>
        toggle && (
          <PressableOpacity
            onPress={toggle}
            testID={testId.equalizerEditMode}
            style={styles.toggle}
          >
            <Text style={[styles.text, styles.bold]}>
              {editMode ? messages.OP_27 : messages.BU_31}
            </Text>
          </PressableOpacity>
        ),
    }),
  );
}

const styles = EStyleSheetWrapper.create({
  text: { fontSize: 15, color: '$textPrimary' },
  small: { fontSize: 13 },
  bold: { fontWeight: '600' },
  close: { marginLeft: 12 },
  toggle: { minHeight: 48, paddingHorizontal: 16, justifyContent: 'center' },
});
