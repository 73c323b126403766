import { useEffect } from 'react';

/** Until a camera that has gone from the screen hands out no more pictures. */
const CAMERA_OFF_MS = 1000;

/** Ends what looks at the camera's pictures, which the library leaves running when the camera goes. */
export function useDisposal(output: { dispose(): void }): void {
  useEffect(
    () => () => {
      setTimeout(() => output.dispose(), CAMERA_OFF_MS);
    },
    [output],
  );
}
