/** What the kit asks of its native side, which the library's mocks leave out. */
import { Image, ScrollView, Text, View } from 'react-native';
import type { TestInstance } from 'test-renderer';
import { clock } from '../../testing/phone';
import { outside } from './outside';

/** What the kit does not hand out. */
export const insideOfKit = (path: string) => require(`react-native/${path}`);

/** As in a release, where the kit also asks for the native side of its views. */
export function beRelease(): void {
  Object.assign(globalThis, { __DEV__: false, IS_REACT_ACT_ENVIRONMENT: false });
  Object.assign(insideOfKit('Libraries/Components/View/ViewNativeComponent'), {
    Commands: { hotspotUpdate() {}, setPressed() {} },
  });
  Object.assign(insideOfKit('Libraries/ReactNative/RendererProxy'), {
    findNodeHandle: () => 1,
    findHostInstance_DEPRECATED: () => ({}),
    dispatchCommand() {},
  });
}

interface Moved {
  props: object;
  moved?: { props: object; style: Record<string, unknown> };
}

/** The style that an animation has given the view since it was drawn. */
export function movedStyleOf(view: TestInstance): Record<string, unknown> | undefined {
  if (view.props.collapsable !== false) return undefined;
  const component: Moved | undefined = view.unstable_fiber?.return?.stateNode;
  const moved = component?.moved;
  return moved?.props === component?.props ? moved?.style : undefined;
}

interface MockedScreen {
  setNativeProps?: jest.Mock<void, [{ activityState?: number }]>;
  drawn?: { props: object; calls: number };
}

/** A screen that comes into sight again is there from the first frame on, and not only when it rests. */
export function activityOf(view: TestInstance): unknown {
  const { activityState } = view.props;
  if (activityState === undefined) return undefined;
  const component: MockedScreen | undefined = view.unstable_fiber?.return?.stateNode;
  const calls = component?.setNativeProps?.mock?.calls;
  if (!component || !calls) return activityState;
  if (component.drawn?.props !== view.props) {
    component.drawn = { props: view.props, calls: calls.length };
  }
  return calls.length > component.drawn.calls
    ? (calls.at(-1)?.[0].activityState ?? activityState)
    : activityState;
}

interface ScrollState {
  offset: { x: number; y: number };
  isRolling?: boolean;
}

interface ScrollComponent {
  props: { contentOffset?: ScrollState['offset'] };
  scrolled?: ScrollState;
}

/** Kept by the component, which the app asks to scroll. */
export function scrollStateOf(view: TestInstance): ScrollState | undefined {
  const component: ScrollComponent | undefined = view.unstable_fiber?.return?.return?.stateNode;
  if (!component) return undefined;
  component.scrolled ??= { offset: component.props.contentOffset ?? { x: 0, y: 0 } };
  return component.scrolled;
}

const SLOW_FRAME_MS = 100;

/**
 * Animations take their time, and their views are on the way meanwhile. The mocked native driver would
 * end each after one frame. No view is drawn anew for it.
 */
export function runAnimations(): void {
  insideOfKit('src/private/animated/NativeAnimatedHelper').default.shouldUseNativeDriver = () =>
    false;
  for (const { prototype } of [View, Text, Image, ScrollView] as unknown as {
    prototype: object;
  }[]) {
    Object.assign(prototype, {
      setNativeProps(this: Moved, { style = {} }: { style?: Record<string, unknown> }) {
        this.moved = { props: this.props, style };
      },
    });
  }

  Object.assign(ScrollView.prototype, {
    scrollTo(this: ScrollComponent, { x = 0, y = 0 }: { x?: number; y?: number }) {
      this.scrolled = { offset: { x, y } };
    },
  });

  let [begun, last] = [0, 0];
  const later = globalThis.requestAnimationFrame;
  globalThis.requestAnimationFrame = (callback) => {
    const now = clock.now();
    if (now < last || now - last > 2 * SLOW_FRAME_MS) begun = now;
    last = now;
    // What goes on for longer turns without end, and nobody taps it by its place.
    if (now - begun < 1000 || outside.drawsEveryFrame) return later(callback);
    return clock.setTimeout(() => callback(clock.now()), SLOW_FRAME_MS);
  };
}
