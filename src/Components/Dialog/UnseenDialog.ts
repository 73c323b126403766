import type { ReactElement } from 'react';
import { setAppScreen } from '../../Logics/Alerts/Alerts';
import type { ModalDialogHost } from '../../Logics/Alerts/ModalDialogHost';

const refuse = async () => {
  throw new Error('Invalid State');
};

/**
 * The dialog of a flow that goes on while the app has no screens: what the flow shows here, the next
 * screens draw.
 */
export class UnseenDialog implements ModalDialogHost {
  content: ReactElement | undefined;
  isShown = false;
  onDismiss: (() => void) | undefined;

  constructor(readonly id: number) {}

  canAcquireDialogId = () => false;
  acquireDialogId = refuse;
  acquireAndShow = refuse;
  isCurrent = (id: number) => id === this.id;
  outliveScreens = () => {};

  async setView(_id: number, content: ReactElement): Promise<void> {
    this.content = content;
  }

  setOnDismissCallback(_id: number, callback: () => void): void {
    this.onDismiss = callback;
  }

  async show(): Promise<void> {
    this.isShown = true;
  }

  async dismiss(): Promise<void> {
    const { onDismiss } = this;
    this.isShown = false;
    this.onDismiss = undefined;
    onDismiss?.();
  }

  async dismissAndRelease(id: number): Promise<void> {
    if (this.isCurrent(id)) this.clear();
  }

  clear(): void {
    setAppScreen({});
    void this.dismiss();
  }
}
