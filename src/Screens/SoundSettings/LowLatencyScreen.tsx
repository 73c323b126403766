import { SwitchRow } from '../../Components/settingRows';
import { testId } from '../../Components/testId';
import { LowLatencySvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { useLowLatencyMode } from '../accessors/useLowLatencyMode';
import { useShowDeviceLoading } from '../accessors/useShowDeviceLoading';
import { Page } from '../Base/Page';
import { useLeaveOnQuickHearThrough } from '../Base/useLeaveOnQuickHearThrough';
import { useScreenBase } from '../Base/useScreenBase';
import { switchLowLatency } from './confirmedSwitches';

export function LowLatencyScreen() {
  useScreenBase();
  useShowDeviceLoading();
  useLeaveOnQuickHearThrough();
  return (
    <Page title={messages.FU_CU_15}>
      <SwitchRow
        title={messages.FU_CU_15}
        icon={LowLatencySvg}
        isOn={useLowLatencyMode()}
        onChange={switchLowLatency}
        testId={testId.toggleLowLatency}
      />
    </Page>
  );
}
