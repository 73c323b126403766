/** What a hand can do with a view, told by the handlers that the view has. */
import type { TestInstance } from 'test-renderer';
import { touchEvents } from '../../testing/touchEvents';
import { pass, type Run } from './Run';

export interface Gesture {
  name: string;
  /** How often, against a tap. */
  weight: number;
  fits(props: TestInstance['props']): unknown;
  make(view: TestInstance, run: Run): Promise<void>;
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

const isShown = ({ type, parent }: TestInstance): boolean =>
  type === '' || (parent !== null && isShown(parent));

/** A view that has gone hears nothing more of the finger that lay on it. */
function send(view: TestInstance, handler: string, event: unknown): unknown {
  return isShown(view) ? view.props[handler]?.(event) : undefined;
}

function fingerOn(view: TestInstance) {
  const { event, last } = touchEvents();
  const target = { measure() {} };
  const touch = (handler: string, x = last.x, y = last.y, fingers = 1) => {
    const { nativeEvent, touchHistory } = event(x, y, fingers);
    const place = { pageX: x, pageY: y, locationX: 10, locationY: 10 };
    return send(view, handler, {
      nativeEvent: { ...nativeEvent, ...place },
      touchHistory,
      target,
      currentTarget: target,
      dispatchConfig: { registrationName: handler },
      persist() {},
      stopPropagation() {},
    });
  };
  const lift = (isTakenAway = false) => {
    touch('onResponderEnd', last.x, last.y, 0);
    touch(isTakenAway ? 'onResponderTerminate' : 'onResponderRelease', last.x, last.y, 0);
  };
  return { touch, lift };
}

async function press(view: TestInstance, ms: number): Promise<void> {
  const { touch, lift } = fingerOn(view);
  touch('onResponderGrant');
  await pass(ms);
  lift();
}

const isPressable = (props: TestInstance['props']) =>
  props.onClick && props.onStartShouldSetResponder?.();

async function drag(view: TestInstance, run: Run, reach: number): Promise<void> {
  const { touch, lift } = fingerOn(view);
  const takes = (phase: string, x: number, y: number) =>
    touch(`on${phase}ShouldSetResponderCapture`, x, y) ||
    touch(`on${phase}ShouldSetResponder`, x, y);
  let isHeld = false;
  for (let step = 0; step < 5; step += 1) {
    const [x, y] = step ? [run.between(-reach, reach), run.between(-reach, reach)] : [0, 0];
    if (isHeld) touch('onResponderMove', x, y);
    else if (takes(step ? 'Move' : 'Start', x, y)) {
      isHeld = true;
      touch('onResponderGrant');
    }
    await pass(16 + run.moment(400));
  }
  if (isHeld) lift(run.chance(0.1));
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

async function scroll(view: TestInstance, run: Run): Promise<void> {
  const [width, height] = [390, 300];
  const pages = run.pick([0, 1, 2, run.between(0, 2)]);
  const { horizontal } = view.props;
  const nativeEvent = {
    contentOffset: horizontal ? { x: pages * width, y: 0 } : { x: 0, y: pages * height },
    contentSize: horizontal ? { width: 3 * width, height } : { width, height: 3 * height },
    layoutMeasurement: { width, height },
    velocity: { x: 0, y: 0 },
  };
  for (const phase of ['ScrollBeginDrag', 'Scroll', 'ScrollEndDrag', 'MomentumScrollEnd']) {
    send(view, `on${phase}`, { nativeEvent, timeStamp: Date.now() });
    await pass(16);
  }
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

export const TAP: Gesture = {
  name: 'tap',
  weight: 1,
  fits: isPressable,
  make: (view) => press(view, 40),
};

export const gestures: readonly Gesture[] = [
  TAP,
  {
    name: 'double tap',
    weight: 0.12,
    fits: isPressable,
    async make(view, run) {
      await press(view, 20);
      await pass(run.moment(200));
      if (isPressable(view.props)) await press(view, 20);
    },
  },
  {
    name: 'hold',
    weight: 0.08,
    fits: isPressable,
    make: (view, run) => press(view, 600 + run.moment(3000)),
  },
  {
    name: 'follow',
    weight: 1,
    fits: (props) => props.onPress && !props.disabled,
    make: async (view) => void send(view, 'onPress', { nativeEvent: {} }),
  },
  {
    name: 'flip',
    weight: 2,
    fits: (props) =>
      props.accessibilityRole === 'switch' &&
      props.onChange &&
      props.enabled !== false &&
      !props.disabled,
    make: async (view) =>
      void send(view, 'onChange', { nativeEvent: { value: !(view.props.on ?? view.props.value) } }),
  },
  {
    name: 'drag',
    weight: 1.5,
    fits: (props) => props.onMoveShouldSetResponderCapture,
    make: (view, run) => drag(view, run, run.pick([20, 150, 600])),
  },
  {
    // Only on purpose: a frame that must stay inside its picture.
    name: 'nudge',
    weight: 0,
    fits: (props) => props.onMoveShouldSetResponderCapture,
    make: (view, run) => drag(view, run, 10),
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
    fits: (props) => props.scrollEnabled !== false && (props.onScroll || props.onMomentumScrollEnd),
    make: scroll,
  },
  {
    name: 'type',
    weight: 3,
    fits: (props) => (props.onChangeText || props.onSubmitEditing) && props.editable !== false,
    make: type,
  },
];
