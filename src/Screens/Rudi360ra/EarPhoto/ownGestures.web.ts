/** A browser would take a pinch for itself and zoom the page. */
export const ownGestures = { touchAction: 'none', cursor: 'move' };
