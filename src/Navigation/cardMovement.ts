import type { StackCardStyleInterpolator, StackNavigationOptions } from '@react-navigation/stack';

type OptionsOf = (routeName: string) => StackNavigationOptions;

/**
 * The kit moves a covered card by the transition of the card above it. Here each card moves by its own:
 * a home that faded in stays where it is while the menu slides over it. So every card is given the
 * movement of the card that it came over as well.
 */
export function cardMovements(optionsOf: OptionsOf) {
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
      const { cardStyleInterpolator: own, detachPreviousScreen } = optionsOf(name);
      // What stays in sight under a dialog stays in its place.
      const covered =
        detachPreviousScreen === false ? undefined : optionsOf(inFront).cardStyleInterpolator;
      const movement: StackCardStyleInterpolator = (props) =>
        // Without the shade that it lays on what is below: that would show where it moves aside.
        props.next ? { ...covered?.(props), overlayStyle: { opacity: 0 } } : (own?.(props) ?? {});
      byCard.set(key, movement);
      return movement;
    },
  };
}
