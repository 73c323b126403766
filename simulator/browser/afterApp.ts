import { type ComponentType, lazy } from 'react';

/** By then the app has drawn its first screen, which shows longer than this. */
const HEAD_START_MS = 300;
const started = new Promise<void>((done) => setTimeout(done, HEAD_START_MS));

/** A part of the page that nobody waits for: it does not hold up the app's start. */
export const afterApp = <Props>(load: () => Promise<{ default: ComponentType<Props> }>) =>
  lazy(async () => {
    await started;
    return load();
  });
