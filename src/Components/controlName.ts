import { createContext, useContext } from 'react';

/** A row lends its title to the control inside it, which has no text of its own for screen readers. */
export const ControlNameContext = createContext<string | undefined>(undefined);

export function useControlName(own?: string): string | undefined {
  const rowTitle = useContext(ControlNameContext);
  return own ?? rowTitle;
}
