import type { NkDevice } from '../../../Models/NkDevice';

type MaybeDevice = NkDevice | null | undefined;

/** The others tell a voltage. */
export const canGetBatteryInfo = (device: MaybeDevice): boolean =>
  !!device?.modelInfo.supportFeatures.getBatteryInfo;

export const isShowSlaveBatteryInfo = (device: MaybeDevice): boolean =>
  !!device?.modelInfo.supportFeatures.showSecondaryBatteryInfo;

export const canGetCaseBatteryInfo = (device: MaybeDevice): boolean =>
  !!device?.modelInfo.supportFeatures.getCaseBatteryInfo;
