import { AmbienceModeCycle } from '../../../Models/DeviceSettingTypes';
import { operations } from '../../../Transports/CommandTransport';
import { deviceSetting } from '../deviceSetting';
import { AmbienceModeCycleState } from './AmbienceModeCycleState';
import { canSetAmbienceModeCycle } from './AmbienceModeCycleUtils';

const { init, query, mutate, getRef } = deviceSetting({
  initLine: 'init: AmbienceModeCycle',
  cell: AmbienceModeCycleState,
  isSupport: canSetAmbienceModeCycle,
  read: operations.getAmbienceModeCycle,
  write: operations.setAmbienceModeCycle,
  fromDevice: (cycle) => cycle,
  toDevice: (cycle) => [cycle],
  describe: (cycle) => Object.entries(AmbienceModeCycle).find(([, value]) => value === cycle)?.[0],
});

export const AmbienceModeCycleFunc = { init, query, mutate, getRefAmbienceModeCycle: getRef };
