/** Where everything lies on the screen: the drawn tree, laid out by the kit's own engine. */
import { StyleSheet } from 'react-native';
import type { TestInstance } from 'test-renderer';
import type { Node } from 'yoga-layout/load';
import { activityOf, movedStyleOf, scrollStateOf } from './kit';
import { measureText } from './measureText';
import { outside } from './outside';
import { isScrollView } from './views';

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface Offset {
  x: number;
  y: number;
}

const NOWHERE: Box = { x: 0, y: 0, width: 0, height: 0 };

type Style = Readonly<Record<string, unknown>>;

/** A view with its part of the engine's tree. */
interface Place {
  view: TestInstance;
  parent?: Place;
  node: Node;
  /** As they were when the node was made. */
  props: TestInstance['props'];
  /** By an animation, since then. */
  moved?: Style;
  style: Style;
  text?: string;
  children: Place[];
  /** Within its parent. */
  frame: Box;
}

const { yoga } = outside;
const config = yoga.Config.create();
config.setErrata(yoga.ERRATA_ALL);
config.setPointScaleFactor(0);

const EDGES = {
  '': yoga.EDGE_ALL,
  Left: yoga.EDGE_LEFT,
  Top: yoga.EDGE_TOP,
  Right: yoga.EDGE_RIGHT,
  Bottom: yoga.EDGE_BOTTOM,
  Start: yoga.EDGE_START,
  End: yoga.EDGE_END,
  Horizontal: yoga.EDGE_HORIZONTAL,
  Vertical: yoga.EDGE_VERTICAL,
};

const ALIGN = {
  auto: yoga.ALIGN_AUTO,
  'flex-start': yoga.ALIGN_FLEX_START,
  center: yoga.ALIGN_CENTER,
  'flex-end': yoga.ALIGN_FLEX_END,
  stretch: yoga.ALIGN_STRETCH,
  baseline: yoga.ALIGN_BASELINE,
  'space-between': yoga.ALIGN_SPACE_BETWEEN,
  'space-around': yoga.ALIGN_SPACE_AROUND,
  'space-evenly': yoga.ALIGN_SPACE_EVENLY,
};

const JUSTIFY = {
  'flex-start': yoga.JUSTIFY_FLEX_START,
  center: yoga.JUSTIFY_CENTER,
  'flex-end': yoga.JUSTIFY_FLEX_END,
  'space-between': yoga.JUSTIFY_SPACE_BETWEEN,
  'space-around': yoga.JUSTIFY_SPACE_AROUND,
  'space-evenly': yoga.JUSTIFY_SPACE_EVENLY,
};

const DIRECTION = {
  column: yoga.FLEX_DIRECTION_COLUMN,
  'column-reverse': yoga.FLEX_DIRECTION_COLUMN_REVERSE,
  row: yoga.FLEX_DIRECTION_ROW,
  'row-reverse': yoga.FLEX_DIRECTION_ROW_REVERSE,
};

type Setter = (node: Node, value: never) => void;

const named =
  <Name extends string, Value>(
    names: Record<Name, Value>,
    set: (node: Node, value: Value) => void,
  ) =>
  (node: Node, name: Name) =>
    names[name] !== undefined && set(node, names[name]);

const perEdge = (
  nameOf: (edge: string) => string,
  set: (node: Node, edge: number, value: never) => void,
): Record<string, Setter> =>
  Object.fromEntries(
    Object.entries(EDGES).map(([name, edge]) => [
      nameOf(name),
      (node: Node, value: never) => set(node, edge, value),
    ]),
  );

/** What each style tells the engine. Those that are not here only paint. */
const SETTERS: Readonly<Record<string, Setter>> = {
  ...perEdge(
    (edge) => `margin${edge}`,
    (node, edge, value) => node.setMargin(edge, value),
  ),
  ...perEdge(
    (edge) => `padding${edge}`,
    (node, edge, value) => node.setPadding(edge, value),
  ),
  ...perEdge(
    (edge) => `border${edge}Width`,
    (node, edge, value) => node.setBorder(edge, value),
  ),
  ...perEdge(
    (edge) => edge.toLowerCase() || 'inset',
    (node, edge, value) => value !== 'auto' && node.setPosition(edge, value),
  ),
  width: (node, value) => node.setWidth(value),
  height: (node, value) => node.setHeight(value),
  minWidth: (node, value) => value !== 'auto' && node.setMinWidth(value),
  minHeight: (node, value) => value !== 'auto' && node.setMinHeight(value),
  maxWidth: (node, value) => node.setMaxWidth(value),
  maxHeight: (node, value) => node.setMaxHeight(value),
  flex: (node, value) => node.setFlex(value),
  flexGrow: (node, value) => node.setFlexGrow(value),
  flexShrink: (node, value) => node.setFlexShrink(value),
  flexBasis: (node, value) => node.setFlexBasis(value),
  flexWrap: (node, value) =>
    node.setFlexWrap(value === 'wrap' ? yoga.WRAP_WRAP : yoga.WRAP_NO_WRAP),
  flexDirection: named(DIRECTION, (node, value) => node.setFlexDirection(value)),
  alignItems: named(ALIGN, (node, value) => node.setAlignItems(value)),
  alignSelf: named(ALIGN, (node, value) => node.setAlignSelf(value)),
  alignContent: named(ALIGN, (node, value) => node.setAlignContent(value)),
  justifyContent: named(JUSTIFY, (node, value) => node.setJustifyContent(value)),
  gap: (node, value) => node.setGap(yoga.GUTTER_ALL, value),
  rowGap: (node, value) => node.setGap(yoga.GUTTER_ROW, value),
  columnGap: (node, value) => node.setGap(yoga.GUTTER_COLUMN, value),
  aspectRatio: (node, value) => node.setAspectRatio(Number(value)),
  position: (node, value) =>
    value === 'absolute' && node.setPositionType(yoga.POSITION_TYPE_ABSOLUTE),
  display: (node, value) => value === 'none' && node.setDisplay(yoga.DISPLAY_NONE),
  overflow: (node, value) => value === 'hidden' && node.setOverflow(yoga.OVERFLOW_HIDDEN),
};

/** The sizes that the platform gives to its own controls. */
const OWN_SIZES: Record<string, { width?: number; height: number }> = {
  AndroidSwitch: { width: 47, height: 27 },
  RCTSwitch: { width: 51, height: 31 },
  RNCSlider: { height: 40 },
  ActivityIndicator: { width: 20, height: 20 },
};

const isText = (type: string) => type === 'Text';
/** What lies inside is drawn by the view itself. */
const isLeaf = (type: string) => isText(type) || /^RNSVG|^Image$|TextInput/.test(type);

/** The mocked scroll view leaves out what the real one adds. */
function styleOf(view: TestInstance): Style {
  const { props, parent } = view;
  if (isScrollView(view)) {
    return { flexGrow: 1, flexShrink: 1, ...StyleSheet.flatten(props.style) };
  }
  if (!parent || !isScrollView(parent) || parent.children.at(-1) !== view) {
    return StyleSheet.flatten(props.style) ?? {};
  }
  const { horizontal, contentContainerStyle } = parent.props;
  return {
    flexDirection: horizontal ? 'row' : 'column',
    ...StyleSheet.flatten(contentContainerStyle),
  };
}

/** To the engine. */
const isSame = (one: Style, other: Style): boolean =>
  [...Object.keys(one), ...Object.keys(other)].every(
    (name) => Object.is(one[name], other[name]) || !SETTERS[name],
  );

const textIn = (view: TestInstance | string): string =>
  typeof view === 'string' ? view : view.children.map(textIn).join('');

/** A screen that another one covers for good is taken out of the window. */
const isDetached = (view: TestInstance) => activityOf(view) === 0;

function makeNode({ view, style, text }: Pick<Place, 'view' | 'style' | 'text'>): Node {
  const node = yoga.Node.create(config);
  for (const [name, value] of Object.entries(style)) {
    if (value !== undefined && value !== null) SETTERS[name]?.(node, value as never);
  }
  const { type, props } = view;
  if (isScrollView(view)) node.setOverflow(yoga.OVERFLOW_SCROLL);
  if (text !== undefined) node.setMeasureFunc(measureText(text, style, props.numberOfLines));
  const own = /TextInput/.test(type) ? { height: 30 } : OWN_SIZES[type];
  if (own) {
    const { width, height } = own;
    node.setMeasureFunc((most, mode) => ({
      width: mode === yoga.MEASURE_MODE_EXACTLY || width === undefined ? most || 0 : width,
      height,
    }));
  }
  return node;
}

/**
 * As the phone builds its views: one that draws nothing and listens to nothing is left out, and does not
 * take a touch.
 */
function isBuilt({ view: { type, props }, style }: Place): boolean {
  if (type !== 'View') return true;
  return (
    props.collapsable === false ||
    props.accessible ||
    props.testID !== undefined ||
    style.backgroundColor !== undefined ||
    style.opacity !== undefined ||
    style.transform !== undefined ||
    style.zIndex !== undefined ||
    style.overflow === 'hidden' ||
    Object.keys(style).some((name) => /^border.*Width$|^boxShadow$/.test(name)) ||
    Object.keys(props).some((name) => /^on[A-Z]/.test(name))
  );
}

const has = ({ x, y, width, height }: Box, at: Offset, slack = 0): boolean =>
  at.x >= x - slack && at.x < x + width + slack && at.y >= y - slack && at.y < y + height + slack;

const clips = ({ view, style }: Place) => style.overflow === 'hidden' || isScrollView(view);

const zIndexOf = ({ style }: Place) => Number(style.zIndex ?? 0);

function shiftOf({ style: { transform } }: Place): Offset {
  const shift = { x: 0, y: 0 };
  if (!Array.isArray(transform)) return shift;
  for (const { translateX = 0, translateY = 0 } of transform) {
    shift.x += Number(translateX) || 0;
    shift.y += Number(translateY) || 0;
  }
  return shift;
}

function inFrontFirst(places: readonly Place[]): Place[] {
  const order = [...places].reverse();
  return places.some(zIndexOf)
    ? order.sort((one, other) => zIndexOf(other) - zIndexOf(one))
    : order;
}

function fill(node: Node, children: readonly Place[]): void {
  for (const [at, child] of children.entries()) node.insertChild(child.node, at);
}

/** Where all views of one window lie. Views that stay as they are cost next to nothing. */
export class Layout {
  private readonly places = new WeakMap<TestInstance, Place>();
  /** What each `onLayout` has heard last. */
  private readonly told = new WeakMap<TestInstance, string>();
  private readonly root: Place;

  constructor(
    container: TestInstance,
    private readonly size: { width: number; height: number },
  ) {
    this.root = this.makePlace(container);
    this.root.node.setWidth(size.width);
    this.root.node.setHeight(size.height);
  }

  /** Follows what was drawn; gives what the views have to hear of it. */
  update(): (() => void)[] {
    this.follow(this.root);
    this.root.node.calculateLayout(this.size.width, this.size.height, yoga.DIRECTION_LTR);
    const news: (() => void)[] = [];
    this.readFrames(this.root, news);
    return news;
  }

  free(): void {
    this.root.node.freeRecursive();
  }

  private makePlace(view: TestInstance, parent?: Place): Place {
    const look = { view, style: styleOf(view), text: isText(view.type) ? textIn(view) : undefined };
    const place = {
      ...look,
      parent,
      node: makeNode(look),
      props: view.props,
      children: [],
      frame: NOWHERE,
    };
    this.places.set(view, place);
    return place;
  }

  private follow(place: Place): void {
    const { view, children } = place;
    const text = isText(view.type) ? textIn(view) : undefined;
    const moved = movedStyleOf(view);
    if (place.props !== view.props || place.moved !== moved || place.text !== text) {
      this.restyle(place, text, moved);
    }
    if (isLeaf(view.type)) return;
    const views = view.children.filter(
      (child): child is TestInstance => typeof child !== 'string' && !isDetached(child),
    );
    if (views.length !== children.length || views.some((each, at) => each !== children[at]?.view)) {
      this.adopt(place, views);
    }
    for (const child of place.children) this.follow(child);
  }

  private restyle(place: Place, text: string | undefined, moved?: Style): void {
    const { view, parent, node: old, children } = place;
    const style = { ...styleOf(view), ...moved };
    const isInPlace = place.text === text && isSame(place.style, style);
    Object.assign(place, { props: view.props, moved, style, text });
    if (isInPlace || !parent) return;
    // The engine has no way to take a style back.
    const node = makeNode(place);
    for (const child of children) old.removeChild(child.node);
    fill(node, children);
    parent.node.removeChild(old);
    parent.node.insertChild(node, parent.children.indexOf(place));
    old.free();
    place.node = node;
  }

  private adopt(place: Place, views: TestInstance[]): void {
    const left = new Set(place.children);
    for (const child of left) place.node.removeChild(child.node);
    place.children = views.map((view) => {
      const known = this.places.get(view);
      return known && left.delete(known) ? known : this.makePlace(view, place);
    });
    fill(place.node, place.children);
    for (const { node } of left) node.freeRecursive();
  }

  private readFrames(place: Place, news: (() => void)[]): void {
    const { node, view, children } = place;
    if (!node.hasNewLayout()) return;
    node.markLayoutSeen();
    const { left, top, width, height } = node.getComputedLayout();
    place.frame = { x: left, y: top, width, height };
    for (const child of children) this.readFrames(child, news);
    const { onLayout, onContentSizeChange } = view.props;
    if (!onLayout && !onContentSizeChange) return;
    const content = children.at(-1)?.frame;
    const told = JSON.stringify([place.frame, onContentSizeChange && content]);
    if (this.told.get(view) === told) return;
    this.told.set(view, told);
    news.push(() => {
      if (content) onContentSizeChange?.(content.width, content.height);
      onLayout?.({ nativeEvent: { layout: place.frame }, persist() {} });
    });
  }

  /** Where the view lies in the window, what moves it included. */
  boxOf(view: TestInstance): Box | undefined {
    const place = this.places.get(view);
    if (!place) return undefined;
    const { x, y } = this.originOf(place);
    return { ...place.frame, x, y };
  }

  /** Of what scrolls, and of the opening in which it shows. */
  scrollSizesOf(view: TestInstance) {
    const place = this.places.get(view);
    const port = place?.frame ?? NOWHERE;
    return { port, content: place?.children.at(-1)?.frame ?? port };
  }

  private originOf(place: Place): Offset {
    if (!place.parent) return { x: 0, y: 0 };
    return this.within(place, this.originOf(place.parent));
  }

  /** The corner of a view in a parent that lies there. */
  private within(place: Place, { x, y }: Offset): Offset {
    const shift = shiftOf(place);
    const around = place.parent?.view;
    const scrolled = around && isScrollView(around) ? scrollStateOf(around)?.offset : undefined;
    return {
      x: x + place.frame.x + shift.x - (scrolled?.x ?? 0),
      y: y + place.frame.y + shift.y - (scrolled?.y ?? 0),
    };
  }

  /** The view that a finger touches there. */
  hit(at: Offset): TestInstance | undefined {
    return this.hitIn(this.root, at, { x: 0, y: 0 })?.view;
  }

  private hitIn(place: Place, at: Offset, corner: Offset): Place | undefined {
    const { view, style, frame } = place;
    const pointerEvents = view.props.pointerEvents ?? style.pointerEvents;
    if (pointerEvents === 'none' || style.display === 'none') return undefined;
    // Platforms give their switches a little more room.
    const isInside = has({ ...frame, ...corner }, at, /Switch/.test(view.type) ? 8 : 0);
    if (!isInside && clips(place)) return undefined;
    if (pointerEvents !== 'box-only') {
      for (const child of inFrontFirst(place.children)) {
        const found = this.hitIn(child, at, this.within(child, corner));
        if (found) return found;
      }
    }
    return isInside && pointerEvents !== 'box-none' && isBuilt(place) ? place : undefined;
  }
}
