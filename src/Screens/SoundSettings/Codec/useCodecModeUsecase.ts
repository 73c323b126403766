import { useEffect, useState } from 'react';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../../Logics/ConnectedDevice/NkDevice';
import { ConnectionManagerFunc } from '../../../Logics/ConnectionManager/ConnectionManagerFunc';
import { CodecModeFunc } from '../../../Logics/DeviceSettings/CodecMode/CodecModeFunc';
import { CodecModeUtils } from '../../../Logics/DeviceSettings/CodecMode/CodecModeUtils';
import { LowLatencyModeFunc } from '../../../Logics/DeviceSettings/LowLatencyMode/LowLatencyModeFunc';
import { LowLatencyModeUtils } from '../../../Logics/DeviceSettings/LowLatencyMode/LowLatencyModeUtils';
import { StreamingCodecFunc } from '../../../Logics/DeviceSettings/StreamingCodec/StreamingCodecFunc';
import { SystemControlFunc } from '../../../Logics/DeviceSettings/SystemControl/SystemControlFunc';
import { SystemControlUtils } from '../../../Logics/DeviceSettings/SystemControl/SystemControlUtils';
import { DeviceModelType } from '../../../Models/ProductIds';
import { CodecModeType } from '../../../Models/SoundTypes';
import { BackgroundTimer, sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebugError } from '../../../Utils/log';
import { useCodecMode } from '../../accessors/useCodecMode';

/** A new codec counts from the next audio link on. These are the ways in which models get one. */
export const CodecUseCaseType = {
  NONE: 0,
  /** The user puts the device into its case and takes it out again. */
  IN_CASE: 1,
  REBOOT: 2,
  /** The device forms its link anew by itself, as it does with the two below. */
  RECONNECT: 3,
  /** Some codecs end low latency. */
  LOW_LATENCY_OFF: 4,
  /** LDAC comes with a note on power and radio conditions. */
  LDAC_ON: 5,
} as const;
export type CodecUseCaseType = (typeof CodecUseCaseType)[keyof typeof CodecUseCaseType];

type Confirm = () => Promise<boolean>;

const RECONNECT_MS = 3000;
const STREAM_START_MS = 1000;

function wayOf(device: NkDevice | null): CodecUseCaseType {
  if (!device) return CodecUseCaseType.NONE;
  if (device.modelType === DeviceModelType.NKP_ORB6) return CodecUseCaseType.LDAC_ON;
  if (LowLatencyModeUtils.unsupportedCodec(device).length > 0)
    return CodecUseCaseType.LOW_LATENCY_OFF;
  if (device.modelInfo.supportFeatures.codecNoReset) return CodecUseCaseType.RECONNECT;
  return SystemControlUtils.canReboot(device) ? CodecUseCaseType.REBOOT : CodecUseCaseType.IN_CASE;
}

export function rereadStreamingCodec(): void {
  StreamingCodecFunc.query().catch(logDebugError);
}

async function changeAndReboot(mode: number): Promise<void> {
  await CodecModeFunc.mutate(mode);
  await SystemControlFunc.rebootAndWaitDisconnection(false);
}

/** The audio link drops for a moment, which must not count as the loss of the device. */
async function changeAndReconnect(mode: number, mayEndLowLatency: boolean): Promise<void> {
  ConnectionManagerFunc.pause();
  try {
    await CodecModeFunc.mutate(mode);
    if (mayEndLowLatency) await LowLatencyModeFunc.query().catch(logDebugError);
    await sleep_promise(RECONNECT_MS);
    BackgroundTimer.setTimeout(rereadStreamingCodec, STREAM_START_MS);
  } finally {
    ConnectionManagerFunc.resume();
  }
}

/** The caller picks the operation that `useCaseType` names, and shows its questions and failures. */
export function useCodecModeUsecase() {
  const device = getConnectedDevice();
  const [isInProgress, setIsInProgress] = useState(false);
  useEffect(() => {
    if (device) rereadStreamingCodec();
  }, [device]);

  async function run(change: () => Promise<void>, confirm: Confirm | false = false): Promise<void> {
    if (!device || (confirm && !(await confirm()))) return;
    setIsInProgress(true);
    try {
      await change();
    } finally {
      setIsInProgress(false);
    }
  }

  const endsLowLatency = (mode: number) =>
    LowLatencyModeFunc.getRefLowLatencyMode() &&
    LowLatencyModeUtils.unsupportedCodec(device).includes(mode);
  const isLdac = (mode: number) => mode === CodecModeType.AUTO || mode === CodecModeType.LDAC;

  return {
    codecMode: useCodecMode(),
    supportCodecs: CodecModeUtils.createCodecArray(device),
    useCaseType: wayOf(device),
    isInProgress,
    async setCodecModeAndInCase(mode: number, showGuide: () => void): Promise<void> {
      if (!device) return;
      await CodecModeFunc.mutate(mode);
      showGuide();
    },
    setCodecModeAndReset: (mode: number, confirm: Confirm) =>
      run(() => changeAndReboot(mode), confirm),
    setCodecModeAndReconnect: (mode: number) => run(() => changeAndReconnect(mode, false)),
    setCodecModeAndLowLatencyOff: (mode: number, confirm: Confirm) =>
      run(() => changeAndReconnect(mode, true), endsLowLatency(mode) && confirm),
    setCodecModeWithLdacNote: (mode: number, confirm: Confirm) =>
      run(() => changeAndReconnect(mode, true), isLdac(mode) && confirm),
  };
}
