import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { sliderValue } from '../../../../simulator/testing/user';
import { ValueSlider, type ValueSliderHandle } from './ValueSlider';

async function show() {
  const told: string[] = [];
  const handle = createRef<ValueSliderHandle>();
  await render(
    <ValueSlider
      ref={handle}
      aria-label="Level"
      titles={Array(10).fill('')}
      defaultValue={2}
      stepless
      onSliderChange={(position) => told.push(`at ${position}`)}
      onSlidingCompleted={(position) => told.push(`end ${position}`)}
    />,
  );
  const [track] = screen.container.queryAll(({ type }) => type === 'RNCSlider');
  if (!track) throw new Error('No track');
  const send = (event: string, value = 0) =>
    fireEvent(track, `RNCSlider${event}`, { nativeEvent: { value } });
  const setValue = (position: number) => act(async () => handle.current?.setValue(position));
  return { told, send, setValue };
}

test('a drag tells whole positions and the nearest one at its end, whatever is set meanwhile', async () => {
  const { told, send, setValue } = await show();
  await send('SlidingStart');
  for (const position of [2.5, 3, 4.6]) await send('ValueChange', position);
  await setValue(3);
  await send('SlidingComplete');
  expect([told, sliderValue('Level')]).toEqual([['at 3', 'end 5'], 5]);
});

test('a touch without a move ends on the position that was set last', async () => {
  const { told, send, setValue } = await show();
  await setValue(7);
  await send('SlidingStart');
  await send('SlidingComplete');
  expect(told).toEqual(['end 7']);
});
