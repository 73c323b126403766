import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { after } from '../../simulator/testing/after';
import { Folding } from './Folding';

const content = (isOpen: boolean) => <Folding>{isOpen && <Text>Details</Text>}</Folding>;
const height = () => StyleSheet.flatten(screen.root?.props.style)?.height;

test('content unfolds to its own height, and stays until it has folded away', async () => {
  await render(content(false));
  // A stored choice that comes with the screen.
  await screen.rerender(content(true));
  await screen.rerender(content(false));
  expect(screen.root).toBeFalsy();

  await after(() => {}, 1000);
  await screen.rerender(content(true));
  const [inner] = screen.root?.children ?? [];
  if (typeof inner !== 'object') throw new Error('Nothing unfolds');
  await fireEvent(inner, 'layout', { nativeEvent: { layout: { height: 80 } } });
  await after(() => {}, 150);
  expect(height()).toBeGreaterThan(20);
  expect(height()).toBeLessThan(60);
  await after(() => {}, 200);
  expect(height()).toBeUndefined();

  await screen.rerender(content(false));
  await after(() => {}, 150);
  expect(height()).toBeGreaterThan(20);
  expect(screen.queryByRole('text', { name: 'Details' })).toBeNull();
  await after(() => {}, 200);
  expect(screen.root).toBeFalsy();
});
