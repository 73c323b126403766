import { StyleSheet } from 'react-native';
import { createRoot, type Root, type TestInstance } from 'test-renderer';
import { App } from '../../../src/App';
import { phone } from '../../testing/phone';
import { Layout, type Offset } from './layout';
import { outside } from './outside';
import { Scrolling, stopRolling } from './scrolling';
import { Finger } from './touches';
import { isScrollView, wayUp } from './views';

/** Views that hear of their place may draw anew, and so move others. */
const MOST_ROUNDS = 10;
/** Where a finger may touch a control that something else covers in part, in shares of its size. */
const SPOTS = [0.5, 0.2, 0.8].flatMap((x) => [0.5, 0.2, 0.8].map((y) => ({ x, y })));

const isOutOfReach = ({ props, parent }: TestInstance) =>
  (props.pointerEvents ?? StyleSheet.flatten(props.style)?.pointerEvents) === 'none' ||
  props.inert ||
  // Screen readers get the view around a slider or a wheel, fingers what lies in it.
  (props['aria-hidden'] && parent?.props.accessibilityRole !== 'adjustable');

/** A value that was missing, in a text. In a style or a drawing's path, it ends an Android app. */
function nonsenseIn(view: TestInstance | string): string | undefined {
  if (typeof view === 'string') return /\bundefined\b|NaN|\[object /.test(view) ? view : undefined;
  const { d: path, style } = view.props;
  if (/NaN|Infinity/.test(path)) return `the path ${path}`;
  const flat = StyleSheet.flatten(style) ?? {};
  const values = [flat, ...(flat.transform ?? [])].flatMap(Object.values);
  return values.some(Number.isNaN) ? `the style ${JSON.stringify(flat)}` : undefined;
}

/** What takes a touch, in the app or on the platform's side. */
const isControl = ({ type, props }: TestInstance): boolean =>
  /Switch|Slider|TextInput/.test(type) ||
  props.onPress !== undefined ||
  props.onStartShouldSetResponder !== undefined ||
  props.onMoveShouldSetResponderCapture !== undefined;

/**
 * The app's screens, which Android takes away and builds anew. Without `act`, which would hold back
 * all drawing until a wait is over.
 */
export class AppWindow {
  private root: Root | undefined;
  /** That of a window that has closed still tells where its views lay. */
  private layout!: Layout;
  private readonly subscription = phone.onChange(() => this.follow(phone.facilities.shown.appOpen));

  constructor(
    private readonly onError: (error: unknown) => void,
    private readonly onDialog: (dialog: TestInstance) => void,
  ) {
    this.follow(phone.facilities.shown.appOpen);
  }

  close(): void {
    this.subscription.remove();
    this.follow(false);
  }

  /** Lets all views find their places. */
  async settle(): Promise<void> {
    for (let round = 0; round < MOST_ROUNDS; round += 1) {
      const news = this.root ? this.layout.update() : [];
      if (news.length === 0) return;
      for (const tell of news) tell();
      await outside.untilIdle();
    }
  }

  /** The views that the user may want to touch: those of the dialog in front, if there is one. */
  look(): { views: TestInstance[]; isDialog: boolean } {
    let views: TestInstance[] = [];
    let inDialog: TestInstance[] | undefined;
    const visit = (view: TestInstance | string) => {
      const nonsense = nonsenseIn(view);
      if (nonsense) throw new Error(`The screen shows ${nonsense}`);
      if (typeof view === 'string' || isOutOfReach(view)) return;
      const isDialog = view.props['aria-modal'] || view.props.accessibilityViewIsModal;
      const around = views;
      if (isDialog) {
        views = inDialog = [];
        this.onDialog(view);
      }
      views.push(view);
      for (const child of view.children) visit(child);
      views = around;
    };
    if (this.root) visit(this.root.container);
    return { views: inDialog ?? views, isDialog: inDialog !== undefined };
  }

  /** A spot where the finger reaches this view, and no control that lies over it. Lists scroll until it shows. */
  async find(view: TestInstance): Promise<Offset | undefined> {
    await this.settle();
    if (this.scrollTo(view)) await this.settle();
    // A link in the middle of a text has no place of its own.
    const placed = wayUp(view).find((each) => this.layout.boxOf(each));
    const box = placed && this.layout.boxOf(placed);
    if (!box) return undefined;
    const control = wayUp(placed).find(isControl);
    return SPOTS.map(({ x, y }) => ({ x: box.x + x * box.width, y: box.y + y * box.height })).find(
      (spot) => {
        const touched = this.layout.hit(spot);
        const way = touched ? wayUp(touched) : [];
        return way.includes(placed) && (isScrollView(view) || way.find(isControl) === control);
      },
    );
  }

  /** What a touch there would reach. */
  controlAt(spot: Offset): TestInstance | undefined {
    const touched = this.layout.hit(spot);
    return touched && wayUp(touched).find(isControl);
  }

  /** Puts a finger down. */
  touch(spot: Offset, inside?: TestInstance, lateMs = 0): Finger {
    const finger = new Finger(this.layout, spot, inside, lateMs);
    if (finger.way.some(stopRolling)) finger.takeAway();
    return finger;
  }

  scrolling(view: TestInstance): Scrolling {
    return new Scrolling(this.layout, view);
  }

  private scrollTo(view: TestInstance): boolean {
    const { layout } = this;
    let hasMoved = false;
    for (const list of wayUp(view).slice(1).filter(isScrollView)) {
      const [box, port] = [layout.boxOf(view), layout.boxOf(list)];
      if (!box || !port) continue;
      const x = box.x + box.width / 2 - port.x - port.width / 2;
      const y = box.y + box.height / 2 - port.y - port.height / 2;
      const isInSight = Math.abs(x) < port.width / 2 && Math.abs(y) < port.height / 2;
      if (isInSight) continue;
      this.scrolling(list).moveBy({ x, y });
      hasMoved = true;
    }
    return hasMoved;
  }

  private follow(isOpen: boolean): void {
    if (isOpen === (this.root !== undefined)) return;
    if (this.root) this.layout.free();
    this.root?.unmount();
    this.root = undefined;
    if (!isOpen) return;
    this.root = createRoot({
      textComponentTypes: ['Text', 'RCTText'],
      onUncaughtError: this.onError,
      onCaughtError: this.onError,
    });
    this.root.render(<App />);
    this.layout = new Layout(this.root.container, phone.port.window.size());
  }
}
