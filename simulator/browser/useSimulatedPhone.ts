import { useEffect, useReducer } from 'react';
import type { SimulatedPhone } from '../phone/SimulatedPhone';

/** Draws the component again whenever something about the phone changes. */
export function useSimulatedPhone(phone: SimulatedPhone): void {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    const subscription = phone.onChange(redraw);
    return () => subscription.remove();
  }, [phone]);
}
