import { getDefaultStore } from 'jotai';
import { logDebug } from '../../../Utils/log';
import { analyticsEventType, setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readSetting } from '../settingAccess';
import { BgmModeState } from './BgmModeState';
import { BgmModeUtils } from './BgmModeUtils';

const store = getDefaultStore();

function init(): void {
  resetCell(BgmModeState);
  logDebug('init: BgmMode');
}

const query = () =>
  readSetting('getBgmMode', BgmModeUtils.isSupport, (mode) => {
    setAsTold(BgmModeState, mode !== 0);
    return `getBgmMode: isOn=${mode !== 0}`;
  });

const mutate = (isOn: boolean) =>
  changeSetting('setBgmMode', BgmModeUtils.isSupport, [Number(isOn)], {
    set: () => tentatively(BgmModeState, isOn),
    reread: query,
    line: `setBgmMode: isOn=${isOn}`,
    report: () => setAnalyticsLogEvent(analyticsEventType.setBgmMode, isOn),
  });

export const BgmModeFunc = { init, query, mutate, getRefBgmMode: () => store.get(BgmModeState) };
