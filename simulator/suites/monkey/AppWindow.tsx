import { StyleSheet } from 'react-native';
import { createRoot, type Root, type TestInstance } from 'test-renderer';
import { App } from '../../../src/App';
import { phone } from '../../testing/phone';

/** Nothing is laid out here: whoever asks is told that it is as wide as the window. */
const LAYOUT = { x: 0, y: 0, width: 390, height: 300 };

const isOutOfReach = ({ props, parent }: TestInstance) =>
  (props.pointerEvents ?? StyleSheet.flatten(props.style)?.pointerEvents) === 'none' ||
  props.inert ||
  // Screen readers get the view around the platform's slider, fingers the slider itself.
  (props['aria-hidden'] && parent?.props.role !== 'slider');

/** A value that was missing, in a text. In a style or a drawing's path, it ends an Android app. */
function nonsenseIn(view: TestInstance | string): string | undefined {
  if (typeof view === 'string') return /\bundefined\b|NaN|\[object /.test(view) ? view : undefined;
  const { d: path, style } = view.props;
  if (/NaN|Infinity/.test(path)) return `the path ${path}`;
  const flat = StyleSheet.flatten(style) ?? {};
  const values = [flat, ...(flat.transform ?? [])].flatMap(Object.values);
  return values.some(Number.isNaN) ? `the style ${JSON.stringify(flat)}` : undefined;
}

/**
 * The app's screens, which Android takes away and builds anew. Without `act`, which would hold back
 * all drawing until a wait is over.
 */
export class AppWindow {
  private root: Root | undefined;
  private readonly laidOut = new WeakSet<TestInstance>();
  private readonly subscription = phone.onChange(() => this.follow(phone.facilities.shown.appOpen));

  constructor(private readonly onError: (error: unknown) => void) {
    this.follow(true);
  }

  close(): void {
    this.subscription.remove();
    this.follow(false);
  }

  /** The views that a finger can get at: those of the dialog in front, if there is one. */
  look(): { views: TestInstance[]; isDialog: boolean } {
    let views: TestInstance[] = [];
    let inDialog: TestInstance[] | undefined;
    const visit = (view: TestInstance | string) => {
      const nonsense = nonsenseIn(view);
      if (nonsense) throw new Error(`The screen shows ${nonsense}`);
      if (typeof view === 'string' || isOutOfReach(view)) return;
      this.layOut(view);
      const isDialog = view.props['aria-modal'] || view.props.accessibilityViewIsModal;
      const around = views;
      if (isDialog) views = inDialog = [];
      views.push(view);
      for (const child of view.children) visit(child);
      views = around;
    };
    if (this.root) visit(this.root.container);
    return { views: inDialog ?? views, isDialog: inDialog !== undefined };
  }

  private layOut(view: TestInstance): void {
    if (!view.props.onLayout || this.laidOut.has(view)) return;
    this.laidOut.add(view);
    view.props.onLayout({ nativeEvent: { layout: LAYOUT }, persist() {} });
  }

  private follow(isOpen: boolean): void {
    if (isOpen === (this.root !== undefined)) return;
    this.root?.unmount();
    this.root = undefined;
    if (!isOpen) return;
    this.root = createRoot({
      textComponentTypes: ['Text', 'RCTText'],
      onUncaughtError: this.onError,
      onCaughtError: this.onError,
    });
    this.root.render(<App />);
  }
}

export const textOf = (view: TestInstance | string): string =>
  typeof view === 'string' ? view : view.children.map(textOf).join(' ').trim();
