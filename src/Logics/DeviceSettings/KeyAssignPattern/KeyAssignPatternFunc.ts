import { getDefaultStore } from 'jotai';
import { logDebug } from '../../../Utils/log';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readSetting } from '../settingAccess';
import { KeyAssignPatternState } from './KeyAssignPatternState';
import { KeyAssignPatternUtils } from './KeyAssignPatternUtils';

const store = getDefaultStore();

function init(): void {
  resetCell(KeyAssignPatternState);
  logDebug('init: KeyAssignPattern');
}

const query = () =>
  readSetting('getKeyAssignMode', KeyAssignPatternUtils.isSupport, (mode) => {
    setAsTold(KeyAssignPatternState, mode);
    return `getKeyAssignMode: ${mode}`;
  });

const mutate = (mode: number) =>
  changeSetting('setKeyAssignMode', KeyAssignPatternUtils.isSupport, [mode], {
    set: () => tentatively(KeyAssignPatternState, mode),
    reread: query,
    line: `setKeyAssignMode: ${mode}`,
  });

export const KeyAssignPatternFunc = {
  init,
  query,
  mutate,
  getRefKeyAssignPattern: () => store.get(KeyAssignPatternState),
};
