import { render, screen } from '@testing-library/react-native';
import { EulaTexts } from '../Content/Legal/LegalTexts';
import { keysOf } from '../Utils/keysOf';
import { LongText } from './LongText';

const text = EulaTexts.ios.data;

test.each(keysOf(text))('no part of the licence is too high for an iPhone: %s', async (code) => {
  await render(<LongText text={text[code]} style={{ lineHeight: 20 }} />);
  const parts = screen.getAllByText(/./).map((part) => part.props.children as string);
  expect(parts.join()).toBe(text[code].trimEnd().replace(/\n\n+/g, ','));
  // On the narrowest phone a line holds 35 letters, and 250 lines are 15,750 pixels high.
  expect(Math.max(...parts.map((part) => part.length))).toBeLessThan(35 * 250);
});
