import { connectedModelName, logAnalyticsEvent } from '../../../Logics/Analytics/logAnalyticsEvent';
import type { EqMode } from '../../../Models/Equalizer';

export const reportEqMode = (settingValue: EqMode, isInitial: boolean) =>
  logAnalyticsEvent('SetEqMode', {
    device: connectedModelName(),
    settingValue,
    initialSetting: String(isInitial),
  });
