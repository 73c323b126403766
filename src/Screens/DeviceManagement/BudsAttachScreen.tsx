import { HeaderDescription } from '../../Components/HeaderDescription';
import { ScrollPage } from '../../Components/ScrollPage';
import { OptionList } from '../../Components/settingRows';
import { ClipLatchSvg } from '../../Icons/system';
import { messages } from '../../Localization/messages';
import { showSettingErrorPopup } from '../../Logics/Alerts/Alerts';
import { BudsAttachSettingFunc } from '../../Logics/DeviceSettings/BudsAttachSetting/BudsAttachSettingFunc';
import { BudsAttachAction } from '../../Logics/DeviceSettings/BudsAttachSetting/BudsAttachSettingState';
import { useBudsAttachSetting } from '../accessors/useBudsAttachSetting';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';

const options = () => [
  {
    id: BudsAttachAction.POWER_OFF,
    title: messages.BUDSATTACH_OPTION_0,
    note: messages.BUDSATTACH_POWER_OFF,
    icon: ClipLatchSvg,
  },
  {
    id: BudsAttachAction.PAUSE,
    title: messages.BUDSATTACH_OPTION_1,
    note: messages.BUDSATTACH_PAUSE,
  },
  { id: BudsAttachAction.NONE, title: messages.BUDSATTACH_OPTION_2 },
];

export function BudsAttachScreen() {
  useScreenBase();
  return (
    <Page title={messages.BUDSATTACH_TITLE}>
      <ScrollPage>
        <HeaderDescription messages={messages.BUDSATTACH_HEADER_MESSAGE} />
        <OptionList
          options={options()}
          chosen={useBudsAttachSetting()}
          onChoose={(action) => BudsAttachSettingFunc.mutate(action).catch(showSettingErrorPopup)}
        />
      </ScrollPage>
    </Page>
  );
}
