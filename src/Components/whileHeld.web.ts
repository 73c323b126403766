/** A mouse makes no touches, and may be let go anywhere on the page. */
export const whileHeld = (setHeld: (isHeld: boolean) => void) => ({
  onPointerDown() {
    const listening = new AbortController();
    const letGo = () => {
      listening.abort();
      setHeld(false);
    };
    for (const event of ['pointerup', 'pointercancel']) {
      addEventListener(event, letGo, { signal: listening.signal });
    }
    setHeld(true);
  },
});
