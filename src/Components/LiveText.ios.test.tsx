import '../../simulator/testing/iosPhone';
import { act, render } from '@testing-library/react-native';
import { createRef } from 'react';
import { AccessibilityInfo } from 'react-native';
import { LiveText } from './LiveText';
import { type ToastHandle, ToastObject } from './ToastObject';

const said = () =>
  jest
    .mocked(AccessibilityInfo.announceForAccessibilityWithOptions)
    .mock.calls.splice(0)
    .map(([text]) => text);

test('an iPhone says what shows by itself, and each change of it', async () => {
  const guide = (text: string) => <LiveText>{text}</LiveText>;
  const { rerender } = await render(guide('Look straight ahead'));
  await rerender(guide('Come closer'));
  expect(said()).toEqual(['Look straight ahead', 'Come closer']);

  const toast = createRef<ToastHandle>();
  await rerender(<ToastObject ref={toast} text="Saved" />);
  expect(said()).toEqual([]);
  await act(async () => toast.current?.show());
  expect(said()).toEqual(['Saved']);
});
