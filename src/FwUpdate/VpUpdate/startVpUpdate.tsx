/** Sends another image of voice prompts to the device, by the same road as its firmware. */

import { hostOf } from '../../Components/Dialog/drawDialog';
import { showMessageDialog } from '../../Components/Dialog/showMessageDialog';
import { messages } from '../../Localization/messages';
import {
  type FwDownloadInfo,
  ServerIfController,
} from '../../Logics/AppService/ServerIfController';
import { isHeld } from '../../Logics/ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { ConnectionManagerFunc } from '../../Logics/ConnectionManager/ConnectionManagerFunc';
import { BatteryInfoUtils } from '../../Logics/DeviceSettings/BatteryInfo/BatteryInfoUtils';
import { FwUpdateServiceStatusFunc } from '../../Logics/FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusFunc';
import { FwUpdateServiceStatus } from '../../Logics/FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusState';
import { ProtocolType } from '../../Models/ProductIds';
import { logDebug, logDebugError } from '../../Utils/log';
import { showNotesOfUpdate } from '../dialogs/agreementDialogs';
import { acquireDialog, Busy, negative, releaseDialog, showNote } from '../dialogs/dialogKit';
import { showLowBatteryError } from '../dialogs/failureDialogs';
import { texts } from '../dialogs/updateMessages';
import { downloadFwFile, freeDownloadSlot } from '../FwFileDownloader';
import { FwLocalFile } from '../FwLocalFile';
import type { LatestFwInfo } from '../LatestFwInfo';
import { FwUpdateSequenceRtk } from '../Rtk/FwUpdateSequenceRtk';
import { pauseConnection, resumeConnection, unawaited } from '../run/commonSteps';
import { versionText } from '../updateEvents';
import type { VpInfo } from './fetchVpInfo';

export const VP_UPDATE_MINUTES = '5';

const showDownloadDialog = (dialogId: number) =>
  showMessageDialog(dialogId, {
    title: texts.MESSAGE_FW_UPDATE,
    message: messages.ME_FW_02,
    contentView: <Busy size="large" />,
    button: [negative(texts.MESSAGE_CANCEL)],
  });

/** The download and its dialog run side by side, and the first to end decides. */
async function download(dialogId: number, info: FwDownloadInfo, file: FwLocalFile) {
  let isWanted = true;
  const fetchFile = async () => {
    await freeDownloadSlot();
    if (isWanted) await downloadFwFile(info, file);
    return 'stored' as const;
  };
  const outcome = await Promise.race([
    showDownloadDialog(dialogId).then(() => 'canceled' as const),
    fetchFile().catch(logDebugError),
  ]);
  isWanted = false;
  if (outcome === 'canceled') unawaited(ServerIfController.cancelDownloadFile());
  if (!outcome) await showNote(dialogId, texts.MESSAGE_FW_UPDATE, messages.ME_096);
  return outcome === 'stored';
}

async function startVpUpdateImpl(
  dialogId: number,
  device: NkDevice,
  latestFwInfo: LatestFwInfo,
  file: FwLocalFile,
  voicePrompts: string,
): Promise<void> {
  if ((await showNotesOfUpdate(dialogId, VP_UPDATE_MINUTES, VP_UPDATE_MINUTES)) !== 0) return;
  if (await BatteryInfoUtils.isLowBattery()) return void (await showLowBatteryError(dialogId));
  const { protocolType } = device.modelInfo;
  if (protocolType !== ProtocolType.RTK) {
    throw new Error(`startVpUpdateImpl: Unexpected protocolType: ${protocolType}`);
  }
  if (!isHeld(device)) return;

  FwUpdateServiceStatusFunc.set(FwUpdateServiceStatus.UPDATING);
  try {
    pauseConnection();
    await new FwUpdateSequenceRtk({
      device,
      dialogId,
      latestFwInfo,
      filePath: file.path,
      isIntact: () => file.exists(),
      workMode: 'VPOTA',
      voicePrompts,
    }).run();
  } finally {
    await resumeConnection();
    FwUpdateServiceStatusFunc.set(FwUpdateServiceStatus.IDLE);
  }
}

let isStarted = false;

/** Never fails. */
export async function startVpUpdate(
  device: NkDevice,
  latestFwInfo: LatestFwInfo,
  { id, downloadInfo }: VpInfo,
): Promise<void> {
  if (isStarted) return logDebug('startVpUpdate: VP update is already started');
  // Before the wait for the dialog, in which a second tap may come.
  isStarted = true;
  const dialogId = await acquireDialog().catch(logDebugError);
  if (typeof dialogId === 'number') {
    logDebug(`startVpUpdate: START vpid=${id} name=${downloadInfo.name}`);
    const file = new FwLocalFile(device.modelInfo.modelName, versionText(), downloadInfo.checksum);
    // The dialog would outlive its screen, and its Start would meet the next device.
    const unsubscribe = ConnectionManagerFunc.setOnDisconnected(() =>
      unawaited(releaseDialog(dialogId)),
    );
    try {
      hostOf(dialogId).outliveScreens(dialogId);
      if (isHeld(device) && (await download(dialogId, downloadInfo, file))) {
        await startVpUpdateImpl(dialogId, device, latestFwInfo, file, id);
      }
    } catch (error) {
      logDebugError(error);
    }
    logDebug('startVpUpdate: END');
    unsubscribe();
    unawaited(releaseDialog(dialogId));
    await file.remove();
  }
  isStarted = false;
}
