import { operations } from '../../../Transports/CommandTransport';
import { asSwitch, deviceValue } from '../deviceSetting';
import { LeAudioUtils } from '../LeAudio/LeAudioUtils';
import { askOn } from '../untilAnswered';
import { VolumeLevelFunc } from '../VolumeLevel/VolumeLevelFunc';
import { LeaBroadcastState } from './LeAudioBroadcastState';

const { init, query, getRef } = deviceValue({
  initLine: 'init LeaBroadcastState',
  cell: LeaBroadcastState,
  isSupport: LeAudioUtils.isSupportLea,
  read: operations.getLeaBroadcastState,
  reports: operations.setOnLeaBroadcastStateChanged,
  fromDevice: asSwitch.fromDevice,
  describe: (isActive) => `isActive=${isActive}`,
  // A broadcast has a volume of its own.
  onReported: () => void askOn(VolumeLevelFunc.query),
});

export const LeAudioBroadcastFunc = {
  init,
  queryLeaBroadcastState: query,
  getRefIsActive: getRef,
};
