import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { AutoScrollText } from './AutoScrollText';

const TITLE = 'A song whose title is longer than any phone is wide';

/** Running through its place, a text follows itself. */
const copies = () => screen.getAllByText(TITLE, { includeHiddenElements: true }).length;

test('a long text rests while the phone asks for less motion', async () => {
  jest.mocked(AccessibilityInfo.isReduceMotionEnabled).mockResolvedValueOnce(true);
  await render(<AutoScrollText text={TITLE} textStyle={{}} />);
  expect(copies()).toBe(1);

  const [, changed] = jest.mocked(AccessibilityInfo.addEventListener).mock.lastCall ?? [];
  await act(async () => (changed as (isLess: boolean) => void)(false));
  const text = screen.getByText(TITLE);
  await fireEvent(text, 'layout', { nativeEvent: { layout: { width: 600 } } });
  const window = text.parent?.parent;
  if (window) await fireEvent(window, 'layout', { nativeEvent: { layout: { width: 200 } } });
  expect(copies()).toBe(2);
});
