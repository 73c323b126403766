import type { StackCardInterpolationProps } from '@react-navigation/stack';
import { Animated } from 'react-native';
import { cardMovements } from './cardMovement';
import { optionsOf } from './routeOptions';

const movements = cardMovements(optionsOf);

interface Moment {
  current?: number;
  next?: number;
  inverted?: number;
}

/** Distance from the resting place, and opacity, on a screen 100 wide. */
function styleOf(card: string, { current = 1, next, inverted = 1 }: Moment) {
  const at = (progress: number) => ({ progress: new Animated.Value(progress) });
  const style = movements.of({ key: card, name: card })({
    current: at(current),
    next: next === undefined ? undefined : at(next),
    inverted: new Animated.Value(inverted),
    layouts: { screen: { width: 100, height: 200 } },
  } as unknown as StackCardInterpolationProps);
  const { transform = [], opacity } = JSON.parse(JSON.stringify(style.cardStyle));
  const moved = transform.map(({ translateX }: { translateX: number }) => translateX);
  return { x: moved.reduce((sum: number, x: number) => sum + x, 0), opacity };
}

test.each([
  ['Customize', { current: 0 }, { x: 100 }],
  ['Customize', { current: 0.5 }, { x: 50 }],
  ['Customize', { current: 1.2 }, { x: 0 }],
  ['Customize', { current: 0, inverted: -1 }, { x: -100 }],
  ['Menu', { current: 0 }, { x: -100 }],
  ['DeviceHome', { current: 0.25 }, { x: 0, opacity: 0.25 }],
])('%s comes in at %j', (card, moment, expected) => {
  expect(styleOf(card, moment)).toEqual(expected);
});

// The kit asks the card above for the movement of the one below it.
test.each([
  ['Customize', 'VpType', -30],
  ['Customize', 'HomeEdit', -30],
  ['DeviceHome', 'Menu', 0],
  ['Menu', 'Help', 100],
])('%s moves by its own transition when %s covers it', (below, above, x) => {
  movements.setInFront(below);
  const card = { key: `${above} over ${below}`, name: above };
  movements.of(card);
  movements.setInFront(above);
  expect(styleOf(card.key, { next: 1 }).x).toBeCloseTo(x);
});

test('a card keeps its movement for as long as it is in the stack', () => {
  const stays = { key: 'stays', name: 'Menu' };
  const goes = { key: 'goes', name: 'Menu' };
  const [kept, left] = [movements.of(stays), movements.of(goes)];
  movements.keepOnly([stays]);
  expect(movements.of(stays)).toBe(kept);
  expect(movements.of(goes)).not.toBe(left);
});
