import { getDefaultStore } from 'jotai';
import { AmbienceMode } from '../../../Models/SoundTypes';
import { logDebug, logDebugError } from '../../../Utils/log';
import { analyticsEventType, setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { offers } from '../../DeviceUtils/DeviceUtils';
import { resetCell } from '../deviceCells';
import { pacedWrites } from '../pacedWrites';
import {
  AmbienceModeState,
  HearThroughLevelState,
  NoiseCancellingPresetState,
} from './AmbienceControlState';
import { AmbienceControlUtils } from './AmbienceControlUtils';
import { blockSetAmbience, releaseBlockingAmbience } from './ambienceBlocking';
import { getAmbienceModeV1, onAmbienceModeChangedV1, setAmbienceModeV1 } from './ambienceV1';
import { getAmbienceModeV2, onAmbienceModeChangedV2, setAmbienceModeV2 } from './ambienceV2';

const store = getDefaultStore();

const V1 = { get: getAmbienceModeV1, set: setAmbienceModeV1, onChanged: onAmbienceModeChangedV1 };
const V2 = { get: getAmbienceModeV2, set: setAmbienceModeV2, onChanged: onAmbienceModeChangedV2 };

const canSetAmbienceModeV2 = offers((features) => features.ambienceModeV2);
const variantOf = (device: NkDevice) => (canSetAmbienceModeV2(device) ? V2 : V1);

function deviceWithAmbience(): NkDevice | null {
  const device = getConnectedDevice();
  return AmbienceControlUtils.canSetAmbienceMode(device) ? device : null;
}

const getRefHearThroughLevel = () => store.get(HearThroughLevelState);

async function query(): Promise<void> {
  const device = deviceWithAmbience();
  if (device) await variantOf(device).get(device);
}

/** The bare write: no busy flag, no pacing, no analytics. */
async function mutate(mode: number, level?: number): Promise<void> {
  const device = deviceWithAmbience();
  if (device) await variantOf(device).set(device, mode, level);
}

async function mutateMode(mode: number): Promise<void> {
  if (!deviceWithAmbience()) return;
  await blockSetAmbience(() => mutate(mode));
  setAnalyticsLogEvent(analyticsEventType.setAmbience, mode);
}

async function mutateNoiseCancellingPreset(preset: number): Promise<void> {
  await blockSetAmbience(() => mutate(AmbienceMode.NOISE_CANCEL, preset));
  setAnalyticsLogEvent(analyticsEventType.setNoiseCancelPreset, preset);
}

const levelWrites = pacedWrites<{ level: number; withBlocking: boolean }>({
  name: 'mutateHearThroughLevel',
  pauseMs: 1000,
  async write({ level, withBlocking }, isFirst) {
    const change = () => mutate(AmbienceMode.HEAR_THROUGH, level);
    const changeMs = getConnectedDevice()?.modelInfo.supportFeatures.htLevelChangeTime;
    await (isFirst && withBlocking ? blockSetAmbience(change, changeMs) : change());
    if (isFirst) setAnalyticsLogEvent(analyticsEventType.setHearThroughLevel, level);
  },
});

async function mutateHearThroughLevel(level: number, withBlocking = false): Promise<void> {
  // Back at the level that the device has: one that waits is no longer wanted.
  if (level === getRefHearThroughLevel()) return levelWrites.dropWaiting();
  try {
    await levelWrites.request({ level, withBlocking });
  } catch (error) {
    releaseBlockingAmbience();
    throw error;
  }
}

function init(): void {
  resetCell(AmbienceModeState);
  resetCell(HearThroughLevelState);
  resetCell(NoiseCancellingPresetState);
  levelWrites.reset();
  const device = getConnectedDevice();
  if (!device) return;
  device.transport.setOnAmbienceModeChanged?.((mode) => {
    variantOf(device).onChanged(device, mode).catch(logDebugError);
  });
  logDebug('init: AmbienceControl');
}

export const AmbienceControlFunc = {
  init,
  query,
  mutate,
  mutateMode,
  mutateHearThroughLevel,
  mutateNoiseCancellingPreset,
  getRefAmbiemceMode: () => store.get(AmbienceModeState),
  getRefHearThroughLevel,
  getRefNoiseCancellingPreset: () => store.get(NoiseCancellingPresetState),
};
