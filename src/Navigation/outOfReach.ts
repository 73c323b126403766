import type { ViewProps } from 'react-native';

/** For a view that stays in place while neither screen readers nor a keyboard may get into it. */
export function outOfReach(isOut: boolean): ViewProps {
  // Browsers keep the keyboard out by "inert", a word that the types of the kit leave out.
  const keyboard = { inert: isOut };
  return { ...keyboard, 'aria-hidden': isOut };
}
