/** Browsers know no elevation, so this is written out. */
export const lowShadow = {
  boxShadow: '0 0 2px rgba(0, 0, 0, 0.1), 0 2px 8px rgba(0, 0, 0, 0.18)',
};
