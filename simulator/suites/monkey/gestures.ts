/** What a hand can do with a view, told by the handlers that the view has. */
import type { TestInstance } from 'test-renderer';
import type { AppWindow } from './AppWindow';
import type { Offset } from './layout';
import { pass, type Run } from './Run';
import { seenAt, tapAgain } from './secondTap';
import { isScrollView, send } from './views';

export interface Gesture {
  name: string;
  /** How often, against a tap. */
  weight: number;
  fits(props: TestInstance['props'], view: TestInstance): unknown;
  /** `spot` is where the finger finds the view. */
  make(view: TestInstance, run: Run, window: AppWindow, spot: Offset): Promise<void>;
}

const TEXTS = [
  '',
  ' ',
  'battery',
  'ORB',
  'pairing reset',
  'ノイズ',
  '🎧🎧',
  '$& (.*[ %s \\',
  'A name that is far longer than any device would keep for itself',
];

const isPressable = (props: TestInstance['props']) =>
  props.onClick && props.onStartShouldSetResponder?.();

/** The platform's own switch turns by itself, and tells the app. */
function flip(view: TestInstance): void {
  const { on, value } = view.props;
  send(view, 'onChange', { nativeEvent: { value: !(on ?? value) } });
}

/** Whatever lies there gets it. Answers whether anything has taken it. */
async function tap(
  window: AppWindow,
  spot: Offset,
  ms = 40,
  inside?: TestInstance,
): Promise<boolean> {
  const control = window.controlAt(spot);
  const finger = window.touch(spot, inside);
  await pass(ms);
  finger.lift();
  if (finger.isTakenAway || !control) return false;
  if (isSwitch(control.props)) flip(control);
  return isSwitch(control.props) || finger.isHeldBy(control);
}

async function drag(run: Run, window: AppWindow, start: Offset, reach: number): Promise<void> {
  const finger = window.touch(start);
  for (let step = 0; step < 4; step += 1) {
    await pass(16 + run.moment(400));
    finger.move({
      x: start.x + run.between(-reach, reach),
      y: start.y + run.between(-reach, reach),
    });
  }
  await pass(16 + run.moment(400));
  if (run.chance(0.1)) finger.takeAway();
  else finger.lift();
}

async function slide(view: TestInstance, run: Run): Promise<void> {
  const { minimumValue, maximumValue, step } = view.props;
  let value: number = view.props.value;
  send(view, 'onRNCSliderSlidingStart', { nativeEvent: { value } });
  for (let move = 0; move < 3; move += 1) {
    value = run.between(minimumValue, maximumValue);
    if (step) value = Math.round(value / step) * step;
    send(view, 'onRNCSliderValueChange', { nativeEvent: { value } });
    await pass(16 + run.moment(400));
  }
  send(view, 'onRNCSliderSlidingComplete', { nativeEvent: { value } });
}

/** The list takes the touch from whatever lies on it, and rolls on when it is let go. */
export async function scroll(
  view: TestInstance,
  run: Run,
  window: AppWindow,
  spot: Offset,
): Promise<void> {
  const finger = window.touch(spot);
  await pass(16);
  const list = window.scrolling(view);
  finger.takeAway();
  list.begin();
  for (let move = 0; move < 3; move += 1) {
    list.drag(run.between(-0.3, 0.4));
    await pass(16);
  }
  list.letGo(run.pick([0, 1, run.between(-1, 1)]));
}

async function type(view: TestInstance, run: Run): Promise<void> {
  const text = run.pick(TEXTS).slice(0, view.props.maxLength);
  send(view, 'onFocus', { nativeEvent: {} });
  send(view, 'onChangeText', text);
  await pass(100);
  if (run.chance(0.3)) return;
  for (const handler of ['onSubmitEditing', 'onEndEditing', 'onBlur']) {
    send(view, handler, { nativeEvent: { text } });
  }
}

const isSwitch = (props: TestInstance['props']) =>
  props.accessibilityRole === 'switch' &&
  props.onChange &&
  props.enabled !== false &&
  !props.disabled;

export const TAP: Gesture = {
  name: 'tap',
  weight: 1,
  fits: isPressable,
  async make(_, run, window, spot) {
    const seen = seenAt(window, spot);
    await tap(window, spot, run.pick([20, 40, 80]));
    await tapAgain(window, run, spot, seen, () => tap(window, spot));
  },
};

export const gestures: readonly Gesture[] = [
  TAP,
  {
    name: 'hold',
    weight: 0.08,
    fits: isPressable,
    make: async (_, run, window, spot) => void (await tap(window, spot, 600 + run.moment(3000))),
  },
  {
    name: 'follow',
    weight: 1,
    fits: (props) => props.onPress && !props.disabled,
    make: async (view, _, window, spot) => void (await tap(window, spot, 40, view)),
  },
  {
    name: 'flip',
    weight: 2,
    fits: isSwitch,
    make: async (_, __, window, spot) => void (await tap(window, spot)),
  },
  {
    name: 'drag',
    weight: 1.5,
    fits: (props) => props.onMoveShouldSetResponderCapture,
    make: (_, run, window, spot) => drag(run, window, spot, run.pick([20, 150, 600])),
  },
  {
    // Only on purpose: a frame that must stay inside its picture.
    name: 'nudge',
    weight: 0,
    fits: (props) => props.onMoveShouldSetResponderCapture,
    make: (_, run, window, spot) => drag(run, window, spot, 10),
  },
  {
    name: 'slide',
    weight: 2,
    fits: (props) => props.onRNCSliderValueChange && !props.disabled,
    make: slide,
  },
  {
    name: 'step',
    weight: 0.3,
    fits: (props) => props.onAccessibilityAction && props.accessibilityActions?.length,
    async make(view, run) {
      const { name: actionName } = run.pick<{ name: string }>(view.props.accessibilityActions);
      send(view, 'onAccessibilityAction', { nativeEvent: { actionName } });
    },
  },
  {
    name: 'scroll',
    weight: 0.5,
    fits: ({ scrollEnabled }, view) => isScrollView(view) && scrollEnabled !== false,
    make: scroll,
  },
  {
    name: 'type',
    weight: 3,
    fits: (props) => (props.onChangeText || props.onSubmitEditing) && props.editable !== false,
    make: type,
  },
];
