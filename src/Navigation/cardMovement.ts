import type { StackCardStyleInterpolator } from '@react-navigation/stack';

type Movements = (routeName: string) => StackCardStyleInterpolator | undefined;

/**
 * The kit moves a covered card by the transition of the card above it. Here each card moves by its own:
 * a home that faded in stays where it is while the menu slides over it. So every card is given the
 * movement of the card that it came over as well.
 */
export function cardMovements(movementOf: Movements) {
  const byCard = new Map<string, StackCardStyleInterpolator>();
  let inFront = '';

  return {
    setInFront: (routeName: string) => {
      inFront = routeName;
    },
    /** Forgets the cards that have left the stack; a long day opens thousands. */
    keepOnly(routes: readonly { key: string }[]) {
      const keys = new Set(routes.map(({ key }) => key));
      for (const key of byCard.keys()) if (!keys.has(key)) byCard.delete(key);
    },
    of({ key, name }: { key: string; name: string }): StackCardStyleInterpolator {
      const known = byCard.get(key);
      if (known) return known;
      const own = movementOf(name);
      const covered = movementOf(inFront);
      const movement: StackCardStyleInterpolator = (props) =>
        // Without the shade that it lays on what is below: that would show where it moves aside.
        props.next ? { ...covered?.(props), overlayStyle: { opacity: 0 } } : (own?.(props) ?? {});
      byCard.set(key, movement);
      return movement;
    },
  };
}
