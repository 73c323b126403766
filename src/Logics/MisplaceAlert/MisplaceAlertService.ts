/** Reads the signal of both buds again and again, and tells when its verdict on one of them changes. */
import { getDefaultStore } from 'jotai';
import { NotImplementedError } from '../../Models/errors';
import { ProtocolType } from '../../Models/ProductIds';
import { nativeModule, phone } from '../../Native/phone';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../Utils/log';
import { isAndroid, isIOS } from '../../Utils/Platform';
import { QUELLIN_APP_UUID } from '../BackgroundConnection/backgroundBle';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { checkActiveDebugSettings } from '../DeveloperSettings/DebugFlags';
import { BudsInfoFunc } from '../DeviceSettings/BudsInfo/BudsInfoFunc';
import { type MisplacedState, ProductLocatorFunc } from '../ProductLocator/ProductLocatorFunc';
import { BleRssiAndroid } from './BleRssiAndroid';
import {
  cancelBleConnection,
  connectBle,
  isBleConnected,
  readRssiFromBleConnection,
} from './bleLink';
import { MisplaceAlertOptionsState } from './MisplaceAlertState';
import { RssiMonitorFunc } from './RssiMonitorFunc';
import {
  defaultThresholds,
  judgePrimary,
  judgeSecondary,
  NO_READINGS,
  type PrimaryJudgement,
  primaryLimits,
  type Readings,
  type Thresholds,
  type Verdict,
  withReading,
} from './signalVerdicts';

const PRIMARY_CYCLE_MS = 1000;
const SECONDARY_CYCLE_MS = 3000;
const SCREEN_OFF_CYCLES = 7;
const PAUSE_IN_RESTART_MS = 100;

type Handler = (isMisplaced: boolean) => void;

/** From one start to its stop. After each wait a loop looks whether its own run still lasts. */
interface Run {
  device: NkDevice;
  thresholds: Thresholds;
  onPrimary: Handler;
  onSecondary: Handler;
  primaryReadings: Readings;
  primary: PrimaryJudgement;
  secondaryReadings: Readings;
  secondary: Verdict;
  screenOffCycles: number;
}

let current: Run | null = null;

const log = (text: string) => logDebug(`MisplaceAlertService: ${text}`);
const logReading = (text: string) => checkActiveDebugSettings() && log(text);
const logFailure = (what: string, error: unknown) =>
  log(`Failed to ${what} "${error instanceof Error ? error.message : error}"`);

const sample = (rssi: number) => ({ rssi, timestamp: phone().timers.now() });

export const usesIosBleLink = ({ modelInfo }: NkDevice) =>
  isIOS() && modelInfo.protocolType === ProtocolType.AIROHA;

const getLowRssiStatus = (): MisplacedState => ({
  primary: !!current?.primary.verdict,
  secondary: !!current?.secondary,
});

// The primary bud: its link to the phone

async function restartScan(run: Run, isScreenOn: boolean): Promise<void> {
  BleRssiAndroid.stopScan();
  await sleep_promise(PAUSE_IN_RESTART_MS);
  if (run === current) BleRssiAndroid.startScan(run.device.deviceId, QUELLIN_APP_UUID, isScreenOn);
}

/** Android needs another kind of scan while the screen stays off. */
function followScreen(run: Run, isScreenOn: boolean): void {
  const wasOff = run.screenOffCycles >= SCREEN_OFF_CYCLES;
  run.screenOffCycles = isScreenOn ? 0 : run.screenOffCycles + 1;
  const isOff = run.screenOffCycles >= SCREEN_OFF_CYCLES;
  if (isOff !== wasOff) restartScan(run, isScreenOn).catch(logDebugError);
}

async function readPrimary(device: NkDevice): Promise<number> {
  if (isAndroid()) return BleRssiAndroid.getRssi();
  if (usesIosBleLink(device)) return readRssiFromBleConnection();
  return (await device.transport.getPrimaryRssiIos?.()) ?? 0;
}

async function watchPrimary(run: Run): Promise<void> {
  const rssi = await readPrimary(run.device);
  if (run !== current) return;
  run.primaryReadings = withReading(run.primaryReadings, rssi);
  RssiMonitorFunc.setPrimary(sample(rssi));
  const { verdict: previous, isSemiLow } = run.primary;
  logReading(`primary RSSI=${run.primaryReadings[0]} IS_LOW=${previous} IS_SEMI_LOW=${isSemiLow}`);

  const isScreenOn = isIOS() || (await nativeModule('CommonModule').isScreenOn());
  if (run !== current) return;
  followScreen(run, isScreenOn);
  const { primaryRssiCorrectionValue } = getDefaultStore().get(MisplaceAlertOptionsState);
  const limits = primaryLimits(run.thresholds.primary, primaryRssiCorrectionValue, isScreenOn);
  run.primary = judgePrimary(run.primaryReadings, limits, run.primary);
  if (run.primary.verdict !== previous) run.onPrimary(!!run.primary.verdict);
}

function onPrimaryFailure(run: Run, error: unknown): void {
  logFailure('getPrimaryRssi', error);
  if (usesIosBleLink(run.device) && !isBleConnected()) {
    run.primary = { ...run.primary, verdict: null };
  }
}

// The secondary bud: its link to the primary one

async function watchSecondary(run: Run): Promise<void> {
  if (!BudsInfoFunc.getRefIsSecondaryConnected()) {
    run.secondaryReadings = NO_READINGS;
    run.secondary = null;
    // The locator would go on keeping the place where the bud was apart, also when it is back.
    ProductLocatorFunc.notifyMisplacedState(getLowRssiStatus());
    return;
  }
  const { transport } = run.device;
  if (!transport.getSecondaryRssi) throw new NotImplementedError('getSecondaryRssi');
  const rssi = await transport.getSecondaryRssi();
  if (run !== current) return;
  run.secondaryReadings = withReading(run.secondaryReadings, rssi);
  RssiMonitorFunc.setSecondary(sample(rssi));
  const previous = run.secondary;
  logReading(`secondary RSSI=${run.secondaryReadings[0]} IS_LOW=${previous}`);
  run.secondary = judgeSecondary(run.secondaryReadings, run.thresholds.secondary, previous);
  if (run.secondary !== previous) run.onSecondary(!!run.secondary);
}

// Runs

async function repeat(run: Run, cycleMs: number, cycle: () => Promise<void>): Promise<void> {
  while (run === current) {
    await sleep_promise(cycleMs);
    if (run === current) await cycle();
  }
}

function startLoops(run: Run): void {
  const primary = () => watchPrimary(run).catch((error) => onPrimaryFailure(run, error));
  const secondary = () =>
    watchSecondary(run).catch((error) => logFailure('getSecondaryRssi', error));
  repeat(run, PRIMARY_CYCLE_MS, primary)
    .then(() => logDebug('MisplaceAlertService was stopped.'))
    .catch(logDebugError);
  if (run.device.modelInfo.isTw) repeat(run, SECONDARY_CYCLE_MS, secondary).catch(logDebugError);
}

function startService(
  device: NkDevice,
  onPrimary: Handler,
  onSecondary: Handler,
  thresholds = device.modelInfo.supportFeatures.misplaceThreshold ?? defaultThresholds(),
): void {
  if (current) {
    logDebugError('MisplaceAlertService is already running');
    return;
  }
  logDebug('MisplaceAlertService will be started');
  current = {
    device,
    thresholds,
    onPrimary,
    onSecondary,
    primaryReadings: NO_READINGS,
    primary: { verdict: null, isSemiLow: false },
    secondaryReadings: NO_READINGS,
    secondary: null,
    screenOffCycles: 0,
  };
  if (isAndroid()) restartScan(current, true).catch(logDebugError);
  else if (usesIosBleLink(device)) connectBle(device.deviceId, QUELLIN_APP_UUID);
  startLoops(current);
}

function stopService(): void {
  if (!current) {
    logDebug('MisplaceAlertService is not running');
    return;
  }
  current = null;
  if (isAndroid()) BleRssiAndroid.stopScan();
  else cancelBleConnection();
  logDebug('MisplaceAlertService stop was requested.');
}

export const MisplaceAlertService = {
  /** A device that is read anew during a pause still has its monitor running. */
  initService(): void {
    if (current) stopService();
  },
  startService,
  stopService,
  isRunningService: () => current !== null,
  getLowRssiStatus,
  getSemiLowRssiStatus: () => current?.primary.isSemiLow ?? false,
  needsIosBleConnection: () => current !== null && usesIosBleLink(current.device),
};
