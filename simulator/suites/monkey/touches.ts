/**
 * A finger on the screen, as the kit treats it: the views agree on which of them takes the touch, and all
 * others hear of it only in passing.
 */
import type { TestInstance } from 'test-renderer';
import { clock } from '../../testing/phone';
import { insideOfKit } from './kit';
import type { Layout, Offset } from './layout';
import { isShown, textOf, wayUp } from './views';

const { default: touchTracks } = insideOfKit(
  'src/private/renderer/events/ResponderTouchHistoryStore',
);

/** The mocked text does not bring the handlers by which the real one is pressed. */
const TEXT_HANDLERS: Record<string, (props: TestInstance['props'], event: unknown) => unknown> = {
  onStartShouldSetResponder: ({ onPress }) => onPress !== undefined,
  onResponderRelease: ({ onPress }, event) => onPress?.(event),
};

const elements = new WeakMap<TestInstance, object>();

/** What app code can ask of a view that it gets with an event. */
function elementOf(layout: Layout, view: TestInstance): object {
  const known = elements.get(view);
  if (known) return known;
  const element = {
    get id(): string {
      return view.props.id ?? view.props.nativeID ?? '';
    },
    get parentElement() {
      return view.parent?.type ? elementOf(layout, view.parent) : null;
    },
    get textContent() {
      return textOf(view);
    },
    measure(tell: (...box: number[]) => void) {
      const { x, y, width, height } = layout.boxOf(view) ?? { x: 0, y: 0, width: 0, height: 0 };
      tell(0, 0, width, height, x, y);
    },
  };
  elements.set(view, element);
  return element;
}

/** One finger, from where it comes down until it is lifted. */
export class Finger {
  private responder: TestInstance | undefined;
  private readonly target: TestInstance | undefined;
  /** From what it touched up to the window. */
  readonly way: readonly TestInstance[];
  isTakenAway = false;

  /**
   * `inside` is a part of the text that lies there: the layout only knows the whole. A busy phone hears of
   * the finger `lateMs` after it has moved.
   */
  constructor(
    private readonly layout: Layout,
    private at: Offset,
    inside?: TestInstance,
    private lateMs = 0,
  ) {
    this.target = inside ?? layout.hit(at);
    this.way = this.target ? wayUp(this.target) : [];
    this.send('Start');
  }

  move(to: Offset): void {
    this.at = to;
    this.send('Move');
  }

  lift(lateMs = 0): void {
    this.lateMs = lateMs;
    this.send('End');
  }

  isHeldBy(view: TestInstance): boolean {
    return this.responder === view;
  }

  /** The system takes the touch for itself, as when a list begins to scroll under it. */
  takeAway(): void {
    this.send('Cancel');
    this.isTakenAway = true;
  }

  private send(phase: 'Start' | 'Move' | 'End' | 'Cancel'): void {
    if (!this.target || this.isTakenAway) return;
    const nativeEvent = this.nativeEvent(phase);
    touchTracks.recordTouchTrack(`topTouch${phase}`, nativeEvent);
    const call = (view: TestInstance, handler: string) => this.call(view, handler, nativeEvent);
    if (phase === 'Start' || phase === 'Move') this.negotiate(phase, call);
    if (this.responder) {
      call(this.responder, `onResponder${phase === 'Cancel' ? 'End' : phase}`);
      if (phase === 'End') call(this.responder, 'onResponderRelease');
      if (phase === 'Cancel') call(this.responder, 'onResponderTerminate');
    }
    for (const view of [...this.way].reverse()) call(view, `onTouch${phase}Capture`);
    for (const view of this.way) call(view, `onTouch${phase}`);
  }

  /** Whoever holds the touch keeps it unless a view around it asks and it lets go. */
  private negotiate(phase: string, call: (view: TestInstance, handler: string) => unknown): void {
    const { responder } = this;
    const asked = responder ? wayUp(responder).slice(1) : this.way;
    const wants = (name: string) => (view: TestInstance) => call(view, name) === true;
    const taker =
      [...asked].reverse().find(wants(`on${phase}ShouldSetResponderCapture`)) ??
      asked.find(wants(`on${phase}ShouldSetResponder`));
    if (!taker) return;
    call(taker, 'onResponderGrant');
    if (responder && call(responder, 'onResponderTerminationRequest') === false) {
      call(taker, 'onResponderReject');
      return;
    }
    if (responder) call(responder, 'onResponderTerminate');
    this.responder = taker;
  }

  /** A view that has gone hears nothing more of the finger that lay on it. */
  private call(view: TestInstance, handler: string, nativeEvent: object): unknown {
    if (!isShown(view)) return undefined;
    const event = {
      nativeEvent,
      touchHistory: touchTracks.touchHistory,
      target: this.target && elementOf(this.layout, this.target),
      currentTarget: elementOf(this.layout, view),
      dispatchConfig: { registrationName: handler },
      persist() {},
      stopPropagation() {},
      preventDefault() {},
    };
    const own = view.props[handler];
    if (own) return own(event);
    return view.type === 'Text' ? TEXT_HANDLERS[handler]?.(view.props, event) : undefined;
  }

  private nativeEvent(phase: string) {
    const { x, y } = this.at;
    const box = this.target && this.layout.boxOf(this.target);
    const touch = {
      identifier: 0,
      pageX: x,
      pageY: y,
      locationX: x - (box?.x ?? 0),
      locationY: y - (box?.y ?? 0),
      timestamp: clock.now() - this.lateMs,
    };
    const isDown = phase === 'Start' || phase === 'Move';
    return { ...touch, touches: isDown ? [touch] : [], changedTouches: [touch] };
  }
}
