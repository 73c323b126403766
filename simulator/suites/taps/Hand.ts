/** A hand on the whole app, which is laid out and moves as on a phone. Loaded anew for each life. */
import type { TestInstance } from 'test-renderer';
import { DialogView } from '../../../src/Components/Dialog/DialogView';
import { navigationRef } from '../../../src/Utils/navigation';
import { allowBluetooth } from '../../testing/connection';
import { passSetUp } from '../../testing/passSetUp';
import { clock, phone } from '../../testing/phone';
import { AppWindow } from '../monkey/AppWindow';
import type { Offset } from '../monkey/layout';
import { outside } from '../monkey/outside';
import { pictureOf } from '../monkey/picture';
import { pass } from '../monkey/Run';
import { nameOf, send, wayUp } from '../monkey/views';
import { type World, worldNow } from '../monkey/world';
import type { Sequence } from './sequences';

const CONTACT_MS = 50;
const FRAME_MS = 16;
/** Whatever a touch has set going has come to rest by then. */
const REST_MS = 2500;
const CONNECTED_MS = 8000;

const isSwitch = ({ props }: TestInstance) =>
  props.accessibilityRole === 'switch' && props.onChange;

const takesTouch = (view: TestInstance) =>
  isSwitch(view) || (view.props.onClick && view.props.onStartShouldSetResponder?.());

const isCalled = (name: string) => (view: TestInstance) =>
  view.props.testID?.endsWith(`id/${name}`) || nameOf(view).startsWith(name);

/** Screens and dialogs keep the phone busy while they are drawn for the first time. */
function drawSlowly(ms: number): void {
  let known = navigationRef.getRootState()?.routes.length ?? 0;
  navigationRef.addListener('state', ({ data }) => {
    const screens = data.state?.routes.length ?? 0;
    if (screens > known) clock.stall(ms);
    known = screens;
  });
  const { prototype } = DialogView;
  const { render } = prototype;
  const drawn = new WeakSet<DialogView>();
  prototype.render = function renderSlowly(this: DialogView) {
    if (!this.state.isOpen) drawn.delete(this);
    else if (!drawn.has(this)) {
      drawn.add(this);
      clock.stall(ms);
    }
    return render.call(this);
  };
}

class Hand {
  private readonly window = new AppWindow(
    (error) => {
      throw error;
    },
    () => {},
  );

  constructor(private readonly code: string) {}

  async rest(ms = REST_MS): Promise<void> {
    for (let left = ms; left > 0; left -= 250) {
      await pass(Math.min(250, left));
      await this.window.settle();
    }
  }

  private controls = () => this.window.look().views.filter(takesTouch);

  offers = (name: string): boolean => this.controls().some(isCalled(name));

  async spotOf(name: string): Promise<Offset> {
    const control = this.controls().filter(isCalled(name)).at(-1);
    const spot = control && (await this.window.find(control));
    if (!spot) throw new Error(`No "${name}" among ${this.controls().map(nameOf).join(', ')}`);
    return spot;
  }

  /** All over a control, where a finger reaches it. */
  async spotsOn(name: string): Promise<Offset[]> {
    const middle = await this.spotOf(name);
    const control = this.window.controlAt(middle);
    const spots = [middle];
    for (let x = 8; x < phone.port.window.size().width; x += 12) {
      for (let y = middle.y - 60; y < middle.y + 60; y += 6) {
        if (this.window.controlAt({ x, y }) === control) spots.push({ x, y });
      }
    }
    return spots;
  }

  isAt(spot: Offset, name: string): boolean {
    const control = this.window.controlAt(spot);
    return control !== undefined && wayUp(control).some(isCalled(name));
  }

  /** Meets what the phone has drawn by then. A busy phone hears of the finger later. */
  async tap(spot: Offset, at = clock.now()): Promise<void> {
    while (clock.now() < at) {
      await pass(Math.min(FRAME_MS, at - clock.now()));
      if (clock.now() <= at) await this.window.settle();
    }
    const { alerts, dialogs } = phone.facilities.shown;
    // The system's own lie over the app.
    if (alerts.length + dialogs.length > 0) return;
    const control = this.window.controlAt(spot);
    const finger = this.window.touch(spot, undefined, clock.now() - at);
    const end = at + CONTACT_MS;
    await pass(Math.max(0, end - clock.now()));
    finger.lift(clock.now() - end);
    // The system's switch turns by itself, and tells the app.
    if (control && isSwitch(control)) {
      const { on, value } = control.props;
      send(control, 'onChange', { nativeEvent: { value: !(on ?? value) } });
    }
  }

  /** All that the touches can have changed, but for the time of day. */
  see(): World {
    const world = {
      ...worldNow([phone.device(this.code)]),
      picture: JSON.stringify(pictureOf(this.window.look().views)),
      controls: this.controls().map(nameOf).join(),
    };
    const timeless = (text: string) => text.replace(/\d{9,}|\d+ ?: ?\d\d/g, '#');
    return Object.fromEntries(
      Object.entries(world).map(([name, value]) => [name, timeless(value)]),
    );
  }

  close = (): void => this.window.close();
}

async function begin({ device = 'ORB6', isNew, way }: Sequence): Promise<Hand> {
  if (!isNew) passSetUp();
  allowBluetooth();
  phone.set({ permissionAnswer: 'allow' });
  phone.link(device);
  const hand = new Hand(device);
  await hand.rest(CONNECTED_MS);
  for (const step of way) {
    const name = step.replace('?', '');
    if (name !== step && !hand.offers(name)) continue;
    await hand.tap(await hand.spotOf(name));
    await hand.rest();
  }
  return hand;
}

/** Does what is meant, at leisure: where the finger has to go, and what comes of it. */
export async function study(sequence: Sequence): Promise<{ spots: Offset[]; world: World }> {
  const { taps, isAccident, comes, device = 'ORB6' } = sequence;
  const hand = await begin(sequence);
  comes?.(phone.device(device));
  if (comes) await hand.rest();
  const spots: Offset[] = [];
  const [first = '', then = ''] = taps;
  if (isAccident) {
    const choices = await hand.spotsOn(first);
    await hand.tap(choices[0] as Offset);
    await hand.rest();
    const spot = choices.find((each) => hand.isAt(each, then));
    if (!spot) throw new Error(`"${then}" does not come to lie under "${first}"`);
    spots.push(spot, spot);
  } else {
    for (const name of taps) {
      const spot = await hand.spotOf(name);
      spots.push(spot);
      if (!comes) await hand.tap(spot);
      await hand.rest();
    }
  }
  await hand.rest();
  const world = hand.see();
  hand.close();
  return { spots, world };
}

/** `gapMs` lie between lifting the finger and the next touch; a new screen takes `drawMs`. */
export async function hurry(
  sequence: Sequence,
  spots: readonly Offset[],
  gapMs: number,
  drawMs: number,
): Promise<World> {
  const { taps, comes, device = 'ORB6' } = sequence;
  const hand = await begin(sequence);
  // Lists scroll as they did before.
  if (taps[0]) await hand.spotOf(taps[0]);
  outside.drawsEveryFrame = true;
  await hand.rest(200);
  if (drawMs > 0) drawSlowly(drawMs);
  let at = clock.now();
  if (comes) {
    comes(phone.device(device));
    at += gapMs;
  }
  for (const spot of spots) {
    await hand.tap(spot, at);
    at += CONTACT_MS + gapMs;
  }
  await hand.rest(1000);
  outside.drawsEveryFrame = false;
  await hand.rest(2 * REST_MS);
  const world = hand.see();
  hand.close();
  return world;
}
