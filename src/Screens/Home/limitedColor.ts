/** The colour id of a limited edition, whose home has a dark picture behind the device. */
export const LIMITED_COLOR = -1;
