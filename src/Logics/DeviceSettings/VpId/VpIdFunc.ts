import { operations } from '../../../Transports/CommandTransport';
import { int2Hex } from '../../../Utils/Converters';
import { supportVpUpdate } from '../../DeviceUtils/DeviceUtils';
import { deviceValue } from '../deviceSetting';
import { VpIdState } from './VpIdState';

const { init, query, getRef } = deviceValue({
  initLine: 'init: VpIdState',
  cell: VpIdState,
  isSupport: supportVpUpdate,
  read: operations.getVpId,
  fromDevice: (id) => int2Hex(id, false),
  describe: (id) => `vpId=${id}`,
});

export const VpIdFunc = { init, query, getRefVpId: getRef };
