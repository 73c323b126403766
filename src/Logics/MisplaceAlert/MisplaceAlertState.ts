import { atom } from 'jotai';

export interface MisplaceAlertOptions {
  /** dB added to the limit below which the primary bud counts as left behind. */
  primaryRssiCorrectionValue: number;
}

export const defaultOptions: MisplaceAlertOptions = { primaryRssiCorrectionValue: 0 };

/** In effect: the user wants the alert for this device, and the product locator is on. */
export const MisplaceAlertState = atom(false);
export const MisplaceAlertOptionsState = atom(defaultOptions);

export interface RssiSample {
  /** dBm, as read; 0 stands for no reading. */
  rssi: number;
  timestamp: number;
}

const noSample: RssiSample = { rssi: -100, timestamp: 0 };

/** The newest reading of each bud, for developers. */
export const RssiMonitorPrimaryState = atom(noSample);
export const RssiMonitorSecondaryState = atom(noSample);
export const RssiMonitorLoggingState = atom(false);
