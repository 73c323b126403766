import type { ComponentType, Ref } from 'react';

export interface CodeScannerProps {
  /** The texts of the QR codes in sight, again and again for as long as they are. Never empty. */
  onCodes(texts: string[]): void;
}

export interface Face {
  /** In the units of the preview. */
  bounds: { width: number };
  /** Degrees of turn and of tilt, with the signs of the platform's own detector. */
  yawAngle: number;
  rollAngle: number;
}

export interface CameraPhoto {
  /** In the cache; a URI without its "file://". */
  path: string;
  width: number;
  height: number;
  orientation: string;
  isMirrored: boolean;
}

export interface PhotoTaker {
  /** Without flash, with the system's shutter sound. */
  takePhoto(): Promise<CameraPhoto>;
}

export const FACE_INTERVAL_MS = 500;

export interface FaceCameraProps {
  ref: Ref<PhotoTaker>;
  /** What the user is asked to show. Faces are reported only for 'face'. */
  subject: 'face' | 'leftEar' | 'rightEar';
  /** Also when there is none; at most once per `FACE_INTERVAL_MS`, and only with the app in front. */
  onFaces(faces: readonly Face[]): void;
}

/** The camera's views are large and load on first use: draw them inside a `Suspense`. */
export interface Camera {
  /** The back camera's picture, filling its parent. Needs the permission; empty without such a camera. */
  CodeScanner: ComponentType<CodeScannerProps>;
  /** The same for the front camera. Its preview is a mirror; its photos are not mirrored. */
  FaceCamera: ComponentType<FaceCameraProps>;
}
