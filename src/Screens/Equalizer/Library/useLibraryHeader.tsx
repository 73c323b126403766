import { useLayoutEffect } from 'react';
import { CloseButton } from '../../../Components/Header/CloseButton';
import { HeaderTextButton } from '../../../Components/Header/HeaderTextButton';
import { testId } from '../../../Components/testId';
import { messages } from '../../../Localization/messages';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { deviceHomeHeaderStyle } from '../../../Navigation/headerStyles';
import { goBackSafe, useNavigation } from '../../../Utils/navigation';

/** `toggle` is absent while entries are ticked. */
export function useLibraryHeader(editMode: boolean, toggle: (() => void) | undefined): void {
  const navigation = useNavigation();
  useLayoutEffect(() =>
    navigation.setOptions({
      headerStyle: deviceHomeHeaderStyle(),

      headerLeft: editMode
        ? () => null
        : () => <CloseButton onPress={() => goBackSafe(navigation)} style={styles.close} />,
      headerRight: () =>
        toggle && (
          <HeaderTextButton
            title={editMode ? messages.OP_27 : messages.BU_31}
            onPress={toggle}
            testId={testId.equalizerEditMode}
          />
        ),
    }),
  );
}

const styles = EStyleSheetWrapper.create({
  close: { marginLeft: 12 },
});
