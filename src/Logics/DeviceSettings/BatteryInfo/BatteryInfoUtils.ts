import { floor5 } from '../../../Utils/Converters';
import { logDebugError } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { BatteryInfoFunc } from './BatteryInfoFunc';
import { canGetBatteryInfo, canGetCaseBatteryInfo, isShowSlaveBatteryInfo } from './batterySupport';

/** Asks the device anew; without an answer the last known state counts. */
async function isLowBattery(): Promise<boolean> {
  await BatteryInfoFunc.query().catch(logDebugError);
  const { isPrimaryLowBattery, isSecondaryLowBattery } = BatteryInfoFunc.getRefBatteryInfo();
  return isPrimaryLowBattery || isSecondaryLowBattery;
}

/** The level to show. A device that is on does not show 0, unless the caller wants it. */
function round(level: number, showsZero = false): number {
  if (level < 0 || (showsZero && level === 0)) return 0;
  const toShown = getConnectedDevice()?.modelInfo.batteryRoundFunc ?? floor5;
  return toShown(level) || 1;
}

export const BatteryInfoUtils = {
  canGetBatteryInfo,
  isShowSlaveBatteryInfo,
  canGetCaseBatteryInfo,
  isLowBattery,
  round,
};
