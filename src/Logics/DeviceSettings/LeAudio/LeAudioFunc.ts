import { ServiceType } from '../../../Models/ServiceType';
import { operations } from '../../../Transports/CommandTransport';
import { setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { asSwitch, deviceSetting } from '../deviceSetting';
import { LeaModeState } from './LeAudioState';
import { LeAudioUtils } from './LeAudioUtils';

const { init, query, mutate, getRef } = deviceSetting({
  initLine: 'init LeAudio',
  cell: LeaModeState,
  isSupport: LeAudioUtils.isSupportLea,
  read: operations.getLeaMode,
  write: operations.setLeaMode,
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
