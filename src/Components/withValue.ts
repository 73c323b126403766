/** The name and the value of a control that is not turned. */
export const withValue = (name: string, value: string) => ({
  'aria-label': name,
  'aria-valuetext': value,
});
