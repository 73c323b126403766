import { StyleSheet } from 'react-native';
import { lightTheme, type ThemeRecord } from './themes';

type StyleSet = Record<string, object>;

interface Registered {
  /** What the holder has; its styles are exchanged, the object stays. */
  set: StyleSet;
  resolve: (theme: ThemeRecord) => StyleSet;
}

const registered: Registered[] = [];
let current: ThemeRecord = lightTheme;

const resolveValue = (value: unknown, theme: ThemeRecord) =>
  typeof value === 'string' && value in theme ? theme[value as keyof ThemeRecord] : value;

const resolveStyle = (style: object, theme: ThemeRecord) =>
  Object.fromEntries(
    Object.entries(style).map(([name, value]) => [name, resolveValue(value, theme)]),
  );

/** One resolved set per theme, made on first use and kept. */
function resolver(styles: StyleSet) {
  const sets = new Map<ThemeRecord, StyleSet>();
  return (theme: ThemeRecord): StyleSet => {
    const known = sets.get(theme);
    if (known) return known;
    const resolved = StyleSheet.create(
      Object.fromEntries(
        Object.entries(styles).map(([name, style]) => [name, resolveStyle(style, theme)]),
      ),
    );
    sets.set(theme, resolved);
    return resolved;
  };
}

/**
 * Style sets whose values may name fields of the theme. A change of theme exchanges the styles inside
 * each set: whoever holds the set sees the new ones at the next draw. The styles themselves are never
 * changed, since the browser's kit remembers what it made of each.
 */
export const SharedStyleSheet = {
  create: ((styles: StyleSet) => {
    const resolve = resolver(styles);
    const set = { ...resolve(current) };
    registered.push({ set, resolve });
    return set;
  }) as typeof StyleSheet.create,

  build(theme: ThemeRecord): void {
    current = theme;
    for (const { set, resolve } of registered) Object.assign(set, resolve(theme));
  },

  value: <K extends keyof ThemeRecord>(name: K): ThemeRecord[K] => current[name],
};
