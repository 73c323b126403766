import type { ReactElement } from 'react';
import { AppScreen } from '../../Logics/Alerts/Alerts';
import type { ModalDialogHost } from '../../Logics/Alerts/ModalDialogHost';
import { takingTurns } from '../../Utils/takingTurns';

export function hostOf(dialogId: number): ModalDialogHost {
  const host = AppScreen.modalDialogView;
  if (!host?.isCurrent(dialogId)) throw new Error('invalid dialog id');
  return host;
}

const inTurn = takingTurns();
let openPage: DialogPage | undefined;

/**
 * What one step of a flow shows in the dialog whose id the flow holds: a question, a result, or all views
 * of a transfer. The next page, or a hidden dialog, ends it, and whatever it still draws goes nowhere.
 */
export class DialogPage {
  private newest: ReactElement | undefined;

  constructor(private readonly dialogId: number) {
    hostOf(dialogId);
    openPage = this;
  }

  /** The host refuses a content while it draws another one, so they take turns, and the newest wins. */
  async draw(content: ReactElement): Promise<void> {
    if (openPage !== this) return;
    const { dialogId } = this;
    hostOf(dialogId);
    this.newest = content;
    const isDue = () => openPage === this && this.newest === content;
    // Android may have changed the screens, and the host with them, between any two steps.
    await inTurn(() => (isDue() ? hostOf(dialogId).setView(dialogId, content) : undefined));
    if (isDue()) await hostOf(dialogId).show(dialogId);
  }
}

/** A page of a single content. */
export const drawDialog = async (dialogId: number, content: ReactElement): Promise<void> =>
  new DialogPage(dialogId).draw(content);

/** Keeps the id for the flow's next page. */
export async function hideDialog(dialogId: number): Promise<void> {
  const host = hostOf(dialogId);
  openPage = undefined;
  await host.dismiss(dialogId);
}
