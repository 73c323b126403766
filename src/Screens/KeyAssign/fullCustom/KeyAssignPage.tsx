import { type ReactNode, useCallback, useState } from 'react';
import { ActionSheet, type ActionSheetItem } from '../../../Components/ActionSheet';
import { DotsButton } from '../../../Components/Header/DotsButton';
import { testId } from '../../../Components/testId';
import { messages } from '../../../Localization/messages';
import { confirmSetting } from '../../../Logics/Alerts/confirmSetting';
import { Page } from '../../Base/Page';
import { useHeaderRight } from '../../Base/useHeaderRight';

export type MenuEntry = Omit<ActionSheetItem, 'id' | 'bottomLine'>;

export const confirmReset = (message: string) =>
  confirmSetting({ message, yes: messages.BU_29, no: messages.Button_Cancel, isDestructive: true });

export const resetEntry = (reset: () => unknown): MenuEntry => ({
  text: messages.OP_61_01,
  destructive: true,
  testId: testId.resetKeyAssign,
  onPress: async () => (await confirmReset(messages.ME_203_02)) && reset(),
});

/** A key-assign screen with a menu behind the dots of its header. */
export function KeyAssignPage({
  menu,
  children,
}: {
  menu: readonly MenuEntry[];
  children: ReactNode;
}) {
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  useHeaderRight(useCallback(() => <DotsButton onPress={() => setIsMenuOpen(true)} />, []));

  const content = menu.map((entry, id) => ({
    ...entry,
    id,
    bottomLine: true,
    onPress() {
      setIsMenuOpen(false);
      return entry.onPress();
    },
  }));
  return (
    <Page title={messages.FU_CU_04}>
      {children}
      <ActionSheet
        visible={isMenuOpen}
        content={content}
        onTouchOverlayLayer={() => setIsMenuOpen(false)}
      />
    </Page>
  );
}
