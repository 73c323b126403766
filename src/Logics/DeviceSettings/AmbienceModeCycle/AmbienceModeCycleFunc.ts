import { getDefaultStore } from 'jotai';
import { AmbienceModeCycle } from '../../../Models/DeviceSettingTypes';
import { logDebug } from '../../../Utils/log';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readSetting } from '../settingAccess';
import { AmbienceModeCycleState } from './AmbienceModeCycleState';
import { canSetAmbienceModeCycle } from './AmbienceModeCycleUtils';

const store = getDefaultStore();

const nameOf = (cycle: AmbienceModeCycle) =>
  Object.entries(AmbienceModeCycle).find(([, value]) => value === cycle)?.[0];

function init(): void {
  resetCell(AmbienceModeCycleState);
  logDebug('init: AmbienceModeCycle');
}

const query = () =>
  readSetting('getAmbienceModeCycle', canSetAmbienceModeCycle, (cycle) => {
    setAsTold(AmbienceModeCycleState, cycle);
    return `getAmbienceModeCycle: ${nameOf(cycle)}`;
  });

const mutate = (cycle: AmbienceModeCycle) =>
  changeSetting('setAmbienceModeCycle', canSetAmbienceModeCycle, [cycle], {
    set: () => tentatively(AmbienceModeCycleState, cycle),
    reread: query,
    line: `setAmbienceModeCycle: ${nameOf(cycle)}`,
  });

export const AmbienceModeCycleFunc = {
  init,
  query,
  mutate,
  getRefAmbienceModeCycle: () => store.get(AmbienceModeCycleState),
};
