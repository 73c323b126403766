import type { ComponentType } from 'react';

export interface CodeScannerProps {
  /** The texts of the QR codes in sight, again and again for as long as they are. Never empty. */
  onCodes(texts: string[]): void;
}

/** The camera's views are large and load on first use: draw them inside a `Suspense`. */
export interface Camera {
  /** The back camera's picture, filling its parent. Needs the permission; empty without such a camera. */
  CodeScanner: ComponentType<CodeScannerProps>;
}
