import type { CameraSound } from '../phone/pictures';

const FILES: Record<CameraSound, string> = {
  shutter: require('../../assets/sounds/shutter.wav'),
  complete: require('../../assets/sounds/complete.wav'),
};

/** A browser may refuse to play before the visitor has touched the page. */
export const playCameraSound = (name: CameraSound) => new Audio(FILES[name]).play().catch(() => {});
