import { phone } from '../../Native/phone';

/** By then the system's question covers the app, or has been answered. */
const UNTIL_SHOWN_MS = 2000;

/**
 * Android asks one question at a time, and refuses another for good before the first is answered. So
 * whoever taps again before it shows waits for the same answer.
 */
export function askedOnce(request: () => Promise<boolean>): () => Promise<boolean> {
  let last: { answer: Promise<boolean>; at: number } | undefined;
  return () => {
    const now = phone().timers.now();
    if (last && Math.abs(now - last.at) < UNTIL_SHOWN_MS) return last.answer;
    const answer = request().finally(() => {
      if (last?.answer === answer) last = undefined;
    });
    last = { answer, at: now };
    return answer;
  };
}
