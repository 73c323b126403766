/** In a browser, a touch comes as a row of events, and a page presses by the last one, the click. */
import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  type Control,
  isMeant,
  MOMENT_MS,
  type Place,
  SPOT,
  touchBegins,
  touchEnds,
} from './oneTap';

const FOLLOWING = [
  ...['touchstart', 'touchend', 'mousedown', 'pointerup', 'mouseup'],
  ...['click', 'dblclick', 'contextmenu'],
];

function controlAround(touched: Element): Control {
  const element = touched.closest('[tabindex], button, a, input, textarea') ?? touched;
  return { identity: element, name: element.getAttribute('aria-label') ?? element.textContent };
}

/**
 * Covers the spot of the last touch while another control lies there. Programs that use the page look
 * for what will take a click before they click: so they wait as long as they have to.
 */
function cover(app: HTMLElement) {
  const lid = app.appendChild(document.createElement('div'));
  Object.assign(lid.style, {
    position: 'absolute',
    width: `${2 * SPOT}px`,
    height: `${2 * SPOT}px`,
  });
  lid.hidden = true;
  let watching = 0;
  return ({ pageX, pageY }: Place): void => {
    const { left, top } = app.getBoundingClientRect();
    Object.assign(lid.style, { left: `${pageX - left - SPOT}px`, top: `${pageY - top - SPOT}px` });
    const until = performance.now() + 2 * MOMENT_MS;
    const look = () => {
      const under = document.elementsFromPoint(pageX, pageY).find((element) => element !== lid);
      lid.hidden = !under || isMeant({ pageX, pageY }, controlAround(under));
      if (!lid.hidden || performance.now() < until) watching = requestAnimationFrame(look);
    };
    cancelAnimationFrame(watching);
    look();
  };
}

export function TapGuard({ children }: { children: ReactNode }) {
  const area = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    const app = area.current as unknown as HTMLElement;
    const coverSpot = cover(app);
    const listening = new AbortController();
    const options = { capture: true, signal: listening.signal };
    let counts = true;
    const begin = (event: PointerEvent) => {
      counts = touchBegins(event, controlAround(event.target as Element));
      if (!counts) event.stopPropagation();
    };
    const follow = (event: Event) => {
      // Keyboards and screen readers click without a touch.
      const isTouch = !(event.type === 'click' && (event as MouseEvent).detail === 0);
      if (!counts && isTouch) event.stopPropagation();
    };
    const end = (event: PointerEvent) => {
      touchEnds(event);
      coverSpot(event);
    };
    app.addEventListener('pointerdown', begin, options);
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

const styles = StyleSheet.create({ app: { flex: 1 } });
