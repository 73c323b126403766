import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { supportFwUpdateV2 } from '../../Logics/DeviceUtils/DeviceUtils';
import { BootMode } from '../../Models/UpdateTypes';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { showGuideToChangeNormalMode } from '../dialogs/failureDialogs';
import { disconnectIfHeld, unawaited, withLoading } from '../run/commonSteps';
import { getBootMode, setBootMode } from './bootMode';
import { showUpdateSuccessIfNeed } from './successCheck';

const RESTART_MS = 6000;

/** Leads out of an update mode that an earlier run left behind, or confirms a run that ended unseen. */
export async function checkBootModeForV1(device: NkDevice, dialogId: number): Promise<void> {
  if (supportFwUpdateV2(device)) return;
  const { updateMode, normalMode = false } = device.modelInfo.supportFeatures;
  if (!updateMode || (await getBootMode(device)) === BootMode.NORMAL_MODE) {
    return showUpdateSuccessIfNeed(device);
  }
  if ((await showGuideToChangeNormalMode(dialogId, normalMode)) !== 0) return;
  if (!normalMode) return unawaited(disconnectIfHeld(device));
  await withLoading(async () => {
    await setBootMode(device, BootMode.NORMAL_MODE);
    await sleep_promise(RESTART_MS);
  });
}
