import { BackgroundTimer } from '../Utils/BackgroundTimer';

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
