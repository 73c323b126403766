const KEYS: Readonly<Record<string, number>> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  PageUp: 10,
  PageDown: -10,
  Home: Number.NEGATIVE_INFINITY,
  End: Number.POSITIVE_INFINITY,
};

/** Keyboards step a slider by these keys. */
export const keySteps = (step: (steps: number) => void) => ({
  onKeyDown(event: { key: string; preventDefault(): void }) {
    const steps = KEYS[event.key];
    if (!steps) return;
    event.preventDefault();
    step(steps);
  },
});
