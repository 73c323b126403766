/** A mouse is one finger. With Shift held it stands for two, which part as it moves to the right. */

/** From the place of the click to each finger. */
const START_REACH = 80;

function pinch(down: MouseEvent): void {
  const { target } = down;
  if (!down.shiftKey || !(target instanceof Element) || !target.closest('.phone .app')) return;

  const send = (type: string, mouse: MouseEvent) => {
    mouse.preventDefault();
    mouse.stopPropagation();
    const reach = Math.max(8, START_REACH + mouse.pageX - down.pageX);
    const fingers = [-reach, reach].map((offset, identifier) => ({
      identifier,
      target,
      pageX: down.pageX + offset,
      pageY: down.pageY,
      clientX: down.clientX + offset,
      clientY: down.clientY,
    }));
    // Not a TouchEvent: browsers without a touch screen may have none.
    const event = new Event(type, { bubbles: true, cancelable: true });
    const touches = type === 'touchend' ? [] : fingers;
    target.dispatchEvent(Object.assign(event, { touches, changedTouches: fingers }));
  };

  const held = new AbortController();
  const options = { capture: true, signal: held.signal };
  const lift = (up: MouseEvent) => {
    held.abort();
    send('touchend', up);
  };
  send('touchstart', down);
  send('touchmove', down);
  addEventListener('mousemove', (move) => send('touchmove', move), options);
  addEventListener('mouseup', lift, options);
}

export function pinchWithShift(): void {
  addEventListener('mousedown', pinch, { capture: true });
}
