/** What a screen tells its user, line by line. */
import type { TestInstance } from 'test-renderer';
import { nameOf, textOf } from './views';

/** What a control shows beside its name. */
function stateOf({ props }: TestInstance): string | undefined {
  const { role, accessibilityRole, accessibilityState } = props;
  const kind = role ?? accessibilityRole;
  // The chosen part of a screen is no setting.
  if (kind === 'tab') return undefined;
  const isChecked = props['aria-checked'] ?? accessibilityState?.checked;
  if (kind === 'switch') return String(props.on ?? props.value ?? isChecked);
  if (kind === 'adjustable') return props['aria-valuetext'];
  if (isChecked !== undefined) return String(isChecked);
  return undefined;
}

/** A line is a control with its state, or a text. */
export type Picture = readonly { name: string; state?: string }[];

export const pictureOf = (views: readonly TestInstance[]): Picture =>
  views.flatMap((view) => {
    const state = stateOf(view);
    if (state === undefined) return view.type === 'Text' ? { name: textOf(view) } : [];
    return { name: nameOf(view), state };
  });

/**
 * What a user would call a change. Where one picture has other lines than the other, something was folded
 * out or scrolled, and only the controls that both show are compared.
 */
export function changesBetween(before: Picture, now: Picture): string[] {
  const told = ({ name, state = '' }: Picture[number]) => `${name} ${state}`;
  if (before.length === now.length) {
    return before.flatMap((line, at) => {
      const [was, is] = [told(line), told(now[at] ?? line)];
      return was === is ? [] : `"${was}" became "${is}"`;
    });
  }
  return before.flatMap(({ name, state }) => {
    const same = now.filter((line) => line.name === name && line.state !== undefined);
    if (state === undefined || same.length !== 1 || same[0]?.state === state) return [];
    return `"${name}" was ${state} and is ${same[0]?.state}`;
  });
}
