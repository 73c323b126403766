import type { Subscription } from '../Native/Subscription';

/** Begins to listen to one kind of event. */
type Follow = (onEvent: () => void) => Subscription;

/**
 * Asks the phone for something that it also tells by events. An answer is as old as its question: after an
 * event that came in between it would bring the former state back, so the phone is asked again.
 */
export async function askFollowed<T>(ask: () => Promise<T>, ...events: Follow[]): Promise<T> {
  let isOld = false;
  const subscriptions = events.map((follow) =>
    follow(() => {
      isOld = true;
    }),
  );
  try {
    let answer: T;
    do {
      isOld = false;
      answer = await ask();
    } while (isOld);
    return answer;
  } finally {
    for (const subscription of subscriptions) subscription.remove();
  }
}
