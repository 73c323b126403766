/** Rows that the user puts in order: by dragging, by arrow keys, or by a screen reader's steps. */
import { createContext, lazy, type ReactNode, Suspense, use } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ReorderHandleSvg } from '../../Icons';
import { spoken } from '../../Localization/spoken';
import { adjustable } from '../Slider/adjustable';
import { GripContext, HandleContext } from './dragging';

// The one place that loads the library, which is large.
const DragList = lazy(() => import('./DragList'));

const RowContext = createContext({ place: 0, count: 0, moveBy: (_places: number) => {} });

interface Props<Item> {
  data: readonly Item[];
  keyOf: (item: Item) => string;
  /** A row holds a `DragArea`, and in it a `ReorderHandle`. */
  renderRow: (item: Item) => ReactNode;
  onReorder: (data: Item[]) => void;
  /** A long list fills the rest of its screen, and scrolls when a row is dragged to an edge. */
  scrolls?: boolean;
}

export function SortableList<Item>(props: Props<Item>) {
  const { data, keyOf, renderRow, onReorder, scrolls = false } = props;
  const move = (from: number, to: number) => {
    const next = [...data];
    next.splice(Math.max(0, Math.min(to, data.length - 1)), 0, ...next.splice(from, 1));
    onReorder(next);
  };
  const rows = data.map((item, place) => ({
    key: keyOf(item),
    content: (
      <RowContext
        key={keyOf(item)}
        value={{ place, count: data.length, moveBy: (places) => move(place, place + places) }}
      >
        {renderRow(item)}
      </RowContext>
    ),
  }));
  const plainRows = rows.map(({ content }) => content);
  return (
    <Suspense fallback={scrolls ? <ScrollView>{plainRows}</ScrollView> : plainRows}>
      <DragList rows={rows} scrolls={scrolls} onMove={move} />
    </Suspense>
  );
}

/** The part of a row by which a long press lifts it. */
export function DragArea(props: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const Handle = use(HandleContext);
  return <Handle {...props} />;
}

/** The sign of a row that can be moved; keyboards and screen readers move the row by it. */
export function ReorderHandle({ name }: { name: string }) {
  const { place, count, moveBy } = use(RowContext);
  const Grip = use(GripContext);
  return (
    <Grip>
      <View
        {...adjustable({
          name: `${spoken('move')}: ${name}`,
          text: `${place + 1}/${count}`,
          min: 1,
          max: count,
          now: place + 1,
          // Up is towards the first row.
          onStep: (steps) => moveBy(-steps),
        })}
        style={styles.handle}
      >
        <ReorderHandleSvg />
      </View>
    </Grip>
  );
}

const styles = StyleSheet.create({
  handle: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
