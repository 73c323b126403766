import { getDefaultStore } from 'jotai';
import type { BatteryInfo } from '../../../Transports/CommandTransport';
import { keysOf } from '../../../Utils/keysOf';
import { logDebug } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { BudsInfoState } from '../BudsInfo/BudsInfoState';
import { readSetting, resetCell } from '../settingAccess';
import { BatteryInfoState, type BatteryLevels, UNKNOWN_LEVELS } from './BatteryInfoState';
import { canGetBatteryInfo } from './batterySupport';
import { batteryVoltageToPercent } from './batteryVoltage';

const store = getDefaultStore();

const getRefBatteryInfo = () => store.get(BatteryInfoState);

/** Devices report an unknown level as a number above 100. */
const knownLevel = (level: number | undefined) =>
  level !== undefined && level <= 100 ? level : -1;

const reported = ({ lowBattState, slaveLevel, slaveLowBattState = 0 }: BatteryInfo) => ({
  secondaryLevel: store.get(BudsInfoState).isSecondaryConnected ? knownLevel(slaveLevel) : -1,
  isPrimaryLowBattery: lowBattState !== 0,
  isSecondaryLowBattery: slaveLowBattState !== 0,
});

/** Never tells the case, and a level of 0 only means that there is nothing new. */
function onBatteryInfoChanged(info: BatteryInfo): void {
  const before = getRefBatteryInfo();
  const primaryLevel = info.level > 0 ? info.level : before.primaryLevel;
  const levels: BatteryLevels = { ...before, primaryLevel, ...reported(info) };
  const keys = keysOf(levels);
  if (keys.every((key) => levels[key] === before[key])) return;
  logDebug(`onBatteryInfoChanged: ${JSON.stringify(levels)}`);
  store.set(BatteryInfoState, levels);
}

function init(): void {
  resetCell(BatteryInfoState);
  const device = getConnectedDevice();
  if (!device) return;
  device.transport.setOnBatteryInfoChanged?.(onBatteryInfoChanged);
  logDebug('init: BatteryInfo');
}

const queryLevels = () =>
  readSetting('getBatteryInfo', canGetBatteryInfo, (info) => {
    const levels = {
      primaryLevel: info.level,
      caseLevel: knownLevel(info.caseLevel),
      ...reported(info),
    };
    store.set(BatteryInfoState, levels);
    return (
      `getBatteryInfo: ${levels.primaryLevel}% ${levels.isPrimaryLowBattery} ` +
      `${levels.secondaryLevel}% ${levels.isSecondaryLowBattery} ${levels.caseLevel}`
    );
  });

const queryVoltage = () =>
  readSetting(
    'getCurrentBatteryLevel',
    () => true,
    (voltage) => {
      const { modelName = '', lowBatteryVoltage = 0 } = getConnectedDevice()?.modelInfo ?? {};
      store.set(BatteryInfoState, {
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
