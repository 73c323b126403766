import { offers } from '../../DeviceUtils/DeviceUtils';

/** The others tell a voltage. */
export const canGetBatteryInfo = offers((features) => features.getBatteryInfo);
export const isShowSlaveBatteryInfo = offers((features) => features.showSecondaryBatteryInfo);
export const canGetCaseBatteryInfo = offers((features) => features.getCaseBatteryInfo);
