import { getDefaultStore } from 'jotai';
import { type BatteryInfo, operations } from '../../../Transports/CommandTransport';
import { logDebug } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { BudsInfoState } from '../BudsInfo/BudsInfoState';
import { resetCell, setAsTold } from '../deviceCells';
import { readSetting } from '../settingAccess';
import { BatteryInfoState, UNKNOWN_LEVELS } from './BatteryInfoState';
import { canGetBatteryInfo } from './batterySupport';
import { batteryVoltageToPercent } from './batteryVoltage';

const store = getDefaultStore();

const getRefBatteryInfo = () => store.get(BatteryInfoState);

/** Devices report an unknown level as a number above 100. */
export const knownLevel = (level: number | undefined) =>
  level !== undefined && level <= 100 ? level : -1;

const reported = ({ lowBattState, slaveLevel, slaveLowBattState = 0 }: BatteryInfo) => ({
  secondaryLevel: store.get(BudsInfoState).isSecondaryConnected ? knownLevel(slaveLevel) : -1,
  isPrimaryLowBattery: lowBattState !== 0,
  isSecondaryLowBattery: slaveLowBattState !== 0,
});

/** Never tells the case, and a level of 0 only means that there is nothing new. */
function onBatteryInfoChanged(info: BatteryInfo): void {
  const levels = { ...(info.level > 0 && { primaryLevel: info.level }), ...reported(info) };
  if (!setAsTold(BatteryInfoState, (before) => ({ ...before, ...levels }))) return;
  logDebug(`onBatteryInfoChanged: ${JSON.stringify(getRefBatteryInfo())}`);
}

function init(): void {
  resetCell(BatteryInfoState);
  const device = getConnectedDevice();
  if (!device) return;
  device.transport.setOnBatteryInfoChanged?.(onBatteryInfoChanged);
  logDebug('init: BatteryInfo');
}

const queryLevels = () =>
  readSetting(operations.getBatteryInfo, canGetBatteryInfo, (info) => {
    const levels = {
      primaryLevel: info.level,
      caseLevel: knownLevel(info.caseLevel),
      ...reported(info),
    };
    setAsTold(BatteryInfoState, levels);
    return (
      `getBatteryInfo: ${levels.primaryLevel}% ${levels.isPrimaryLowBattery} ` +
      `${levels.secondaryLevel}% ${levels.isSecondaryLowBattery} ${levels.caseLevel}`
    );
  });

const queryVoltage = () =>
  readSetting(
    operations.getCurrentBatteryLevel,
    () => true,
    (voltage) => {
      const { modelName = '', lowBatteryVoltage = 0 } = getConnectedDevice()?.modelInfo ?? {};
      setAsTold(BatteryInfoState, {
        ...UNKNOWN_LEVELS,
        primaryLevel: batteryVoltageToPercent(voltage, modelName),
        isPrimaryLowBattery: voltage <= lowBatteryVoltage,
      });
      return `getCurrentBatteryLevel: ${voltage} mV`;
    },
  );

async function query(): Promise<void> {
  if (!canGetBatteryInfo(getConnectedDevice())) return queryVoltage();
  logDebug('BatteryInfoFunc.query: START');
  try {
    await queryLevels();
  } finally {
    logDebug('BatteryInfoFunc.query: END');
  }
}

export const BatteryInfoFunc = { init, query, getRefBatteryInfo };
