import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { ConnectionManagerFunc } from '../../Logics/ConnectionManager/ConnectionManagerFunc';
import { supportFwUpdateV2 } from '../../Logics/DeviceUtils/DeviceUtils';
import { BootMode } from '../../Models/UpdateTypes';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { showGuideToChangeNormalMode } from '../dialogs/failureDialogs';
import { disconnectIfHeld, unawaited, withLoading } from '../run/commonSteps';
import { getBootMode, setBootMode } from './bootMode';
import { isUpdated, showSuccess } from './successCheck';

const RESTART_MS = 6000;

/** The audio link over which the user was last sent to a computer. */
let toldLink: number | undefined;

/** Leads out of an update mode that an earlier run left behind, or confirms a run that ended unseen. */
export async function checkBootModeForV1(device: NkDevice, dialogId: number): Promise<void> {
  if (supportFwUpdateV2(device)) return;
  const { updateMode, normalMode = false } = device.modelInfo.supportFeatures;
  if (!updateMode || (await getBootMode(device)) === BootMode.NORMAL_MODE) {
    if (await isUpdated(device)) await showSuccess();
    return;
  }
  // Close drops the command link alone: the app is back in seconds, while the way to a computer takes longer.
  const link = ConnectionManagerFunc.getRefLinkCount();
  if (!normalMode && (link === toldLink || (await isUpdated(device)))) return;
  if ((await showGuideToChangeNormalMode(dialogId, normalMode)) !== 0) return;
  if (!normalMode) {
    toldLink = link;
    return unawaited(disconnectIfHeld(device));
  }
  await withLoading(async () => {
    await setBootMode(device, BootMode.NORMAL_MODE);
    await sleep_promise(RESTART_MS);
  });
}
