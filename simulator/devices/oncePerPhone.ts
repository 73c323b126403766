import type { SimulatedPhone } from '../phone/SimulatedPhone';

/** Native modules that share one link to a device are made together. */
export function oncePerPhone<T>(make: (phone: SimulatedPhone) => T): (phone: SimulatedPhone) => T {
  const made = new WeakMap<SimulatedPhone, { value: T }>();
  return (phone) => {
    const known = made.get(phone) ?? { value: make(phone) };
    made.set(phone, known);
    return known.value;
  };
}
