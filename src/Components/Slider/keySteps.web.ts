const KEYS: Readonly<Record<string, number>> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
};

/** Keyboards step a slider by its arrow keys. */
export const keySteps = (step: (steps: number) => void) => ({
  onKeyDown(event: { key: string; preventDefault(): void }) {
    const steps = KEYS[event.key];
    if (!steps) return;
    event.preventDefault();
    step(steps);
  },
});
