import { Divider } from '../../Components/Divider';
import { HeaderDescription } from '../../Components/HeaderDescription';
import { ScrollPage } from '../../Components/ScrollPage';
import { OptionList, Section } from '../../Components/settingRows';
import { messages } from '../../Localization/messages';
import { showSettingErrorPopup } from '../../Logics/Alerts/Alerts';
import { QuickHearThroughFunc } from '../../Logics/DeviceSettings/QuickHearThrough/QuickHearThroughFunc';
import { QhtMode, QhtStreamingMode } from '../../Models/DeviceSettingTypes';
import {
  useQuickHearThroughMode,
  useQuickHearThroughStreamingMode,
} from '../accessors/useQuickHearThrough';
import { useShowDeviceLoading } from '../accessors/useShowDeviceLoading';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';
import { voiceTypes } from './options';

const musicOptions = () => [
  { id: QhtStreamingMode.PLAY, title: messages.OP_37_02 },
  { id: QhtStreamingMode.MUTE, title: messages.OP_37_03 },
];

/** How quick hear-through sounds. It is switched on and off at the device. */
export function QuickHearThroughScreen() {
  useScreenBase();
  useShowDeviceLoading();
  const { mutateMode, mutateStreamingLevel } = QuickHearThroughFunc;

  return (
    <Page title={messages.OP_03}>
      <HeaderDescription messages={messages.ME_157} />
      <ScrollPage>
        <Section label={messages.OP_36_01}>
          <OptionList
            options={voiceTypes(QhtMode.NORMAL)}
            chosen={useQuickHearThroughMode()}
            onChoose={(mode) => mutateMode(mode).catch(showSettingErrorPopup)}
          />
        </Section>
        <Divider />
        <Section label={messages.OP_37_01}>
          <OptionList
            options={musicOptions()}
            chosen={useQuickHearThroughStreamingMode()}
            onChoose={(mode) => mutateStreamingLevel(mode).catch(showSettingErrorPopup)}
          />
        </Section>
      </ScrollPage>
    </Page>
  );
}
