import type { ReactNode, Ref } from 'react';

export const POP_SCALE = 1.08;
export const SWELL_MS = 70;
export const POP_MS = 80;

export interface PopHandle {
  play(): void;
}

export interface PopProps {
  ref: Ref<PopHandle>;
  children: ReactNode;
}
