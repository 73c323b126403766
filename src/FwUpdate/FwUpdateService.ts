/** Carries the connected device's update from the question whether there is one to the end of its run. */
import { getDefaultStore } from 'jotai';
import { AppScreen } from '../Logics/Alerts/Alerts';
import { getConnectedDevice } from '../Logics/ConnectedDevice/ConnectedDevice';
import {
  getDeviceAppSetting,
  saveDeviceAppSetting,
} from '../Logics/ConnectedDevice/DeviceAppSettings';
import type { NkDevice } from '../Logics/ConnectedDevice/NkDevice';
import { ConnectionManagerFunc } from '../Logics/ConnectionManager/ConnectionManagerFunc';
import { BatteryInfoUtils } from '../Logics/DeviceSettings/BatteryInfo/BatteryInfoUtils';
import { FirmwareVersionFunc } from '../Logics/DeviceSettings/FirmwareVersion/FirmwareVersionFunc';
import { FirmwareVersionState } from '../Logics/DeviceSettings/FirmwareVersion/FirmwareVersionState';
import { supportFwUpdateV2 } from '../Logics/DeviceUtils/DeviceUtils';
import { FwUpdateServiceStatusFunc } from '../Logics/FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusFunc';
import { FwUpdateServiceStatus } from '../Logics/FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusState';
import { FwUpdateNetworkErrorEvent } from '../Utils/Constants';
import { emitEvent } from '../Utils/events';
import { logDebug, logDebugError } from '../Utils/log';
import { createSequence } from './createSequence';
import { showNotesOfUpdate, showUpdateDetails } from './dialogs/agreementDialogs';
import { confirmDownload, confirmUpdate } from './dialogs/confirmations';
import { acquireDialog, releaseDialog } from './dialogs/dialogKit';
import { showLowBatteryError } from './dialogs/failureDialogs';
import { FwFileDownloader } from './FwFileDownloader';
import { FwLocalFile } from './FwLocalFile';
import { FwInfoType, LatestFwInfo } from './LatestFwInfo';
import { pauseConnection, resumeConnection, unawaited } from './run/commonSteps';
import type { FwUpdateSequence } from './run/FwUpdateSequence';
import {
  buildNumber,
  firebaseCancelEvent,
  logUpdateEvent,
  setOfferedUpdate,
  versionText,
} from './updateEvents';
import { checkBootModeForV1 } from './V1/checkBootModeForV1';

const { IDLE, VERSION_CHECKING, DOWNLOADABLE, DOWNLOADING, UPDATABLE, UPDATING, NO_NEED_UPDATE } =
  FwUpdateServiceStatus;
const status = FwUpdateServiceStatusFunc.getRef;

interface Offer {
  latestFwInfo: LatestFwInfo;
  downloader: FwFileDownloader;
}

/**
 * All that belongs to one stretch from `start` to `stop`. A step keeps the run that it began in: one
 * that ends after its device has gone cannot hand that device's firmware to the next.
 */
interface Run {
  device: NkDevice;
  /** The functions that end them. */
  subscriptions: ReadonlyArray<() => void>;
  /** Resolves with the `stop`. */
  hasEnded: Promise<void>;
  end: () => void;
  offer?: Offer;
  dialogId?: number;
  sequence?: FwUpdateSequence;
}

let current: Run | undefined;
/** A request performs its step, and others do nothing. Also past a `stop`: its question may still be open. */
let isBlocking = false;
/** Gets its check after the step of an earlier run, which goes on past a short loss of the link. */
let waiting: Run | undefined;

function assertCurrent(run: Run): void {
  if (run !== current) throw new Error('FwUpdateService is not running');
}

/** The answer to a system alert. It may never come: Android takes alerts away with the app's screens. */
const answerTo = (run: Run, question: Promise<boolean | null>) =>
  Promise.race([question, run.hasEnded]);

function setStatus(run: Run, next: FwUpdateServiceStatus): void {
  assertCurrent(run);
  logDebug(`FwUpdateService ${FwUpdateServiceStatus[status()]} => ${FwUpdateServiceStatus[next]}`);
  FwUpdateServiceStatusFunc.set(next);
}

function failOnNetwork(run: Run, fallback: FwUpdateServiceStatus): void {
  assertCurrent(run);
  emitEvent(FwUpdateNetworkErrorEvent);
  setStatus(run, fallback);
}

async function alone(step: () => Promise<void>): Promise<void> {
  if (isBlocking) return;
  isBlocking = true;
  await step().catch(logDebugError);
  isBlocking = false;
  const run = waiting;
  waiting = undefined;
  if (run && run === current) await requestVersionCheck();
}

async function withDialog(run: Run, steps: (dialogId: number) => Promise<void>): Promise<void> {
  const dialogId = await acquireDialog();
  run.dialogId = dialogId;
  try {
    assertCurrent(run);
    await steps(dialogId);
  } finally {
    await releaseDialog(dialogId);
  }
}

// The three steps

async function check(run: Run): Promise<void> {
  const { device } = run;
  setStatus(run, VERSION_CHECKING);
  const latestFwInfo = new LatestFwInfo(device);
  try {
    await latestFwInfo.fetch();
  } catch (error) {
    logDebugError(`Failed to get latest fw version: ${error}`);
    return failOnNetwork(run, IDLE);
  }
  assertCurrent(run);
  // A transfer outlives a stopped run, and may have ended since the settings were read.
  await FirmwareVersionFunc.queryPrimary().catch(logDebugError);
  assertCurrent(run);
  setOfferedUpdate({ device, latestFwInfo });
  const needUpdate = latestFwInfo.needUpdate();
  const { type, versionString, slaveVersionString } = latestFwInfo;
  logDebug(`latest: ${FwInfoType[type]} ${versionString} ${slaveVersionString} ${needUpdate}`);
  if (!needUpdate) return setStatus(run, NO_NEED_UPDATE);
  const downloader = new FwFileDownloader(device, latestFwInfo);
  run.offer = { latestFwInfo, downloader };
  setStatus(run, (await downloader.needDownload()) ? DOWNLOADABLE : UPDATABLE);
}

async function confirmAndDownload(run: Run, { downloader }: Offer): Promise<void> {
  const size = await downloader.getDownloadSize();
  if (!(await answerTo(run, confirmDownload(size)))) {
    return firebaseCancelEvent('ConfirmDownload');
  }
  setStatus(run, DOWNLOADING);
  try {
    await downloader.download();
  } catch (error) {
    logDebugError(error);
    return failOnNetwork(run, DOWNLOADABLE);
  }
  setStatus(run, UPDATABLE);
}

async function userAgrees(run: Run, version: string, dialogId: number): Promise<boolean> {
  const { device } = run;
  if (!(await answerTo(run, confirmUpdate(version)))) {
    firebaseCancelEvent('Entering');
    return false;
  }
  const { fwUpdateDetails, fwUpdateMaxTimeAndroid, fwUpdateMaxTimeIos } =
    device.modelInfo.supportFeatures;
  if (fwUpdateDetails) {
    const isChecked = getDeviceAppSetting('checkedUpdateDetailsVersion') === version;
    if ((await showUpdateDetails(dialogId, device.modelType, isChecked)) !== 0) return false;
    unawaited(saveDeviceAppSetting('checkedUpdateDetailsVersion', version));
  }
  const times = [fwUpdateMaxTimeAndroid, fwUpdateMaxTimeIos] as const;
  return (await showNotesOfUpdate(dialogId, ...times, fwUpdateDetails)) === 0;
}

async function confirmAndUpdate(run: Run, offer: Offer, dialogId: number): Promise<void> {
  const { device } = run;
  const { latestFwInfo, downloader } = offer;
  if (!(await userAgrees(run, latestFwInfo.versionString, dialogId))) return;
  if (await BatteryInfoUtils.isLowBattery()) return void (await showLowBatteryError(dialogId));
  // It may have lain there for weeks.
  if (await downloader.needDownload()) return setStatus(run, DOWNLOADABLE);

  setStatus(run, UPDATING);
  const started = { prevFwVersion: versionText(), ...buildNumber() };
  logUpdateEvent('FwUpdateStart', { device, latestFwInfo }, started);
  try {
    pauseConnection();
    run.sequence = createSequence({
      device,
      dialogId,
      latestFwInfo,
      filePath: downloader.downloadedFile.path,
      slaveFilePath: downloader.slaveDownloadedFile?.path,
      isIntact: (path) => downloader.isIntact(path),
    });
    const isUpdated = await run.sequence.run().catch(logDebugError);
    setStatus(run, isUpdated ? IDLE : UPDATABLE);
  } finally {
    await resumeConnection();
    // Without screens there is no home to stop the service, and a success may still have to be told.
    if (!AppScreen.modalDialogView) stop();
  }
}

// What the screens ask

function runOrLog(): Run | undefined {
  if (!current) logDebug('FwUpdateService is not running');
  return current;
}

async function requestVersionCheck(): Promise<void> {
  const run = runOrLog();
  if (!run) return;
  if (status() === NO_NEED_UPDATE) logDebug('FW version is latest');
  if (status() !== IDLE) return;
  if (isBlocking) waiting = run;
  await alone(() => check(run));
}

async function requestDownloadCfm(): Promise<void> {
  const run = runOrLog();
  if (!run) return;
  const { offer } = run;
  if (status() !== DOWNLOADABLE || !offer) throw new Error('invalid state: requestDownload');
  await alone(() => confirmAndDownload(run, offer));
}

async function requestUpdateCfm(): Promise<void> {
  const run = runOrLog();
  if (!run) return;
  const { offer } = run;
  if (status() !== UPDATABLE || !offer) throw new Error('invalid state: requestUpdate');
  await alone(() => withDialog(run, (dialogId) => confirmAndUpdate(run, offer, dialogId)));
}

function removeUpdateFileIfNeed(): void {
  if (!current || status() !== NO_NEED_UPDATE) return;
  unawaited(FwLocalFile.removeAll(current.device.modelInfo.modelName));
}

/** A pair of which one bud was away could not tell whether it needs an update: its check has come to no end. */
function checkOnceBothAreThere(): void {
  if (status() !== VERSION_CHECKING || isBlocking || !FirmwareVersionFunc.getRefSecondary()) return;
  FwUpdateServiceStatusFunc.init();
  requestVersionCheck().catch(logDebugError);
}

async function start(): Promise<void> {
  if (current) throw new Error('FwUpdateService is already running');
  const device = getConnectedDevice();
  if (!device) throw new Error('device is disconnected');
  logDebug('FwUpdateService start');
  const subscriptions = [
    ConnectionManagerFunc.setOnDisconnected(() => {
      logDebug('FwUpdateService: onDisconnected -> dialog.dismissAndRelease');
      stop();
    }),
    getDefaultStore().sub(FirmwareVersionState, checkOnceBothAreThere),
  ];
  let end = () => {};
  const hasEnded = new Promise<void>((resolve) => {
    end = resolve;
  });
  const run: Run = { device, subscriptions, hasEnded, end };
  current = run;
  if (!supportFwUpdateV2(device)) {
    await withDialog(run, (dialogId) => checkBootModeForV1(device, dialogId)).catch(logDebugError);
  }
  if (run !== current) return;
  await requestVersionCheck();
  // A dialog that has outlived its screens may be about to use one.
  if (AppScreen.modalDialogView?.canAcquireDialogId()) removeUpdateFileIfNeed();
}

/** Does not wait for a step that runs, and does not abort a transfer. */
function stop(): void {
  if (!current) return;
  logDebug('FwUpdateService stop');
  const { subscriptions, end, dialogId, sequence } = current;
  current = undefined;
  for (const unsubscribe of subscriptions) unsubscribe();
  end();
  setOfferedUpdate(undefined);
  FwUpdateServiceStatusFunc.init();
  if (dialogId !== undefined) unawaited(releaseDialog(dialogId));
  sequence?.stop();
  ConnectionManagerFunc.resume();
}

export const FwUpdateService = {
  start,
  stop,
  isRunning: () => current !== undefined,
  requestVersionCheck,
  requestDownloadCfm,
  requestUpdateCfm,
  removeUpdateFileIfNeed,
  firebaseCancelEvent,
};

/** Starting includes a check. */
export const execFwUpdateService = (): Promise<void> => (current ? requestVersionCheck() : start());
