/** The dialogs of an update with sample values, for the manuals' screenshots. Nothing is updated. */
import { hideDialog } from '../Components/Dialog/drawDialog';
import type { NkDevice } from '../Logics/ConnectedDevice/NkDevice';
import { ConnectionManagerFunc } from '../Logics/ConnectionManager/ConnectionManagerFunc';
import { FwUpdateServiceStatusFunc } from '../Logics/FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusFunc';
import { FwUpdateServiceStatus } from '../Logics/FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusState';
import type { DeviceModelInfo } from '../Models/DeviceModelInfo';
import { DeviceModelType } from '../Models/ProductIds';
import { sleep_promise } from '../Utils/BackgroundTimer';
import { logDebugError } from '../Utils/log';
import { isIOS } from '../Utils/Platform';
import { showEula, showNotesOfUpdate } from './dialogs/agreementDialogs';
import {
  showOpa1CompleteDialog,
  showSimpleCompleteDialog,
  showStv2CompleteDialog,
  showUpdateCompleteDialogForEarbuds,
} from './dialogs/completionDialogs';
import { confirmDownload, confirmUpdate } from './dialogs/confirmations';
import { acquireDialog, releaseDialog } from './dialogs/dialogKit';
import {
  showUpdatePreparing,
  showUpdateProgress,
  showUpdateProgressCommiting,
  showUpdateProgressRebooting,
} from './dialogs/FwUpdateProgressDialog';
import {
  showCub2VpUpdateCancelDialog,
  showCub2VpUpdateErrorDialog,
  showLowBatteryError,
  showUpdateErrorNoRebootWithFaq,
} from './dialogs/failureDialogs';
import { unawaited, withLoading } from './run/commonSteps';

const { IDLE, DOWNLOADABLE, DOWNLOADING, UPDATABLE, UPDATING } = FwUpdateServiceStatus;

/** Time for one screenshot. */
const PAUSE_MS = 5000;
const SAMPLE_PROGRESS = 32;

type Dialog = (dialogId: number) => Promise<unknown>;

interface Demonstration {
  /** Bytes, or a ready text for the megabytes. */
  size: number | string;
  version: string;
  minutes: [android: string | undefined, ios: string | undefined];
  /** The home's bar goes through its states, too. */
  stepsStatus?: boolean;
  hasLicence?: boolean;
  prepares?: boolean;
  committingMs?: number;
  reboots?: boolean;
  completion: Dialog;
  /** The loading overlay follows the completion. */
  loads?: boolean;
  closing?: readonly Dialog[];
}

const USUAL_CLOSING: readonly Dialog[] = [
  (dialogId) => showUpdateErrorNoRebootWithFaq(dialogId, 'Error code: 0x000c'),
  showUpdateErrorNoRebootWithFaq,
  showLowBatteryError,
];

async function userAgrees(dialogId: number, demonstration: Demonstration): Promise<boolean> {
  const { size, version, minutes, stepsStatus, hasLicence } = demonstration;
  const showBar = async (status: FwUpdateServiceStatus) => {
    if (!stepsStatus) return;
    FwUpdateServiceStatusFunc.set(status);
    await sleep_promise(PAUSE_MS);
  };
  await showBar(DOWNLOADABLE);
  if (!(await confirmDownload(size))) return false;
  await showBar(DOWNLOADING);
  await showBar(UPDATABLE);
  if (!(await confirmUpdate(version))) return false;
  if ((await showNotesOfUpdate(dialogId, ...minutes)) !== 0) return false;
  return !hasLicence || (await showEula(dialogId)) === 0;
}

/** After a Cancel the pauses still pass, and the completion then fails on the released dialog. */
async function showUpdate(dialogId: number, demonstration: Demonstration): Promise<void> {
  const { stepsStatus, prepares, committingMs, reboots, completion, loads } = demonstration;
  const hold = (view: Promise<void>, ms = PAUSE_MS) => {
    unawaited(view);
    return sleep_promise(ms);
  };
  const cancel = () => unawaited(releaseDialog(dialogId));

  if (stepsStatus) FwUpdateServiceStatusFunc.set(UPDATING);
  if (prepares) await hold(showUpdatePreparing(dialogId));
  await hold(showUpdateProgress(dialogId, SAMPLE_PROGRESS, cancel));
  await hold(showUpdateProgressCommiting(dialogId, 100), committingMs);
  if (reboots) await hold(showUpdateProgressRebooting(dialogId, 100));
  await completion(dialogId);
  if (loads) {
    await hideDialog(dialogId);
    await withLoading(() => sleep_promise(PAUSE_MS));
  }
  for (const show of demonstration.closing ?? USUAL_CLOSING) await show(dialogId);
}

async function demonstrate(demonstration: Demonstration): Promise<void> {
  let dialogId: number | undefined;
  ConnectionManagerFunc.pause();
  try {
    dialogId = await acquireDialog();
    if (await userAgrees(dialogId, demonstration)) await showUpdate(dialogId, demonstration);
  } catch (error) {
    logDebugError(error);
  }
  if (demonstration.stepsStatus) FwUpdateServiceStatusFunc.set(IDLE);
  ConnectionManagerFunc.resume();
  if (dialogId !== undefined) await releaseDialog(dialogId);
}

// What the models of one protocol share, and the nine demonstrations

const gaiaV2 = { stepsStatus: true, reboots: true, completion: showSimpleCompleteDialog };
const gaiaV3 = {
  hasLicence: true,
  prepares: true,
  reboots: true,
  completion: (dialogId: number) => showUpdateCompleteDialogForEarbuds(dialogId, () => {}),
};
const rtk = {
  hasLicence: true,
  committingMs: 7000,
  completion: showStv2CompleteDialog,
  loads: true,
};

const testNewCommonFwUpdateForCapture = ({ supportFeatures }: DeviceModelInfo) =>
  demonstrate({
    ...gaiaV2,
    size: 'X.XX',
    version: 'XXXX',
    minutes: [supportFeatures.fwUpdateMaxTimeAndroid, supportFeatures.fwUpdateMaxTimeIos],
  });
/** For a line in `ownDemonstrations`, when its manual needs new pictures. */
export const testNek1FwUpdateForCapture = () =>
  demonstrate({ ...gaiaV2, size: 2190720, version: '0054', minutes: ['15', '15'] });
const testLun6FwUpdateForCapture = () =>
  demonstrate({ ...gaiaV3, size: 2430140, version: '1021', minutes: ['15', '30'] });
const testOrb8FwUpdateForCapture = () =>
  demonstrate({ ...gaiaV3, size: 3313664, version: '1011', minutes: ['15', '30'] });
const testCub2FwUpdateForCapture = () =>
  demonstrate({
    ...rtk,
    size: 6328320,
    version: '1022',
    minutes: ['10', '10'],
    closing: [showCub2VpUpdateErrorDialog, showCub2VpUpdateCancelDialog],
  });
/** For a line in `ownDemonstrations`, when its manual needs new pictures. */
export const testLun3FwUpdateForCapture = () =>
  demonstrate({ ...rtk, size: 3923412, version: '1012', minutes: ['10', '10'] });
/** For a line in `ownDemonstrations`, when its manual needs new pictures. */
export const testOpa1FwUpdateForCapture = () =>
  demonstrate({
    ...rtk,
    size: 1626112,
    version: '1004',
    minutes: ['15', '15'],
    completion: isIOS() ? showStv2CompleteDialog : showOpa1CompleteDialog,
  });
/** For a line in `ownDemonstrations`, when its manual needs new pictures. */
export const testStv2FwUpdateForCapture = () =>
  demonstrate({
    ...rtk,
    size: 1626112,
    version: '1005',
    minutes: ['15', '15'],
    committingMs: PAUSE_MS,
  });
/** For a line in `ownDemonstrations`, when its manual needs new pictures. */
export const testWdn1FwUpdateForCapture = () =>
  demonstrate({ ...rtk, size: 4194304, version: '1011', minutes: ['15', '15'] });

// Places for demonstrations that no manual needs at present

const none = async (): Promise<void> => {};

const testLun1FwUpdateForCapture = none;
const testDar1FwUpdateForCapture = none;
const testQen2FwUpdateForCapture = none;
const testDar6FwUpdateForCapture = none;
/** @kept A place for a trial by hand. */
export const testLatestFwInfo = none;
/** @kept A place for a trial by hand. */
export const testScanAndConnectSlaveDevice = none;

/** A model gets its own demonstration by a line here; all others get the common one. */
const ownDemonstrations: Partial<Record<DeviceModelType, (device: NkDevice) => Promise<void>>> = {
  [DeviceModelType.NKP_LUN6]: testLun6FwUpdateForCapture,
  [DeviceModelType.NKP_ORB8]: testOrb8FwUpdateForCapture,
  [DeviceModelType.NKP_CUB2]: testCub2FwUpdateForCapture,
  [DeviceModelType.NKP_LUN1]: testLun1FwUpdateForCapture,
  [DeviceModelType.NKP_DAR1]: testDar1FwUpdateForCapture,
  [DeviceModelType.NKP_QEN2]: testQen2FwUpdateForCapture,
  [DeviceModelType.NKP_DAR6]: testDar6FwUpdateForCapture,
};

export const testFirmwareUpdateDialog = (device: NkDevice): Promise<void> =>
  ownDemonstrations[device.modelType]?.(device) ??
  testNewCommonFwUpdateForCapture(device.modelInfo);
