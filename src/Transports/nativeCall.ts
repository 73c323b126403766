import { BackgroundTimer } from '../Utils/BackgroundTimer';
import { logDebugError } from '../Utils/log';

interface Limit {
  timeoutMs: number;
  /** Names the call in the error. */
  name?: string;
  onTimeout?: () => void;
}

/** Waits for a native call that gives its result directly, but no longer than the limit allows. */
export function limitNativeCall<T>(
  call: () => Promise<T>,
  { timeoutMs, name, onTimeout }: Limit,
): Promise<T> {
  return new Promise((resolve, reject) => {
    const timer = BackgroundTimer.setTimeout(() => {
      onTimeout?.();
      reject(new Error(name ? `timeout ${name}` : 'command timeout'));
    }, timeoutMs);
    const answered = async () => {
      try {
        return await call();
      } finally {
        BackgroundTimer.clearTimeout(timer);
      }
    };
    answered().then(resolve, reject);
  });
}

/** Tells how connecting ended. To the caller a failure is a link that did not come up. */
export function tellOutcome(
  connecting: Promise<boolean>,
  done: (connected: boolean) => void,
): void {
  connecting
    .catch((error) => {
      logDebugError(error);
      return false;
    })
    .then(done)
    .catch(logDebugError);
}
