/** Views of a screen that lie over the whole app, its header included. */
import { atom, getDefaultStore, useAtomValue } from 'jotai';
import { Fragment, type ReactNode, useEffect, useId, useLayoutEffect, useRef } from 'react';

const store = getDefaultStore();
const LayersState = atom<ReadonlyMap<string, ReactNode>>(new Map());
const HasPlaceState = atom(false);

function change(edit: (layers: Map<string, ReactNode>) => void): void {
  const layers = new Map(store.get(LayersState));
  edit(layers);
  store.set(LayersState, layers);
}

/**
 * Its children are drawn at the place of `Layers`, not here. The kit's own `Modal` would lie over the
 * app's dialogs and, on Android, tells nobody when it has gone.
 */
export function Layer({ isOpen = true, children }: { isOpen?: boolean; children: ReactNode }) {
  const id = useId();
  const hasPlace = useAtomValue(HasPlaceState);
  const wasOpen = useRef(false);
  useLayoutEffect(() => {
    change((layers) => {
      // What opens comes to the front.
      if (isOpen && !wasOpen.current) layers.delete(id);
      layers.set(id, children);
    });
    wasOpen.current = isOpen;
  }, [id, isOpen, children]);
  useLayoutEffect(() => () => change((layers) => layers.delete(id)), [id]);
  // A screen that is drawn alone has no such place.
  return hasPlace ? null : children;
}

/** Mounted once, over the screens. */
export function Layers() {
  const layers = useAtomValue(LayersState);
  useEffect(() => {
    store.set(HasPlaceState, true);
    return () => store.set(HasPlaceState, false);
  }, []);
  return [...layers].map(([id, content]) => <Fragment key={id}>{content}</Fragment>);
}
