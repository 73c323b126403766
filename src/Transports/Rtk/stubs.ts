import type { OperationTable } from '../CommandTransport';
import { stub } from '../offering';

const missing = stub('RTK Method not implemented.');
const missingV2 = stub('Method not implemented.');

export const stubs = {
  getCurrentBatteryLevel: missing,
  getSecondaryFirmwareVersion: missing,
  getBuildNumber: missing,
  getTwsPlusMode: missing,
  getAmbienceMode: missing,
  setAmbiecneMode: missing,
  getKeyAssignMode: missing,
  setKeyAssignMode: missing,
  getFunctionKeySetting: missing,
  setFunctionKeySetting: missing,
  getAutoPowerOffTimer: missing,
  setAutoPowerOffTimer: missing,
  getEarDetectionMode: missing,
  setEarDetectionMode: missing,
  getAutoPlayPauseMode: missing,
  setAutoPlayPauseMode: missing,
  getEarDetectionPowerOffTimer: missing,
  setEarDetectionPowerOffTimer: missing,
  getBootMode: missing,
  setBootMode: missing,
  retrievePsKey: missing,
  setDataEndPointMode: missing,
  startNcOptimization: missing,
  getNcPersonalizationState: missing,
  startNcPersonalization: missing,
  resetNcPersonalization: missing,
  cancelNcPersonalization: missing,
  getQhtMode: missing,
  setQhtMode: missing,
  getQhtStreamingMode: missing,
  setQhtStreamingMode: missing,
  getCodecModeV2: missingV2,
  setCodecModeV2: missingV2,
} satisfies OperationTable;
