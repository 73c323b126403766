import { showMessageDialog } from '../../../Components/Dialog/showMessageDialog';
import { LanguageCode, language, messages } from '../../../Localization/messages';
import { AppScreen } from '../../../Logics/Alerts/Alerts';
import { logDebugError } from '../../../Utils/log';

/** True when the user leaves without saving. */
export async function showEqEditCancelDialog(): Promise<boolean> {
  const host = AppScreen.modalDialogView;
  if (!host) return false;
  // A bare yes or no to this question is ambiguous in Japanese.
  const [leave, stay] =
    language === LanguageCode.Japanese
      ? (['保存せず終了', '編集を続ける'] as const)
      : ([messages.BU_13, messages.BU_14] as const);
  const id = await host.acquireDialogId();
  const answer = await showMessageDialog(id, {
    title: messages.ME_105,
    message: messages.ME_106,
    button: [
      { title: leave, type: 'negative' },
      { title: stay, type: 'positive' },
    ],
  });
  host.dismissAndRelease(id).catch(logDebugError);
  return answer === 0;
}
