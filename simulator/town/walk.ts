/** The user leaves the earbuds behind and comes back: the phone moves, and the signal follows. */
import type { Coordinates } from '../../src/Native/facilities/Geolocation';
import type { SimulatedDevice } from '../devices/SimulatedDevice';
import { HOME } from '../phone/PhoneState';
import type { SimulatedPhone } from '../phone/SimulatedPhone';
import { upTheStreet } from './projection';

const STEP_MS = 250;
const FARTHEST_M = 60;
/** Metres per step: a stroll there, a run back. */
const AWAY = 0.25;
const BACK = -2;

/** dBm: next to the phone, and below what any model takes for out of range. */
const NEAR = -52;
const FAINT = -101;
const FADE_PER_METRE = 11;

export function createWalk(phone: SimulatedPhone) {
  let start: Coordinates = HOME;
  let reached: Coordinates | null | undefined;
  let metres = 0;
  let steps: number | undefined;

  const stop = () => phone.clock.clearInterval(steps);

  function go(device: SimulatedDevice, stride: number): void {
    stop();
    const { position } = phone.state;
    // A phone that was set down elsewhere begins a new walk there.
    if (stride > 0 && position && position !== reached) [start, metres] = [position, 0];
    steps = phone.clock.setInterval(() => {
      metres = Math.min(FARTHEST_M, Math.max(0, metres + stride));
      reached = phone.state.position && upTheStreet(start, metres);
      phone.set({ position: reached });
      const primary = Math.round(Math.max(FAINT, NEAR - metres * FADE_PER_METRE));
      device.change({ signal: { primary } });
      if (metres === 0 || metres === FARTHEST_M) stop();
    }, STEP_MS);
  }

  return {
    away: (device: SimulatedDevice) => go(device, AWAY),
    back: (device: SimulatedDevice) => go(device, BACK),
    stop,
  };
}
