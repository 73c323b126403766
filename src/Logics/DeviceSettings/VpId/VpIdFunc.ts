import { getDefaultStore } from 'jotai';
import { int2Hex } from '../../../Utils/Converters';
import { logDebug } from '../../../Utils/log';
import { supportVpUpdate } from '../../DeviceUtils/DeviceUtils';
import { resetCell, setAsTold } from '../deviceCells';
import { readSetting } from '../settingAccess';
import { VpIdState } from './VpIdState';

const store = getDefaultStore();

function init(): void {
  resetCell(VpIdState);
  logDebug('init: VpIdState');
}

const query = () =>
  readSetting('getVpId', supportVpUpdate, (reply) => {
    const id = int2Hex(reply, false);
    setAsTold(VpIdState, id);
    return `getVpId: vpId=${id}`;
  });

export const VpIdFunc = { init, query, getRefVpId: () => store.get(VpIdState) };
