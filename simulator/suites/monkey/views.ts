/** Questions about the drawn views. */
import type { TestInstance } from 'test-renderer';

export const textOf = (view: TestInstance | string): string =>
  typeof view === 'string' ? view : view.children.map(textOf).join(' ').trim();

/** From the view up to the window. */
export function wayUp(view: TestInstance): TestInstance[] {
  const way: TestInstance[] = [];
  for (let each: TestInstance | null = view; each && each.type !== ''; each = each.parent) {
    way.push(each);
  }
  return way;
}

export const isShown = ({ type, parent }: TestInstance): boolean =>
  type === '' || (parent !== null && isShown(parent));

/** A view that has gone hears nothing more. */
export function send(view: TestInstance, handler: string, event: unknown): unknown {
  return isShown(view) ? view.props[handler]?.(event) : undefined;
}

export const isScrollView = ({ type }: TestInstance) => type === 'RCTScrollView';

/** What it is called, for people who read a run's story. */
export function nameOf(view: TestInstance): string {
  const { accessibilityLabel, 'aria-label': label, testID, role } = view.props;
  const name: string = accessibilityLabel || label || textOf(view) || testID || role || view.type;
  return name.replace(/^jp\..*id\//, '').slice(0, 50);
}
