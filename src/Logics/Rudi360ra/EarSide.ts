export const EarSide = { LEFT: 0, RIGHT: 1 } as const;
export type EarSide = (typeof EarSide)[keyof typeof EarSide];
