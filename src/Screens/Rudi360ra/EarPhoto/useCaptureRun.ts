import { useEffect, useRef, useState } from 'react';
import { hapticFeedback } from '../../../Components/hapticFeedback';
import type { PhotoTaker } from '../../../Native/facilities/Camera';
import { phone } from '../../../Native/phone';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebug, logDebugYellowBox } from '../../../Utils/log';
import { isAndroid } from '../../../Utils/Platform';
import { useAppState } from '../../Base/useAppState';
import { type CapturedPhoto, postProcess, showCameraError } from './postProcess';

const COUNTDOWN = 5;
const PHOTOS = 5;

export type Stage = 'idle' | 'counting' | 'capturing' | 'processing';

/** An iPhone's camera makes its own sound. */
const sounds = () => (isAndroid() ? phone().module('SoundPoolModule') : undefined);

/** The countdown and the photos after it. The background, a failure and the view's end stop a run. */
export function useCaptureRun(onSnapComplete: (photos: CapturedPhoto[]) => void) {
  const camera = useRef<PhotoTaker>(null);
  const [stage, setStage] = useState<Stage>('idle');
  const [count, setCount] = useState(0);
  /** A stopped run may still wait for the camera when the next one begins. */
  const running = useRef<symbol>(undefined);

  useEffect(() => {
    sounds()?.initializeSoundPool();
    return () => {
      running.current = undefined;
      sounds()?.releaseSoundPool();
    };
  }, []);

  function resetCamera(): void {
    logDebugYellowBox('resetCamera');
    running.current = undefined;
    setStage('idle');
  }
  useAppState({ onAppBackground: resetCamera });

  async function takePhotos(isOver: () => boolean): Promise<CapturedPhoto[]> {
    const photos: Promise<CapturedPhoto>[] = [];
    while (photos.length < PHOTOS && !isOver()) {
      if (!camera.current) throw new Error('The camera is not ready');
      hapticFeedback();
      const photo = await camera.current.takePhoto();
      logDebug('takePhoto: ', photo);
      if (!isOver()) sounds()?.playShutter();
      photos.push(postProcess(photo));
      await sleep_promise(1000);
    }
    return Promise.all(photos);
  }

  async function capture(isOver: () => boolean): Promise<void> {
    setStage('counting');
    for (let left = COUNTDOWN; left > 0; left -= 1) {
      setCount(left);
      await sleep_promise(1000);
      if (isOver()) return;
    }
    setStage('capturing');
    const photos = await takePhotos(isOver);
    if (isOver()) return;
    setStage('processing');
    await sleep_promise(220);
    if (isOver()) return;
    sounds()?.playComplete();
    // The sound ends with the view.
    await sleep_promise(1000);
    if (!isOver()) onSnapComplete(photos);
  }

  function onPrepareCamera(): void {
    const run = Symbol();
    running.current = run;
    const isOver = () => running.current !== run;
    capture(isOver).catch((error) => {
      if (isOver()) return;
      resetCamera();
      showCameraError(error);
    });
  }

  return { camera, stage, count, onPrepareCamera };
}
