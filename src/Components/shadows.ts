const dark = { shadowColor: 'black', shadowOpacity: 0.5, shadowRadius: 2 };

/** Of what floats just above the screen. */
export const lowShadow = { ...dark, elevation: 5, shadowOffset: { width: 0.5, height: 1 } };

/** Of a sheet that covers a part of it. */
export const highShadow = { ...dark, elevation: 14, shadowOffset: { width: 0.5, height: 2 } };
