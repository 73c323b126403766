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
let lastRequest = 0;

/**
 * Shows a content under an id that the caller holds. The host refuses one while it draws another, and
 * a flow's last word must not get lost behind a progress view: so they take turns, and the newest wins.
 */
export async function drawDialog(dialogId: number, content: ReactElement): Promise<void> {
  const host = hostOf(dialogId);
  lastRequest += 1;
  const request = lastRequest;
  const isNewest = () => request === lastRequest;
  await inTurn(() => (isNewest() ? host.setView(dialogId, content) : undefined));
  if (isNewest()) await host.show(dialogId);
}

/** Keeps the id. A content that still waits for its turn does not bring the dialog back. */
export async function hideDialog(dialogId: number): Promise<void> {
  const host = hostOf(dialogId);
  lastRequest += 1;
  await host.dismiss(dialogId);
}
