import { useEffect, useState } from 'react';
import { phone } from '../Native/phone';
import { appSize } from '../Utils/Platform';

/** `appSize` for layouts: follows a turned phone, an unfolded one and a split screen. */
export function useAppSize(): ReturnType<typeof appSize> {
  const [size, setSize] = useState(appSize);
  useEffect(() => {
    const subscription = phone().window.addListener(() => setSize(appSize()));
    return () => subscription.remove();
  }, []);
  return size;
}
