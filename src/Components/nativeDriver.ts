/** Animations that the phone runs by itself go on while the script is busy. */
export const onNativeDriver = { useNativeDriver: true } as const;
