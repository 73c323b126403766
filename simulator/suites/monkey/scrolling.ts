/** What the phone scrolls by itself, and tells the app only afterwards. */
import type { TestInstance } from 'test-renderer';
import { clock } from '../../testing/phone';
import { scrollStateOf } from './kit';
import type { Layout, Offset } from './layout';
import { isScrollView, send } from './views';

const FRAME_MS = 16;
/** How long a list runs on that was let go. */
const ROLL_MS = 320;

/** A touch stops a list that still rolls, and does nothing else. */
export function stopRolling(view: TestInstance): boolean {
  const state = isScrollView(view) ? scrollStateOf(view) : undefined;
  if (!state?.isRolling) return false;
  state.isRolling = false;
  return true;
}

export class Scrolling {
  private readonly sizes;

  constructor(
    layout: Layout,
    private readonly view: TestInstance,
  ) {
    this.sizes = layout.scrollSizesOf(view);
  }

  get canScroll(): boolean {
    const { content, port } = this.sizes;
    return (
      this.view.props.scrollEnabled !== false &&
      (this.isHorizontal ? content.width > port.width : content.height > port.height)
    );
  }

  private get isHorizontal(): boolean {
    return this.view.props.horizontal === true;
  }

  begin(): void {
    this.tell('onScrollBeginDrag');
  }

  /** By so many lengths of what shows at once. */
  drag(pages: number): void {
    const { port } = this.sizes;
    this.moveBy(
      this.isHorizontal ? { x: pages * port.width, y: 0 } : { x: 0, y: pages * port.height },
    );
  }

  /** The list rolls on, while the user already does something else. */
  letGo(pages: number): void {
    this.tell('onScrollEndDrag');
    const from = this.offset;
    this.drag(pages);
    const to = this.resting(this.offset);
    this.moveTo(from);
    if (to.x === from.x && to.y === from.y) return;
    this.tell('onMomentumScrollBegin');
    const state = scrollStateOf(this.view);
    if (!state) return;
    state.isRolling = true;
    const begun = clock.now();
    const roll = () => {
      const share = Math.min(1, (clock.now() - begun) / ROLL_MS);
      const way = 1 - (1 - share) ** 2;
      if (state.isRolling) {
        this.moveTo({ x: from.x + (to.x - from.x) * way, y: from.y + (to.y - from.y) * way });
      }
      if (state.isRolling && share < 1) clock.setTimeout(roll, 2 * FRAME_MS);
      else {
        state.isRolling = false;
        this.tell('onMomentumScrollEnd');
      }
    };
    clock.setTimeout(roll, FRAME_MS);
  }

  moveBy({ x, y }: Offset): void {
    this.moveTo({ x: this.offset.x + x, y: this.offset.y + y });
  }

  private moveTo(to: Offset): void {
    const { content, port } = this.sizes;
    const state = scrollStateOf(this.view);
    if (!state) return;
    state.offset = {
      x: Math.max(0, Math.min(to.x, content.width - port.width)),
      y: Math.max(0, Math.min(to.y, content.height - port.height)),
    };
    this.tell('onScroll');
  }

  private get offset(): Offset {
    return scrollStateOf(this.view)?.offset ?? { x: 0, y: 0 };
  }

  private resting({ x, y }: Offset): Offset {
    const { snapToOffsets, snapToInterval, pagingEnabled } = this.view.props;
    const { port } = this.sizes;
    const snap = (at: number, page: number) => {
      if (snapToOffsets) {
        return snapToOffsets.reduce((best: number, each: number) =>
          Math.abs(each - at) < Math.abs(best - at) ? each : best,
        );
      }
      const step = snapToInterval ?? (pagingEnabled ? page : 0);
      return step ? Math.round(at / step) * step : at;
    };
    return this.isHorizontal ? { x: snap(x, port.width), y } : { x, y: snap(y, port.height) };
  }

  private tell(handler: string): void {
    const { content, port } = this.sizes;
    send(this.view, handler, {
      nativeEvent: {
        contentOffset: this.offset,
        contentSize: content,
        layoutMeasurement: port,
        velocity: { x: 0, y: 0 },
        zoomScale: 1,
      },
      timeStamp: clock.now(),
      persist() {},
    });
  }
}
