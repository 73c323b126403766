import { Divider } from '../../Components/Divider';
import { HeaderDescription } from '../../Components/HeaderDescription';
import { ScrollPage } from '../../Components/ScrollPage';
import { OptionList, Section, SwitchRow } from '../../Components/settingRows';
import { QuickHearThroughSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { showSettingErrorPopup } from '../../Logics/Alerts/Alerts';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { TalkThroughFunc } from '../../Logics/DeviceSettings/TalkThrough/TalkThroughFunc';
import { TalkThroughUtils } from '../../Logics/DeviceSettings/TalkThrough/TalkThroughUtils';
import {
  useTalkThroughEqIndex,
  useTalkThroughIsOn,
  useTalkThroughStreamingLevel,
} from '../accessors/useTalkThrough';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';
import { voiceTypes } from './options';

const musicOptions = () => [
  { id: 2, title: messages.VOLUME_MIDDLE },
  { id: 1, title: messages.OP_37_02 },
  { id: 0, title: messages.OP_37_03 },
];

export function TalkThroughScreen() {
  useScreenBase();
  const type = useTalkThroughEqIndex();
  const { mutateIsOn, mutateEqIndex, mutateStreamingLevel } = TalkThroughFunc;

  return (
    <Page title={messages.TALK_THROUGH}>
      <HeaderDescription messages={messages.ME_157} />
      <ScrollPage>
        <SwitchRow
          title={messages.TALK_THROUGH}
          icon={QuickHearThroughSvg}
          isOn={useTalkThroughIsOn()}
          onChange={(isOn) => mutateIsOn(isOn).catch(showSettingErrorPopup)}
        />
        <Divider />
        {TalkThroughUtils.isSupportType(getConnectedDevice()) && (
          <Section label={messages.OP_36_01}>
            <OptionList
              options={voiceTypes(1)}
              chosen={type}
              onChoose={(index) => mutateEqIndex(index).catch(showSettingErrorPopup)}
            />
            <Divider />
          </Section>
        )}
        <Section label={messages.TALK_THROUGH_STREMING_LEVEL}>
          <OptionList
            options={musicOptions()}
            chosen={useTalkThroughStreamingLevel()}
            onChoose={(level) => mutateStreamingLevel(level).catch(showSettingErrorPopup)}
          />
        </Section>
      </ScrollPage>
    </Page>
  );
}
