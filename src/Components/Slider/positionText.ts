/** What a screen reader says of a slider whose positions have labels, but not all of them. */
export const positionText = (labels: readonly string[], position: number): string =>
  labels[position] || `${position + 1}/${labels.length}`;
