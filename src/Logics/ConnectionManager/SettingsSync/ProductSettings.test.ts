import { getDefaultStore } from 'jotai';
import { holdDevice } from '../../../../simulator/testing/heldDevice';
import { ORB6_MODEL_INFO } from '../../../Models/records/ORB6';
import { AutoPowerOffOnIdleState } from '../../DeviceSettings/AutoPowerOffOnIdle/AutoPowerOffOnIdleState';
import { BatteryInfoFunc } from '../../DeviceSettings/BatteryInfo/BatteryInfoFunc';
import { BudsInfoState } from '../../DeviceSettings/BudsInfo/BudsInfoState';
import { CallState } from '../../DeviceSettings/CallState/CallState';
import { resetCell } from '../../DeviceSettings/deviceCells';
import { FirmwareVersionState } from '../../DeviceSettings/FirmwareVersion/FirmwareVersionState';
import { GfpsModelIdFunc } from '../../DeviceSettings/GfpsModelId/GfpsModelIdFunc';
import { MultipointIsEnabledState } from '../../DeviceSettings/Multipoint/MultipointState';
import { TouchSensitivityState } from '../../DeviceSettings/TouchSensitivity/TouchSensitivityState';
import { VolumeBalanceState } from '../../DeviceSettings/VolumeBalance/VolumeBalanceState';
import { VpIdState } from '../../DeviceSettings/VpId/VpIdState';
import { ProductSettingsFunc } from './ProductSettings';

const store = getDefaultStore();

/** Connections, left bud primary, 70 % right, 60 % left, and so on. */
const SHORTEST = [
  1, 1, 70, 60, 1, 2, 0, 0x80, 0x01, 1, 9, 255, 1, 0x0a, 0x0b, 0x0c, 1, 2, 3, 0, 1, 0, 1, 4, 1, 2,
];

async function query(record: number[]): Promise<string | undefined> {
  holdDevice(ORB6_MODEL_INFO, { getProductSettings: async () => record });
  resetCell(FirmwareVersionState, { primaryVersion: 0xffff, secondaryVersion: 0 });
  return ProductSettingsFunc.query().then(
    () => undefined,
    ({ name }: Error) => name,
  );
}

test('one record fills the cells of many features', async () => {
  expect(await query(SHORTEST)).toBeUndefined();
  expect(store.get(BudsInfoState)).toEqual({ primaryBud: 'L', isSecondaryConnected: true });
  expect(BatteryInfoFunc.getRefBatteryInfo()).toMatchObject({
    primaryLevel: 60,
    secondaryLevel: 70,
  });
  expect(store.get(VpIdState)).toBe('8001');
  expect(store.get(VolumeBalanceState)).toBe(-1);
  expect(GfpsModelIdFunc.getRefGfpsModelId()).toBe('0A0B0C');
  expect(store.get(TouchSensitivityState)).toEqual({ isEnabled: true, sensitivity: 1 });

  // What older firmware leaves out
  const newer = () => [CallState, MultipointIsEnabledState].map((cell) => store.get(cell));
  expect(newer()).toEqual([false, true]);
  expect(store.get(AutoPowerOffOnIdleState)).toEqual({ isEnabled: false, timeoutMin: undefined });
  await query([...SHORTEST, 1, 0, 1, 30]);
  expect(newer()).toEqual([true, false]);
  expect(store.get(AutoPowerOffOnIdleState)).toEqual({ isEnabled: true, timeoutMin: 30 });
});

test('the bud that is away has no level', async () => {
  await query([1, 1, 255, 60, 0, ...SHORTEST.slice(5)]);
  expect(BatteryInfoFunc.getRefBatteryInfo()).toMatchObject({
    primaryLevel: 60,
    secondaryLevel: -1,
  });
});

test.each([
  ['of a device that another app holds', [2, ...SHORTEST.slice(1)], 'ConnectionLimitError'],
  ['that was cut off', SHORTEST.slice(0, 20), 'Error'],
])('a record %s changes nothing', async (_, record, error) => {
  resetCell(VolumeBalanceState, 3);
  expect(await query(record)).toBe(error);
  expect(store.get(VolumeBalanceState)).toBe(3);
});
