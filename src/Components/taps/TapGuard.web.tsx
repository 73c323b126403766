/** In a browser, a touch comes as a row of events, and a page presses by the last one, the click. */
import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { phone } from '../../Native/phone';
import {
  BACK,
  type Control,
  isMeant,
  isSceneNew,
  listenToScene,
  MOMENT_MS,
  type Place,
  SPOT,
  touchBegins,
  touchEnds,
} from '../../Utils/oneTap';
import { testId } from '../testId';
import { useScreenChanges } from './useScreenChanges';

const FOLLOWING = [
  ...['touchstart', 'touchend', 'mousedown', 'pointerup', 'mouseup'],
  ...['click', 'dblclick', 'contextmenu'],
];

function controlAround(touched: Element): Control {
  const element = touched.closest('[tabindex], button, a, input, textarea') ?? touched;
  const isBack = element.getAttribute('data-testid') === testId.back;
  const name = element.getAttribute('aria-label') ?? element.textContent;
  return { identity: isBack ? BACK : element, name };
}

/** On the phone's clock, which a simulated phone may run faster; a busy page hears of the event later. */
const timeOf = ({ timeStamp }: Event) => phone().timers.now() - (performance.now() - timeStamp);

/**
 * Covers whatever would not take a touch just now. Programs that use the page look for what will take a
 * click before they click: so they wait as long as they have to.
 */
function cover(app: HTMLElement) {
  const lid = app.appendChild(document.createElement('div'));
  lid.hidden = true;
  // Above whatever the app adds later, its dialogs among it.
  Object.assign(lid.style, { position: 'absolute', zIndex: '1000' });
  let spot: Place = { pageX: 0, pageY: 0 };
  let isHeld = false;
  let until = 0;
  let frame = 0;
  const controlAt = ({ pageX, pageY }: Place): Control => {
    const under = document.elementsFromPoint(pageX, pageY).find((element) => element !== lid);
    return controlAround(under ?? app);
  };
  const look = () => {
    const now = phone().timers.now();
    const isWhole = isSceneNew(now);
    // Between press and release it would take the click away from what was pressed.
    lid.hidden = isHeld || isMeant(spot, controlAt(spot), now);
    if (!lid.hidden) lay(isWhole);
    frame = !lid.hidden || performance.now() < until ? requestAnimationFrame(look) : 0;
  };
  const lay = (isWhole: boolean) => {
    const { left, top } = app.getBoundingClientRect();
    const { pageX, pageY } = spot;
    Object.assign(lid.style, {
      inset: isWhole ? '0' : `${pageY - top - SPOT}px auto auto ${pageX - left - SPOT}px`,
      width: isWhole ? 'auto' : `${2 * SPOT}px`,
      height: isWhole ? 'auto' : `${2 * SPOT}px`,
    });
  };
  const lookNow = () => {
    cancelAnimationFrame(frame);
    look();
  };
  const watch = (touched = spot): void => {
    spot = touched;
    until = performance.now() + 2 * MOMENT_MS;
    lookNow();
  };
  /** Beside the last touch, something else may lie. */
  const follow = (pointer: Place): void => {
    spot = pointer;
    if (frame !== 0) lookNow();
  };
  const hold = (holds: boolean): void => {
    isHeld = holds;
  };
  return { controlAt, follow, hold, watch };
}

export function TapGuard({ children }: { children: ReactNode }) {
  const area = useRef<ComponentRef<typeof View>>(null);
  useScreenChanges();
  useEffect(() => {
    const app = area.current as unknown as HTMLElement;
    const lid = cover(app);
    listenToScene(() => lid.watch());
    const listening = new AbortController();
    const options = { capture: true, signal: listening.signal };
    let counts = true;
    const begin = (event: PointerEvent) => {
      counts = touchBegins(event, lid.controlAt(event), timeOf(event));
      lid.hold(counts);
      if (!counts) event.stopPropagation();
    };
    const follow = (event: Event) => {
      // Keyboards and screen readers click without a touch.
      const isTouch = !(event.type === 'click' && (event as MouseEvent).detail === 0);
      if (!counts && isTouch) event.stopPropagation();
    };
    const end = (event: PointerEvent) => {
      touchEnds(event, timeOf(event), event.type === 'pointercancel');
      lid.hold(false);
      // Nothing new lies there before the next drawing, and the click itself need not wait.
      requestAnimationFrame(() => lid.watch(event));
    };
    const move = (event: PointerEvent) => {
      if (event.buttons === 0) lid.follow(event);
    };
    app.addEventListener('pointerdown', begin, options);
    app.addEventListener('pointermove', move, options);
    for (const type of FOLLOWING) app.addEventListener(type, follow, options);
    // A mouse may be let go anywhere on the page.
    for (const type of ['pointerup', 'pointercancel'] as const)
      addEventListener(type, end, options);
    return () => listening.abort();
  }, []);
  return (
    <View ref={area} style={styles.app}>
      {children}
    </View>
  );
}

// As on a phone, where a mouse or a finger marks only the texts that are `selectable`.
const styles = StyleSheet.create({ app: { flex: 1, userSelect: 'none' } });
