import { useState } from 'react';
import { EarSide } from '../../../Logics/Rudi360ra/EarSide';
import { logDebug } from '../../../Utils/log';

/** The address of each ear's cropped photo, or the empty text. They last as long as the screen. */
export function use360raImage() {
  const [leftEar, setLeftEar] = useState('');
  const [rightEar, setRightEar] = useState('');

  function setEarImage(side: EarSide, uri: string): void {
    logDebug(`setEarImage : side = ${side}, uri =${uri}`);
    if (side === EarSide.LEFT) setLeftEar(uri);
    else setRightEar(uri);
  }

  return { leftEar, rightEar, setEarImage };
}
