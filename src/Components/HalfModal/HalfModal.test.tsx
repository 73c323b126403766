import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { after } from '../../../simulator/testing/after';
import { finger } from '../../../simulator/testing/finger';
import { HalfModal } from './HalfModal';

const told: string[] = [];
const sheet = (props: Partial<React.ComponentProps<typeof HalfModal>> = {}) => (
  <HalfModal
    height={100}
    isShow
    upperLimit={300}
    onMove={(delta) => told.push(`move ${delta}`)}
    onEndMove={(delta) => told.push(`end ${delta}`)}
    {...props}
  />
);
const height = () => StyleSheet.flatten(screen.root?.props.style).height;
const hold = () => {
  if (!screen.root) throw new Error('No sheet');
  return finger(screen.root);
};

beforeEach(() => {
  told.length = 0;
});

test('follows the finger within its limits and rests where its owner says', async () => {
  const view = await render(sheet());
  const it = hold();
  await it.move(3, -7); // a tap that trembles
  await it.move(0, -10); // from here it counts
  await it.move(0, -160);
  await it.move(0, -260);
  expect(height()).toBe(250);
  await view.rerender(sheet({ height: 200 }));
  expect(height()).toBe(250);
  await it.up();
  // On its way, and half a second after the release at rest.
  await after(() => {}, 100);
  expect(height()).toBeGreaterThan(202);
  expect(height()).toBeLessThan(248);
  await after(() => {}, 400);
  expect(height()).toBe(200);
  expect(told).toEqual(['move 0', 'move 150', 'end 250']);
});

test('cannot be drawn up while it is put away', async () => {
  await render(sheet({ isShow: false }));
  await hold().move(0, -50);
  expect(told).toEqual([]);
});

test('leaves every gesture to its content while locked, and two fingers always', async () => {
  await render(sheet({ lockPanResponder: true }));
  await hold().move(0, -50);
  await screen.rerender(sheet());
  await hold().move(0, -50, 2);
  expect(told).toEqual([]);
});

test('a drag that the system takes away ends like a release', async () => {
  await render(sheet());
  const it = hold();
  await it.move(0, -10);
  await it.move(0, -60);
  await it.takeAway();
  await after(() => {});
  expect([height(), told.at(-1)]).toEqual([100, 'end 50']);
});
