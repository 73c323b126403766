/** What the first units read of a device: versions, earbud roles, battery, build number, name. */

import { holdDevice } from '../../../simulator/testing/heldDevice';
import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';
import { DAR6_MODEL_INFO } from '../../Models/records/DAR6';
import { LUN6_MODEL_INFO } from '../../Models/records/LUN6';
import { MEL2_MODEL_INFO } from '../../Models/records/MEL2';
import { ORB6_MODEL_INFO } from '../../Models/records/ORB6';
import { QEN8_MODEL_INFO } from '../../Models/records/QEN8';
import { SPK4_MODEL_INFO } from '../../Models/records/SPK4';
import { WDN1_MODEL_INFO } from '../../Models/records/WDN1';
import type { BatteryInfo, CommandTransport } from '../../Transports/CommandTransport';
import { BatteryInfoFunc } from './BatteryInfo/BatteryInfoFunc';
import { BatteryInfoUtils } from './BatteryInfo/BatteryInfoUtils';
import { BudsInfoFunc } from './BudsInfo/BudsInfoFunc';
import { BudsInfoState } from './BudsInfo/BudsInfoState';
import { BuildNumberFunc } from './BuildNumber/BuildNumberFunc';
import { DeviceNameFunc } from './DeviceName/DeviceNameFunc';
import { setAsTold } from './deviceCells';
import { FirmwareVersionFunc } from './FirmwareVersion/FirmwareVersionFunc';

function hold(model: DeviceModelInfo, operations: Partial<CommandTransport> = {}): void {
  holdDevice(model, operations);
  for (const unit of [FirmwareVersionFunc, BudsInfoFunc, BatteryInfoFunc, BuildNumberFunc]) {
    unit.init();
  }
}

const versions = () => [FirmwareVersionFunc.getRefPrimary(), FirmwareVersionFunc.getRefSecondary()];

test.each([
  // Buds that mirror each other have one version, and nobody asks the second one.
  {
    name: 'mirroring',
    model: {
      ...LUN6_MODEL_INFO,
      supportFeatures: { ...LUN6_MODEL_INFO.supportFeatures, getSlaveVersion: true },
    },
    secondary: 2,
    expected: [7, 7],
  },
  { name: 'separate', model: DAR6_MODEL_INFO, secondary: 2, expected: [7, 8] },
  { name: 'a bud that is away', model: DAR6_MODEL_INFO, secondary: 0, expected: [7, 0] },
  { name: 'one body', model: SPK4_MODEL_INFO, secondary: 1, expected: [7, 0] },
])('versions, $name', async ({ model, secondary, expected }) => {
  hold(model, {
    getApplicationVersion: async () => 7,
    getSecondaryFirmwareVersion: async () => 8,
    getSecondaryState: async () => secondary,
  });
  await BudsInfoFunc.querySecondaryState();
  await FirmwareVersionFunc.queryPrimary();
  await FirmwareVersionFunc.querySecondary();
  expect(versions()).toEqual(expected);
});

test('tells of a change of the earbuds once', () => {
  let report: (state: number) => void = () => {};
  hold(LUN6_MODEL_INFO, {
    setOnSecondaryStateChanged: (callback) => {
      report = callback;
    },
  });
  const heard: boolean[] = [];
  const unsubscribe = BudsInfoFunc.setOnBudsInfoChanged(() =>
    heard.push(BudsInfoFunc.getRefIsSecondaryConnected()),
  );
  for (const state of [1, 2, 0]) report(state);
  unsubscribe();
  expect(heard).toEqual([true, false]);
});

test.each<[string, Partial<BatteryInfo>, boolean, number[]]>([
  ['both buds', { slaveLevel: 80, caseLevel: 40 }, true, [60, 80, 40]],
  ['unknown levels', { slaveLevel: 101, caseLevel: 255 }, true, [60, -1, -1]],
  ['a bud that is away', { slaveLevel: 80 }, false, [60, -1, -1]],
])('battery, %s', async (_, reply, isSecondaryConnected, expected) => {
  let report: (info: BatteryInfo) => void = () => {};
  const info = { level: 60, lowBattState: 0, ...reply };
  hold(LUN6_MODEL_INFO, {
    getBatteryInfo: async () => info,
    setOnBatteryInfoChanged: (callback) => {
      report = callback;
    },
  });
  setAsTold(BudsInfoState, { primaryBud: 'R', isSecondaryConnected });
  await BatteryInfoFunc.query();
  const levels = () => {
    const { primaryLevel, secondaryLevel, caseLevel } = BatteryInfoFunc.getRefBatteryInfo();
    return [primaryLevel, secondaryLevel, caseLevel];
  };
  expect(levels()).toEqual(expected);
  // A notification leaves the case alone, and level 0 means that there is nothing new.
  report({ ...info, level: 0, caseLevel: 7 });
  expect(levels()).toEqual(expected);
});

test.each([
  [SPK4_MODEL_INFO, 3689, 1, false],
  [SPK4_MODEL_INFO, 3690, 5, false],
  [SPK4_MODEL_INFO, 4200, 100, false],
  [QEN8_MODEL_INFO, 4049, 95, false],
  [QEN8_MODEL_INFO, 3500, 5, true],
  [MEL2_MODEL_INFO, 3400, 1, false],
])('%o at %i', async (model, voltage, primaryLevel, isPrimaryLowBattery) => {
  hold(model, { getCurrentBatteryLevel: async () => voltage });
  await BatteryInfoFunc.query();
  expect(BatteryInfoFunc.getRefBatteryInfo()).toMatchObject({ primaryLevel, isPrimaryLowBattery });
  expect(await BatteryInfoUtils.isLowBattery()).toBe(isPrimaryLowBattery);
});

test.each([
  [LUN6_MODEL_INFO, [0, 1, 1, 95]],
  [ORB6_MODEL_INFO, [0, 5, 5, 100]],
  [WDN1_MODEL_INFO, [0, 1, 10, 100]],
])('shown levels', (model, expected) => {
  hold(model);
  expect([-1, 0, 3, 97].map((level) => BatteryInfoUtils.round(level))).toEqual(expected);
  expect(BatteryInfoUtils.round(0, true)).toBe(0);
});

test('build numbers are asked for where the firmware has them', async () => {
  const asked: number[] = [];
  for (const version of [4099, 4100, 4101, 4102]) {
    hold(DAR6_MODEL_INFO, {
      getApplicationVersion: async () => version,
      getBuildNumber: async () => {
        asked.push(version);
        return [0x1a, 255];
      },
    });
    await FirmwareVersionFunc.queryPrimary();
    await BuildNumberFunc.query();
  }
  expect(asked).toEqual([4100, 4102]);
  const texts = [
    BuildNumberFunc.getRefPrimaryBuildNumber(),
    BuildNumberFunc.getRefSecondaryBuildNumber(),
  ];
  expect(texts).toEqual(['1A', '']);
});

test('a name loses what the device puts around it', async () => {
  hold(LUN6_MODEL_INFO, { getDeviceName: async () => 'L_Mine    ' });
  DeviceNameFunc.init();
  expect(DeviceNameFunc.getRefDeviceName()).toBe('NKP-LUN6');
  await DeviceNameFunc.query();
  expect(DeviceNameFunc.getRefDeviceName()).toBe('Mine');
});
