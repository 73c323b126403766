import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import '../../../simulator/testing/phone';
import { finger } from '../../../simulator/testing/finger';
import { CustomSlider } from './CustomSlider';

type Props = Partial<React.ComponentProps<typeof CustomSlider>>;

async function show(props: Props = {}) {
  const told: Array<number | string> = [];
  const slider = createRef<CustomSlider>();
  await render(
    <CustomSlider
      ref={slider}
      min={-12}
      max={12}
      value={0}
      step={1}
      length={240}
      onSlideStart={() => told.push('start')}
      onChange={(value) => told.push(value)}
      onComplete={(value) => told.push(`end ${value}`)}
      {...props}
    />,
  );
  const thumb = () => screen.getByRole('adjustable');
  const track = thumb().parent?.children[0];
  if (typeof track !== 'object') throw new Error('No track');
  const { length = 240, vertical } = props;
  const layout = vertical ? { width: 4, height: length } : { width: length, height: 4 };
  await fireEvent(track.children[0] as typeof track, 'layout', { nativeEvent: { layout } });
  return { told, slider, thumb, finger: finger(thumb()) };
}

const fiveByFive = { min: -10, max: 10, step: 5, length: 200 };

test.each<[string, Props, Array<[x: number, y: number, fingers?: number]>, Array<number | string>]>(
  [
    ['a tap changes nothing', {}, [], ['start', 'end 0']],
    [
      'whole steps, rounded down',
      {},
      [
        [5, 0],
        [10, 0],
        [-5, 0],
      ],
      ['start', 1, -1, 'end -1'],
    ],
    ['up is more', { vertical: true }, [[0, -30]], ['start', 3, 'end 3']],
    [
      'only multiples of the step',
      fiveByFive,
      [
        [40, 0],
        [50, 0],
        [65, 0],
      ],
      ['start', 5, 'end 5'],
    ],
    ['a jump past the end is dropped', { value: 10 }, [[50, 0]], ['start', 'end 10']],
    [
      'several fingers freeze it',
      {},
      [
        [20, 0],
        [60, 0, 2],
        [70, 0],
      ],
      ['start', 2, 3, 'end 3'],
    ],
    ['no step, no change', { step: 0 }, [[50, 0]], ['start', 'end 0']],
  ],
)('%s', async (_name, props, moves, expected) => {
  const { told, finger: it } = await show(props);
  await it.down();
  for (const move of moves) await it.move(...move);
  await it.up();
  expect(told).toEqual(expected);
});

test('values from outside wait for no drag, and a drag takes none', async () => {
  const { slider, thumb, finger: it } = await show();
  const push = (value: number) => act(async () => slider.current?.setCurrentValue(value));
  await it.down();
  await push(4);
  await it.move(20, 0);
  await push(-12);
  expect(thumb()).toHaveAccessibilityValue({ now: 6 });
  await it.up();
  expect(slider.current?.getCurrentValue()).toBe(6);
  await act(async () => {
    slider.current?.setCurrentValue(99);
    expect(slider.current?.getCurrentValue()).toBe(99);
  });
  expect(slider.current?.getCurrentValue()).toBe(12);
  await act(async () => {
    slider.current?.setCurrentValue(40);
    slider.current?.setSliderRange({ min: 0, max: 32 });
  });
  expect(thumb()).toHaveAccessibilityValue({ now: 32 });
});

test('a drag that the system takes away ends like a release', async () => {
  const { told, slider, finger: it } = await show();
  await it.down();
  await it.move(20, 0);
  await it.takeAway();
  expect(told).toEqual(['start', 2, 'end 2']);
  await act(async () => slider.current?.setCurrentValue(-7));
  expect(slider.current?.getCurrentValue()).toBe(-7);
});

test.each([
  ['up to its end', { value: 11 }, ['start', 12, 'end 12']],
  ['through a long range', { min: -100, max: 100 }, ['start', 10, 'end 10', 'start', 20, 'end 20']],
])('a screen reader steps it %s', async (_name, props, expected) => {
  const { told, thumb } = await show(props);
  const increment = { nativeEvent: { actionName: 'increment' } };
  for (const _twice of [1, 2]) {
    await act(async () => thumb().props.onAccessibilityAction(increment));
  }
  expect(told).toEqual(expected);
});
