import { ServiceType } from '../../../Models/ServiceType';
import { setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { asSwitch, deviceSetting } from '../deviceSetting';
import { LeaModeState } from './LeAudioState';
import { LeAudioUtils } from './LeAudioUtils';

const { init, query, mutate, getRef } = deviceSetting({
  initLine: 'init LeAudio',
  cell: LeaModeState,
  isSupport: LeAudioUtils.isSupportLea,
  read: 'getLeaMode',
  write: 'setLeaMode',
  ...asSwitch,
  describe: (isOn) => `leaMode=${isOn}`,
  report: (isOn) => setAnalyticsLogEvent('setLeAudio', isOn),
  service: ServiceType.LeAudio,
});

export const LeAudioFunc = {
  init,
  queryLeaMode: query,
  /** Takes effect when the device starts anew. */
  mutateLeaMode: mutate,
  getRefLeaMode: getRef,
};
