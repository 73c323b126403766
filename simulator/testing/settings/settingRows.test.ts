import { ProtocolType } from '../../../src/Models/ProductIds';
import type { OperationName } from '../../../src/Transports/CommandTransport';
import { createCommandTransport } from '../../../src/Transports/createCommandTransport';
import { operationsOf } from './operationsOf';
import { settingRows } from './settingRows';
import { allReads } from './wrongCells';

/** What a device is and how it is connected; the rest has no cell that both kinds of phone show. */
const NO_SETTINGS: readonly OperationName[] = [
  'getApplicationVersion',
  'getSecondaryFirmwareVersion',
  'getBuildNumber',
  'getProductId',
  'getColorId',
  'getGfpsModelId',
  'getGfpsPublicKey',
  'getGfpsPrivateKey',
  'getBdAddress',
  'getAppBdAddress',
  'getNumberOfAppConnections',
  'getBrEdrConnectionState',
  'getLrInfo',
  'getPrimaryRssiIos',
  'getSecondaryRssi',
  'getBatteryInfo',
  'getCurrentBatteryLevel',
  'getBootMode',

  'getProductSettings',
  'getHfpCodec',
  'getNoiseCancellingGain',
  'getFunctionKeySetting',
  'getTouchSensorRegisterValue',
];

/** No screen changes it, and it is written in another unit than it is read. */
const NOT_CHANGED = ['tap interval'];

const operations = new Set(
  Object.values(ProtocolType).flatMap((protocol) => operationsOf(createCommandTransport(protocol))),
);

test('every setting that a protocol can read has its row', () => {
  const known = new Set<string>([...allReads(), ...NO_SETTINGS]);
  const asked = [...operations].filter((name) => name.startsWith('get'));
  expect(asked.filter((name) => !known.has(name))).toEqual([]);
});

test('every row changes its setting where a protocol can', () => {
  const unchanged = Object.entries(settingRows).filter(
    ([, { change, reads }]) =>
      !change && reads.some((name) => operations.has(name.replace('get', 'set'))),
  );
  expect(unchanged.map(([name]) => name)).toEqual(NOT_CHANGED);
});
