import { useEffect, useState } from 'react';
import { CancelSource } from '../../../Logics/Rudi360ra/CancelSource';

function renewable() {
  let handle = new CancelSource();
  return {
    forRun(): CancelSource {
      if (handle.isCanceled) handle = new CancelSource();
      return handle;
    },
    cancel: () => handle.cancel(),
  };
}

/** A handle that ends with the screen; a cancelled one is replaced before the next run. */
export function useCancelSource() {
  const [source] = useState(renewable);
  useEffect(() => source.cancel, [source]);
  return source;
}
