import type { ReactElement } from 'react';

/** What flows outside the screens ask of the one dialog host. */
export interface ModalDialogHost {
  canAcquireDialogId(): boolean;
  acquireDialogId(): Promise<number>;
  setView(id: number, content: ReactElement): Promise<void>;
  setOnDismissCallback(id: number, callback: () => void): void;
  show(id: number): Promise<void>;
  dismiss(id: number): Promise<void>;
  acquireAndShow(content: ReactElement): Promise<number>;
  dismissAndRelease(id: number): Promise<void>;
  isCurrent(id: number): boolean;
  /** For a flow that goes on when Android takes the screens: the next ones show its dialog again. */
  outliveScreens(id: number): void;
  clear(): void;
}
