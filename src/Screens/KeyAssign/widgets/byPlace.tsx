import { Fragment, type ReactNode } from 'react';

/** Draws a list whose entries have no key but their place: ids repeat, and some have none. */
export const byPlace = <T,>(list: readonly T[], draw: (entry: T) => ReactNode) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: the entries hold no state
  list.map((entry, place) => <Fragment key={place}>{draw(entry)}</Fragment>);
