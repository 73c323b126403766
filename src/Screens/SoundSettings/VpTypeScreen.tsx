import { OptionList } from '../../Components/settingRows';
import { VoicePromptSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { showSettingErrorPopup } from '../../Logics/Alerts/Alerts';
import { VpTypeFunc } from '../../Logics/DeviceSettings/VpType/VpTypeFunc';
import { useVpType } from '../accessors/useVpType';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';

/** The device speaks with 1, whatever the names of `VpType` suggest. */
const options = () => [
  { id: 1, title: messages.OP_29_01, icon: VoicePromptSvg },
  { id: 0, title: messages.OP_29_02 },
];

export function VpTypeScreen() {
  useScreenBase();
  return (
    <Page title={messages.FU_CU_05}>
      <OptionList
        options={options()}
        chosen={useVpType()}
        onChoose={(type) => VpTypeFunc.mutate(type).catch(showSettingErrorPopup)}
      />
    </Page>
  );
}
