import { getDefaultStore } from 'jotai';
import { logDebug } from '../../../Utils/log';
import { analyticsEventType, setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readSetting } from '../settingAccess';
import { TouchSensitivityState } from './TouchSensitivityState';
import { TouchSensitivityUtils } from './TouchSensitivityUtils';

const store = getDefaultStore();
const { isSupport } = TouchSensitivityUtils;

function init(): void {
  resetCell(TouchSensitivityState);
  logDebug('init: TouchSensitivityState');
}

const query = () =>
  readSetting('getTouchSensitivity', isSupport, ([enabled, sensitivity = 0]) => {
    setAsTold(TouchSensitivityState, { isEnabled: enabled !== 0, sensitivity });
    return `getTouchSensitivity: isEnabled=${enabled !== 0} sensitivity=${sensitivity}`;
  });

const mutate = (isEnabled: boolean, sensitivity: number) =>
  changeSetting('setTouchSensitivity', isSupport, [Number(isEnabled), sensitivity], {
    set: () => tentatively(TouchSensitivityState, { isEnabled, sensitivity }),
    reread: query,
    line: `setTouchSensitivity: isEnabled=${isEnabled} sensitivity=${sensitivity}`,
    report: () =>
      setAnalyticsLogEvent(analyticsEventType.setTouchSensor, { isEnabled, sensitivity }),
  });

export const TouchSensitivityFunc = {
  init,
  query,
  mutate,
  getRefTouchSensitivity: () => store.get(TouchSensitivityState),
};
