import { setConnectedDevice } from '../../src/Logics/ConnectedDevice/ConnectedDevice';
import { AudioConnectionType } from '../../src/Models/AudioConnectionType';
import type { DeviceModelInfo } from '../../src/Models/DeviceModelInfo';
import type { CommandTransport } from '../../src/Transports/CommandTransport';

/** For units that only ask which device is connected: no link, and only the operations given here. */
export function holdDevice(
  modelInfo: DeviceModelInfo | null,
  operations: Partial<CommandTransport> = {},
): void {
  setConnectedDevice(
    modelInfo && {
      deviceId: '00:11:22:33:44:55',
      connectionId: '00:11:22:33:44:55',
      modelType: modelInfo.productId,
      modelInfo,
      connectionType: AudioConnectionType.CLASSIC,
      transport: operations as CommandTransport,
    },
  );
}
