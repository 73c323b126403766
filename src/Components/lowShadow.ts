/** Of what floats just above the screen. */
export const lowShadow = {
  elevation: 5,
  shadowColor: 'black',
  shadowOffset: { width: 0.5, height: 1 },
  shadowOpacity: 0.5,
  shadowRadius: 2,
};
