import type { Device } from './Device';
import { RefusedRequest } from './RefusedRequest';

const TOP_LEVELS = [16, 32, 64, 100];

export const topLevel = (steps: number) => TOP_LEVELS[steps] ?? 16;

/** The music stays as loud as it was, and the device tells its level in the new scale. */
export function selectVolumeSteps(device: Device, steps = 0): void {
  if (steps >= TOP_LEVELS.length) throw new RefusedRequest(`No volume steps ${steps}`);
  const { volume } = device.state;
  const level = Math.round((volume.level * topLevel(steps)) / topLevel(volume.steps));
  device.change({ volume: { steps, level } });
}
