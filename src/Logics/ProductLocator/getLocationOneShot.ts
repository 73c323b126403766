import { phone } from '../../Native/phone';
import { listenFor } from '../../Utils/BackgroundTimer';
import type { LocatorPosition } from './LocatorPosition';

export const FIX_TIMEOUT_MS = 30000;
const MAXIMUM_AGE_MS = 10000;

async function fix(): Promise<LocatorPosition> {
  const { getLastKnownPosition, getCurrentPosition } = phone().geolocation;
  return (await getLastKnownPosition(MAXIMUM_AGE_MS)) ?? getCurrentPosition();
}

/** Where the phone is. Indoors its location service may never answer, and has no time-out of its own. */
export const getLocationOneShot = (): Promise<LocatorPosition> =>
  listenFor<LocatorPosition>(
    (end) => {
      let isWanted = true;
      const answer = fix();
      const pass = () => isWanted && end(answer);
      answer.then(pass, pass);
      return () => {
        isWanted = false;
      };
    },
    FIX_TIMEOUT_MS,
    () => Promise.reject(new Error('Location request timed out.')),
  );
