import { ProtocolType } from '../../../src/Models/ProductIds';
import type { OperationName } from '../../../src/Transports/CommandTransport';
import { createCommandTransport } from '../../../src/Transports/createCommandTransport';
import { questionsOf } from './questionsOf';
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

test('every setting that a protocol can read has its row', () => {
  const asked = Object.values(ProtocolType).flatMap((protocol) =>
    questionsOf(createCommandTransport(protocol)),
  );
  const known = new Set<string>([...allReads(), ...NO_SETTINGS]);
  expect([...new Set(asked)].filter((name) => !known.has(name))).toEqual([]);
});
