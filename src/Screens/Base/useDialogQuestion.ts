import { useEffect, useRef } from 'react';
import { showMessageDialog } from '../../Components/Dialog/showMessageDialog';
import { AppScreen } from '../../Logics/Alerts/Alerts';
import { logDebugError } from '../../Utils/log';

interface Question {
  title: string;
  message: string;
  yes: string;
  no: string;
  /** A yes loses something, so the no is the button that stands out. */
  isDestructive?: boolean;
}

const release = (id: number) =>
  AppScreen.modalDialogView?.dismissAndRelease(id).catch(logDebugError);

/** Asks in the app's dialog. The question ends with its screen, which a lost link closes, as a no. */
export function useDialogQuestion(): (question: Question) => Promise<boolean> {
  const asking = useRef<{ isScreenThere: boolean; id?: number }>({ isScreenThere: true }).current;
  useEffect(() => {
    asking.isScreenThere = true;
    return () => {
      asking.isScreenThere = false;
      if (asking.id !== undefined) void release(asking.id);
    };
  }, [asking]);

  return async ({ title, message, yes, no, isDestructive = false }) => {
    const id = await AppScreen.modalDialogView?.acquireDialogId();
    if (id === undefined) return false;
    asking.id = id;
    const button = [
      { title: yes, type: isDestructive ? 'negative' : 'positive' },
      { title: no, type: isDestructive ? 'positive' : 'negative' },
    ] as const;
    try {
      return (
        asking.isScreenThere && (await showMessageDialog(id, { title, message, button })) === 0
      );
    } finally {
      void release(id);
    }
  };
}
