import type { AudioConnectionType } from '../../Models/AudioConnectionType';
import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';
import type { DeviceModelType } from '../../Models/ProductIds';
import type { CommandTransport } from '../../Transports/CommandTransport';

/** The device being connected, or connected. It owns its transport. */
export interface NkDevice {
  /** The Bluetooth address where known; everything stored per device hangs on it. */
  deviceId: string;
  /** What the transport connects to: an address on Android, a peripheral or link id on iOS. */
  connectionId: string;
  modelType: DeviceModelType;
  modelInfo: DeviceModelInfo;
  connectionType: AudioConnectionType;
  transport: CommandTransport;
  /** The rest is known for scanned devices only: which bud advertised, and how. */
  primaryChannelAdv?: 'L' | 'R';
  leLocalName?: string;
  isCompleteLeAdvName?: boolean;
  leRssiIos?: number;
}
