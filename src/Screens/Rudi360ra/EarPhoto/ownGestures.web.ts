/** A browser would take a pinch for itself and zoom the page, and select texts on a drag. */
export const ownGestures = { touchAction: 'none', userSelect: 'none', cursor: 'move' };
