import { getDefaultStore } from 'jotai';
import { ServiceType } from '../../../Models/ServiceType';
import { logDebug } from '../../../Utils/log';
import { analyticsEventType, setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readSetting } from '../settingAccess';
import { LeaModeState } from './LeAudioState';
import { LeAudioUtils } from './LeAudioUtils';

const store = getDefaultStore();

function init(): void {
  resetCell(LeaModeState);
  logDebug('init LeAudio');
}

const queryLeaMode = () =>
  readSetting('getLeaMode', LeAudioUtils.isSupportLea, (mode) => {
    setAsTold(LeaModeState, mode !== 0);
    return `getLeaMode: leaMode=${mode !== 0}`;
  });

/** Takes effect when the device starts anew. */
const mutateLeaMode = (isOn: boolean) =>
  changeSetting('setLeaMode', LeAudioUtils.isSupportLea, [Number(isOn)], {
    service: ServiceType.LeAudio,
    set: () => tentatively(LeaModeState, isOn),
    reread: queryLeaMode,
    line: `setLeaMode: leaMode=${isOn}`,
    report: () => setAnalyticsLogEvent(analyticsEventType.setLeAudio, isOn),
  });

export const LeAudioFunc = {
  init,
  queryLeaMode,
  mutateLeaMode,
  getRefLeaMode: () => store.get(LeaModeState),
};
