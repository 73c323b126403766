import { NcSystemResult } from '../../Models/SoundTypes';
import { connectedModelName, logAnalyticsEvent } from './logAnalyticsEvent';
import { noiseCancelPresetName } from './settingEvents';

function resultName(result: NcSystemResult): string {
  if (result === NcSystemResult.SUCCESS) return 'Success';
  return result === NcSystemResult.FAILED ? 'Failed' : 'Cancel';
}

export const setPersonalizedEvent = (
  result: NcSystemResult,
  leftLeakLevel: number,
  rightLeakLevel: number,
): void =>
  logAnalyticsEvent('SetNcPersonalized', {
    device: connectedModelName(),
    result: resultName(result),
    leftLeakLevel,
    rightLeakLevel,
  });

export function setOptimizedEvent(result: NcSystemResult, preset?: number): void {
  if (preset === undefined) return;
  logAnalyticsEvent('SetNcOptimized', {
    device: connectedModelName(),
    result: resultName(result),
    ncPreset: noiseCancelPresetName(preset),
  });
}
