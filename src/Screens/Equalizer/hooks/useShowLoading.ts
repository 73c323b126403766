import { useCallback, useRef, useState } from 'react';
import { sleep_promise } from '../../../Utils/BackgroundTimer';

export interface BusyOption {
  condition: () => boolean;
  /** How long the device needs after the operation, in milliseconds. */
  extraLoadingTime: number;
}

/**
 * Runs one operation at a time, and stays busy after it for the time of the first option that holds.
 * Where none holds, nothing is guarded. The options of the first draw count.
 */
export function useShowLoading(...given: BusyOption[]) {
  const [options] = useState(given);
  const [needShowLoading, setNeedShowLoading] = useState(false);
  // Two taps can come before the next draw.
  const running = useRef<Promise<boolean>>(undefined);

  /** False when the operation was refused. */
  const doFuncWithLoading = useCallback(
    async (operation: () => Promise<unknown>, forceFirstOption = false): Promise<boolean> => {
      const option = forceFirstOption ? options[0] : options.find(({ condition }) => condition());
      if (!option?.extraLoadingTime) {
        await operation();
        return true;
      }
      if (running.current) return false;
      const run = async () => {
        setNeedShowLoading(true);
        try {
          await operation();
          await sleep_promise(option.extraLoadingTime);
          return true;
        } finally {
          setNeedShowLoading(false);
        }
      };
      running.current = run().finally(() => {
        running.current = undefined;
      });
      return running.current;
    },
    [options],
  );

  /** The same, but waits for the operation that runs, for what must not be refused. */
  const doNextWithLoading: typeof doFuncWithLoading = async (...operation) => {
    while (running.current) await running.current.catch(() => false);
    return doFuncWithLoading(...operation);
  };

  return { needShowLoading, doFuncWithLoading, doNextWithLoading };
}
