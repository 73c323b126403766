import { useEffect, useRef, useState } from 'react';
import { NcPersonalizeFunc } from '../../../Logics/DeviceSettings/NcPersonalize/NcPersonalizeFunc';
import { NcSystemResult, NcSystemResultReason } from '../../../Models/SoundTypes';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebugError } from '../../../Utils/log';
import { outcomeOf, useFailureReport, useIsAmbienceSuspended } from '../Ambience/measuring';

export type PersonalizeStatus = 'prepare' | 'queuing' | 'complete' | 'confirm' | 'fail';

/** How long the device stays busy after it has told its result. */
const APPLYING_MS = 12_000;
const RECOVERING_MS = 14_000;

/** One personalization, as its dialog tells it. A closed dialog stops nothing: only `cancel` does. */
export function usePersonalization() {
  const [isOpen, setIsOpen] = useState(false);
  const [status, setStatus] = useState<PersonalizeStatus>('prepare');
  /** A run that was cancelled ends later, and must not move the dialog of the next one. */
  const currentRun = useRef<{ isMeasuring: boolean }>(undefined);
  const isSuspended = useIsAmbienceSuspended();
  const reportFailure = useFailureReport();
  const close = () => setIsOpen(false);
  useEffect(() => {
    if (isSuspended) setIsOpen(false);
  }, [isSuspended]);

  async function quePersonalize(): Promise<void> {
    setStatus('queuing');
    // Its dialog had only been hidden.
    if (currentRun.current?.isMeasuring) return;
    const run = { isMeasuring: true };
    currentRun.current = run;
    const showAfter = async (ms: number, next: PersonalizeStatus) => {
      await sleep_promise(ms);
      if (currentRun.current === run) setStatus(next);
    };

    const [result, reason] = await outcomeOf(NcPersonalizeFunc);
    run.isMeasuring = false;
    if (currentRun.current !== run) return;
    if (result === NcSystemResult.SUCCESS) {
      setStatus('complete');
      await showAfter(APPLYING_MS, 'confirm');
    } else if (result === NcSystemResult.CANCELED) close();
    else if (reason === NcSystemResultReason.NONE) await showAfter(RECOVERING_MS, 'fail');
    else {
      close();
      await reportFailure(reason);
    }
  }

  return {
    isOpen,
    status,
    close,
    open(): void {
      setStatus('prepare');
      setIsOpen(true);
    },
    start(): void {
      if (isOpen && !isSuspended) quePersonalize().catch(logDebugError);
    },
    cancel(): void {
      currentRun.current = undefined;
      NcPersonalizeFunc.cancel().catch(logDebugError);
      close();
    },
  };
}
