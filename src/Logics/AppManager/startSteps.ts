import { logDebug, logDebugError } from '../../Utils/log';

export interface StartStep {
  name: string;
  run: () => unknown;
  /** The next step does not wait for this one. */
  inBackground?: boolean;
}

/** One failing step must not keep the app from its device: at every start it would fail again. */
export async function attempt({ name, run }: StartStep): Promise<void> {
  try {
    await run();
  } catch (error) {
    logDebug(`start: ${name} failed`);
    logDebugError(error);
  }
}

/** One after another; each may rely on those before it. */
export async function runSteps(steps: readonly StartStep[]): Promise<void> {
  for (const step of steps) {
    const done = attempt(step);
    if (!step.inBackground) await done;
  }
}
