/** One hexadecimal digit per part, the first part highest; upper halves carry something else. */
export const versionOfParts = (parts: number[]) =>
  parts.reduce((version, part) => version * 16 + (part & 0xf), 0);

/** The update module packs the four parts into the bytes of one number. */
export const versionOfPackedParts = (packed: number) =>
  versionOfParts([packed >> 24, packed >> 16, packed >> 8, packed]);
