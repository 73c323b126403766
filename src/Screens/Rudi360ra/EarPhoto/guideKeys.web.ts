import type { Guide } from './cropGuide';

const KEYS: Readonly<Record<string, Partial<Guide>>> = {
  ArrowLeft: { dx: -5 },
  ArrowRight: { dx: 5 },
  ArrowUp: { dy: -5 },
  ArrowDown: { dy: 5 },
  '+': { scale: 1.1 },
  '-': { scale: 1 / 1.1 },
};

/** A keyboard moves the guide by its arrows, and sizes it by plus and minus. */
export const guideKeys = (nudge: (by: Partial<Guide>) => void) => ({
  role: 'application',
  tabIndex: 0,
  onKeyDown(event: { key: string; preventDefault(): void }) {
    const by = KEYS[event.key];
    if (!by) return;
    event.preventDefault();
    nudge(by);
  },
});
