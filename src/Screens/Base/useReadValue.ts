import { useState } from 'react';
import { useMountEffect } from '../../Components/useMountEffect';
import { logDebugError } from '../../Utils/log';

/** A value that takes its time to be read; `initial` until then. One that is set meanwhile is newer, and stays. */
export function useReadValue<T extends string | number | boolean>(
  read: () => Promise<T>,
  initial: T,
): [value: T, set: (value: T) => void] {
  const [value, setValue] = useState<T>();
  useMountEffect(() => {
    read().then((stored) => setValue((newer) => newer ?? stored), logDebugError);
  });
  return [value ?? initial, setValue];
}
