/** For the end of a drag: a browser would click on whatever has moved along with the mouse. */
export function swallowClick(): void {
  const signal = AbortSignal.timeout(0);
  addEventListener('click', (click) => click.stopPropagation(), { capture: true, signal });
}
