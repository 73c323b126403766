import { useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { phone } from '../Native/phone';
import { moveReader, rememberReader } from './screenReader';

/** Until a sheet has come in: a reader does not go to what is out of sight. */
const ARRIVAL_MS = 500;

/** For a sheet that puts all else out of reach: the reader goes to the view with these props, and back. */
export function useReaderInside(isOpen: boolean) {
  const ref = useRef<HostInstance>(null);
  useEffect(() => {
    if (!isOpen) return;
    const giveBack = rememberReader();
    const { timers } = phone();
    const arrival = timers.setTimeout(() => ref.current && moveReader(ref.current), ARRIVAL_MS);
    return () => {
      timers.clearTimeout(arrival);
      giveBack();
    };
  }, [isOpen]);
  return { ref, accessible: true };
}
