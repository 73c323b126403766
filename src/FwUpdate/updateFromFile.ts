import type { NkDevice } from '../Logics/ConnectedDevice/NkDevice';
import { ConnectionManagerFunc } from '../Logics/ConnectionManager/ConnectionManagerFunc';
import { BatteryInfoUtils } from '../Logics/DeviceSettings/BatteryInfo/BatteryInfoUtils';
import { ProtocolType } from '../Models/ProductIds';
import { createSequence } from './createSequence';
import { acquireDialog, releaseDialog } from './dialogs/dialogKit';
import { showLowBatteryError } from './dialogs/failureDialogs';
import { LatestFwInfo } from './LatestFwInfo';

/** For developers: the device's usual update, without the server and without questions. */
export async function updateFromFile(device: NkDevice, filePath: string): Promise<void> {
  const latestFwInfo = new LatestFwInfo(device);
  const dialogId = await acquireDialog();
  try {
    if (await BatteryInfoUtils.isLowBattery()) return void (await showLowBatteryError(dialogId));
    ConnectionManagerFunc.pause();
    // Its sequences need the version and the kinds of file that only the server tells.
    if (device.modelInfo.protocolType === ProtocolType.GAIA_V2) {
      throw new Error('No update from a file for the protocol type GAIA_V2');
    }
    await createSequence({ device, dialogId, latestFwInfo, filePath }).run();
  } finally {
    ConnectionManagerFunc.resume();
    await releaseDialog(dialogId);
  }
}
