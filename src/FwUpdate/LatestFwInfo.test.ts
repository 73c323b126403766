import { holdDevice } from '../../simulator/testing/heldDevice';
import { wait } from '../../simulator/testing/phone';
import { ServerIfController } from '../Logics/AppService/ServerIfController';
import { getConnectedDevice } from '../Logics/ConnectedDevice/ConnectedDevice';
import { DAR1_MODEL_INFO } from '../Models/records/DAR1';
import { FwInfoType, LatestFwInfo } from './LatestFwInfo';

async function fetched(version: string, ...names: string[]): Promise<LatestFwInfo> {
  const files = names.map((name) => ({ name, url: '', size: 1, checksum: 'c' }));
  jest
    .spyOn(ServerIfController, 'getLatestVersionInfo')
    .mockResolvedValue({ success: true, data: { version, files } });
  holdDevice(DAR1_MODEL_INFO);
  const device = getConnectedDevice();
  if (!device) throw new Error('No device');
  const latest = new LatestFwInfo(device);
  await Promise.all([latest.fetch(), wait(100)]);
  return latest;
}

test.each([
  ['0', 'a.bin'],
  ['zz', 'a.bin'],
  ['12345', 'a.bin'],
  ['1012/../../x', 'a.bin'],
  ['1012', 'a_1/.._slave.bin'],
])('no path is made of the version %s with the file %s', async (version, name) => {
  await expect(fetched(version, 'a.bin', name)).rejects.toThrow(
    'parse error: invalid version string',
  );
});

test('the secondary bud’s file is never the main one', async () => {
  await expect(fetched('1012', 'notes.txt', 'a_1011_slave.bin')).rejects.toThrow(
    'parse error: Invalid versin info',
  );
});

test('the secondary bud goes by the version of its own file, and drops out once it has it', async () => {
  const latest = await fetched('1012', 'a_1011_slave.bin', 'a.bin');
  expect(latest).toMatchObject({ downloadInfo: { name: 'a.bin' }, slaveVersion: 0x1011 });
  expect(() => latest.needSlaveUpdate(0)).toThrow('Invalid state: slave fw version');
  expect([latest.needSlaveUpdate(0x1010), latest.type]).toEqual([true, FwInfoType.MULTI_FILE_TW]);
  expect([latest.needSlaveUpdate(0x1011), latest.type]).toEqual([false, FwInfoType.SINGLE_FILE]);
});
