import { SwitchRow } from '../../Components/settingRows';
import { BgmModeSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { useBgmMode } from '../accessors/useBgmMode';
import { useShowDeviceLoading } from '../accessors/useShowDeviceLoading';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';
import { switchBgmMode } from './confirmedSwitches';

export function BgmModeScreen() {
  useScreenBase();
  useShowDeviceLoading();
  return (
    <Page title={messages.BGM_TITLE}>
      <SwitchRow
        title={messages.BGM_TITLE}
        icon={BgmModeSvg}
        note={messages.BGM_DESCRIPTION}
        isOn={useBgmMode()}
        onChange={switchBgmMode}
      />
    </Page>
  );
}
