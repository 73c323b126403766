import { holdDevice } from '../../../../simulator/testing/heldDevice';
import { wait } from '../../../../simulator/testing/phone';
import { CUB2_MODEL_INFO } from '../../../Models/records/CUB2';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { saveDeviceAppSetting } from '../../ConnectedDevice/DeviceAppSettings';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { resetCell } from '../../DeviceSettings/deviceCells';
import { FirmwareVersionState } from '../../DeviceSettings/FirmwareVersion/FirmwareVersionState';
import { GfpsModelIdFunc } from '../../DeviceSettings/GfpsModelId/GfpsModelIdFunc';
import { postProcess } from './fastPairRepair';

jest.mock('../../../Models/gfpsKeyData', () => ({
  gfpsKeyData: [
    {
      device: 21,
      data: [
        { colorName: 'BK', modelId: '0000B1', publicKey: [1], privateKey: [2] },
        { colorName: 'WH', modelId: '0A0BFF', publicKey: [3], privateKey: [4] },
      ],
    },
  ],
}));

const IDENTITY = [[0x0a, 0x0b, 0xff], [3], [4]];

test.each([
  { name: 'a white device that turned black', current: '0000B1', saved: '0A0BFF', sent: IDENTITY },
  { name: 'older firmware', current: '0000B1', saved: '0A0BFF', version: 0x1021, sent: [] },
  { name: 'another colour', current: '00CAFE', saved: '0A0BFF', sent: [] },
  // Would fail every later synchronisation.
  { name: 'a saved identity that nobody knows', current: '0000B1', saved: '123456', sent: [] },
  {
    name: 'a device that refuses',
    current: '0000B1',
    saved: '0A0BFF',
    refuses: true,
    sent: IDENTITY.slice(0, 1),
  },
])('$name', async ({ current, saved, version = 0x1022, refuses, sent }) => {
  const written: number[][] = [];
  const write = async (bytes: number[]) => {
    written.push(bytes);
    if (refuses) throw new Error('refused');
  };
  const operations = { setGfpsModelId: write, setGfpsPublicKey: write, setGfpsPrivateKey: write };
  holdDevice(CUB2_MODEL_INFO, operations);
  resetCell(FirmwareVersionState, { primaryVersion: version, secondaryVersion: 0 });
  GfpsModelIdFunc.setGfpsModelId(current);
  const stored = saveDeviceAppSetting('cub2GfpsModelId', saved);
  await wait(5);
  await stored;
  await postProcess(getConnectedDevice() as NkDevice);
  expect(written).toEqual(sent);
});
