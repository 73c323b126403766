import { operations } from '../../../Transports/CommandTransport';
import { setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { deviceSetting } from '../deviceSetting';
import { TouchSensitivityState } from './TouchSensitivityState';
import { TouchSensitivityUtils } from './TouchSensitivityUtils';

const { init, query, mutate, getRef } = deviceSetting({
  initLine: 'init: TouchSensitivityState',
  cell: TouchSensitivityState,
  isSupport: TouchSensitivityUtils.isSupport,
  read: operations.getTouchSensitivity,
  write: operations.setTouchSensitivity,
  fromDevice: ([enabled, sensitivity = 0]) => ({ isEnabled: enabled !== 0, sensitivity }),
  toDevice: ({ isEnabled, sensitivity }) => [Number(isEnabled), sensitivity],
  describe: ({ isEnabled, sensitivity }) => `isEnabled=${isEnabled} sensitivity=${sensitivity}`,
  report: (sensors) => setAnalyticsLogEvent('setTouchSensor', sensors),
});

export const TouchSensitivityFunc = {
  init,
  query,
  mutate: (isEnabled: boolean, sensitivity: number) => mutate({ isEnabled, sensitivity }),
  getRefTouchSensitivity: getRef,
};
