import type { Adjustable } from './adjustable';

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

/** Screen readers of a browser turn a slider by its keys. */
export const adjustable = (props: Adjustable) => ({
  tabIndex: props.isDisabled ? -1 : 0,
  role: 'slider',
  'aria-label': props.name,
  'aria-disabled': props.isDisabled ?? false,
  'aria-valuemin': props.min,
  'aria-valuemax': props.max,
  'aria-valuenow': props.now,
  'aria-valuetext': props.text,
  'aria-orientation': props.isUpright ? 'vertical' : 'horizontal',
  onKeyDown(event: { key: string; preventDefault(): void }) {
    const steps = KEYS[event.key];
    if (!steps) return;
    event.preventDefault();
    props.onStep(steps);
  },
});
