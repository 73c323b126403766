import type { DeviceModelInfo } from '../../src/Models/DeviceModelInfo';
import type { PhoneCore } from '../phone/PhoneCore';
import type { DeviceRecord, Patch } from './DeviceRecord';
import type { SimulatedDevice } from './SimulatedDevice';

/** What the parts that make up a device, such as its timers, may ask of it. */
export interface DeviceCore extends SimulatedDevice {
  readonly phone: PhoneCore;
  readonly model: DeviceModelInfo;
  write(patch: Patch<DeviceRecord>): void;
  renewAudioLink(): void;
}
