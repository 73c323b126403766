import { operations } from '../../../Transports/CommandTransport';
import { asSwitch, deviceValue } from '../deviceSetting';
import { CallState } from './CallState';
import { CallStateUtils } from './CallStateUtils';

const { init, query, getRef } = deviceValue({
  initLine: 'init: CallState',
  cell: CallState,
  isSupport: CallStateUtils.canGetCallState,
  read: operations.getCallState,
  reports: operations.setOnCallStateChanged,
  fromDevice: asSwitch.fromDevice,
  describe: (isActive) => `isActive=${isActive}`,
  reportLine: (isActive) => `onCallStateChanged: ${isActive}`,
});

export const CallStateFunc = { init, query, getRefCallIsActive: getRef };
