/** Where the simulated phone is, as its location service tells it. */
import type { Coordinates, Geolocation } from '../../src/Native/facilities/Geolocation';
import type { PhoneCore } from './PhoneCore';

const PERMISSIONS = [
  'android.permission.ACCESS_COARSE_LOCATION',
  'ios.permission.LOCATION_WHEN_IN_USE',
  'ios.permission.LOCATION_ALWAYS',
];

/** The app may know where the phone is. */
export const mayLocate = ({ state }: PhoneCore): boolean =>
  state.location && PERMISSIONS.some((name) => state.permissions[name] === 'granted');

export function createGeolocation(phone: PhoneCore): Geolocation {
  let last: { position: Coordinates; at: number } | undefined;

  const check = () =>
    phone.answer(() => {
      if (!mayLocate(phone)) throw new Error('The location is off, or not allowed for this app');
    });

  /** A phone without a fix goes on looking for one. */
  const nextPosition = () =>
    new Promise<Coordinates>((resolve) => {
      const look = () => {
        if (!phone.state.position) return;
        subscription.remove();
        resolve(phone.state.position);
      };
      const subscription = phone.onChange(look);
      look();
    });

  return {
    async getLastKnownPosition(maxAgeMs) {
      await check();
      // A hand sets this phone down miles away in no time: its last fix counts only where it was taken.
      if (!last || last.position !== phone.state.position) return null;
      return phone.clock.now() - last.at <= maxAgeMs ? { ...last.position } : null;
    },
    async getCurrentPosition() {
      await check();
      await phone.work(() => {}, phone.state.fixMs);
      last = { position: await nextPosition(), at: phone.clock.now() };
      return { ...last.position };
    },
  };
}
