import { UnsupportedColorIdError } from '../../../Models/errors';
import { operations } from '../../../Transports/CommandTransport';
import { logDebugError } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { checkActiveDebugSettings } from '../../DeveloperSettings/DebugFlags';
import { DeviceColor } from '../DeviceColor/DeviceColor';
import { readSetting } from '../settingAccess';

/** A device in a colour of another region does not belong to this app. */
function validateColorId(colorId: number, colorIds: readonly number[] = []): void {
  if (colorIds.length === 0 || colorIds.includes(colorId) || checkActiveDebugSettings()) return;
  throw new UnsupportedColorIdError(`colorId=${colorId} is not supported.`);
}

export const ColorIdFunc = {
  /** Asks the models that know their own colour. */
  query: () =>
    readSetting(
      operations.getColorId,
      ({ modelInfo }) => !!modelInfo.supportColorId,
      (colorId) => {
        const { deviceId = '', modelInfo } = getConnectedDevice() ?? {};
        validateColorId(colorId, modelInfo?.colorIds);
        DeviceColor.save({ deviceId, colorId, isFirstSetting: false }).catch(logDebugError);
        return `getColorId: colorId=${colorId}`;
      },
    ),
};
