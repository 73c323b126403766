import { operations } from '../../../Transports/CommandTransport';
import { logDebugError } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { DeviceColor } from '../DeviceColor/DeviceColor';
import { readSetting } from '../settingAccess';

/** Six hexadecimal digits that name the model in one colour; empty until read. */
let gfpsModelId = '';

function setGfpsModelId(modelId: string): void {
  gfpsModelId = modelId;
  const device = getConnectedDevice();
  if (!device) return;
  const colorId = device.modelInfo.gfpsColors?.[modelId] ?? 0;
  DeviceColor.save({ deviceId: device.deviceId, colorId, isFirstSetting: false }).catch(
    logDebugError,
  );
}

export const GfpsModelIdFunc = {
  init(): void {
    gfpsModelId = '';
  },

  query: () =>
    readSetting(
      operations.getGfpsModelId,
      ({ modelInfo }) => modelInfo.gfpsColors !== undefined,
      (modelId) => {
        setGfpsModelId(modelId);
        return `getGfpsModelId: modelId=${modelId}`;
      },
    ),

  /** Takes an id that was read on another way. */
  setGfpsModelId,
  getRefGfpsModelId: () => gfpsModelId,
};
