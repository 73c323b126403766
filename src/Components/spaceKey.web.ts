interface KeyPress {
  key: string;
  preventDefault(): void;
}

/** The browser's kit takes the space bar for buttons only; people expect it to tick and to switch too. */
export const pressBySpace = (press?: () => void) => ({
  onKeyDownCapture(event: KeyPress) {
    if (event.key !== ' ') return;
    event.preventDefault();
    press?.();
  },
});
