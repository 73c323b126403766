/** A browser has no such driver and would warn at the first animation. */
export const onNativeDriver = { useNativeDriver: false } as const;
