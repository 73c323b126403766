/** Browsers know no elevation, so these are written out. */
export const lowShadow = {
  boxShadow: '0 0 2px rgba(0, 0, 0, 0.1), 0 2px 8px rgba(0, 0, 0, 0.18)',
};

/** Upwards, where it parts a white sheet from a white screen. */
export const highShadow = { boxShadow: '0 -2px 12px rgba(0, 0, 0, 0.18)' };
