import { messages } from '../../../Localization/messages';
import { showErrorPopup } from '../../../Logics/Alerts/Alerts';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { KeyAssignPatternFunc } from '../../../Logics/DeviceSettings/KeyAssignPattern/KeyAssignPatternFunc';
import { needSlaveForSetting } from '../../../Logics/DeviceUtils/DeviceUtils';
import { ServiceType } from '../../../Models/ServiceType';
import { logDebugError } from '../../../Utils/log';
import { showRebootDialog } from './showRebootDialog';

async function write(pattern: number): Promise<void> {
  const device = getConnectedDevice();
  if (!device) return;
  try {
    await KeyAssignPatternFunc.mutate(pattern);
  } catch (error) {
    logDebugError(error);
    const needsBoth = needSlaveForSetting(device, ServiceType.KeyAssign);
    showErrorPopup(needsBoth ? messages.ME_088 : `${messages.ME_084}\n${messages.ME_085}`);
    return;
  }
  if (!device.modelInfo.supportFeatures.noRebootForKeyAssign) showRebootDialog(device.modelInfo);
}

/** The first two generations: writes the pattern, then tells how to apply it, or that it failed. */
export const choosePattern = (pattern: number) => void write(pattern);
