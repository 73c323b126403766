import { operations } from '../../../Transports/CommandTransport';
import { asNumber, deviceSetting } from '../deviceSetting';
import { KeyAssignPatternState } from './KeyAssignPatternState';
import { KeyAssignPatternUtils } from './KeyAssignPatternUtils';

const { init, query, mutate, getRef } = deviceSetting({
  initLine: 'init: KeyAssignPattern',
  cell: KeyAssignPatternState,
  isSupport: KeyAssignPatternUtils.isSupport,
  read: operations.getKeyAssignMode,
  write: operations.setKeyAssignMode,
  ...asNumber,
  describe: String,
});

export const KeyAssignPatternFunc = { init, query, mutate, getRefKeyAssignPattern: getRef };
