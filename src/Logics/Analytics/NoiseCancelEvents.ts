import { NcSystemResult } from '../../Models/SoundTypes';
import { connectedModelName, logAnalyticsEvent } from './logAnalyticsEvent';
import { noiseCancelPresetName } from './settingEvents';

function resultName(result: number): string {
  if (result === NcSystemResult.SUCCESS) return 'Success';
  return result === NcSystemResult.FAILED ? 'Failed' : 'Cancel';
}

export const setPersonalizedEvent = (
  result: number,
  leftLeakLevel: number,
  rightLeakLevel: number,
): void =>
  logAnalyticsEvent('SetNcPersonalized', {
    device: connectedModelName(),
    result: resultName(result),
    leftLeakLevel,
    rightLeakLevel,
  });

export function setOptimizedEvent(result: number, preset?: number): void {
  if (preset === undefined) return;
  logAnalyticsEvent('SetNcOptimized', {
    device: connectedModelName(),
    result: resultName(result),
    ncPreset: noiseCancelPresetName(preset),
  });
}
