import { RefusedRequest } from './CommandLink';
import type { Device } from './Device';

/** The selected codec travels as a number, or as a set of flags in newer firmware. */
const FLAGS_BY_MODE = [0, 7, 3, 1, 19, 11, 67, 35];
/** What streams under each mode: AAC where the device may choose. */
const STREAMING_BY_MODE = [2, 3, 2, 1, 6, 5, 7, 8];

export const codecFlags = (mode: number) => FLAGS_BY_MODE[mode] ?? 0;

/** The device forms its stream anew, and tells which codec came of it. */
export function selectCodec(device: Device, mode: number): void {
  device.write({ codec: { mode } });
  device.phone.later(() => {
    device.change({ codec: { streaming: STREAMING_BY_MODE[device.state.codec.mode] ?? 0 } });
  }, 300);
}

export function selectCodecFlags(device: Device, flags: number): void {
  const mode = FLAGS_BY_MODE.indexOf(flags);
  if (mode < 0) throw new RefusedRequest(`No codec has the flags ${flags}`);
  selectCodec(device, mode);
}
