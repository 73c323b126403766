import { Divider } from '../../Components/Divider';
import { ScrollPage } from '../../Components/ScrollPage';
import { OptionList, Section } from '../../Components/settingRows';
import { VoicePromptSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { showSettingErrorPopup } from '../../Logics/Alerts/Alerts';
import { VpLangeageFunc } from '../../Logics/DeviceSettings/VpLanguage/VpLangeageFunc';
import { byte2Uint16, int16HighByte, int16LowByte } from '../../Utils/Converters';
import { useConnectedDevice } from '../accessors/useConnectedDevice';
import { useVpLanguage } from '../accessors/useVpLanguage';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';

const ALL_NOTIFICATIONS = 1;
const LIMITED_TONES = 0;

const modes = () => [
  { id: ALL_NOTIFICATIONS, title: messages.VP_ALL_NOTIFICATIONS },
  { id: LIMITED_TONES, title: messages.VP_SWITCH_CELL_TITLE, note: messages.VP_SWITCH_CELL_NOTE },
];

const write = (value: number) => void VpLangeageFunc.mutate(value).catch(showSettingErrorPopup);

/** For devices whose voice guidance has its language as a setting: the low byte, under the mode. */
export function VpSwitchScreen() {
  useScreenBase();

  const value = useVpLanguage();
  const [mode, language] = [int16HighByte(value), int16LowByte(value)];
  const entries = useConnectedDevice()?.modelInfo.supportFeatures.vpSwitchLanguage?.() ?? [];
  const hasModes = entries.length > 2;
  const languages = hasModes
    ? entries.filter(({ name }) => name === messages.ENGLISH || name === messages.JAPANESE)
    : entries;

  const chooseLanguage = (chosen: number) => {
    const entry = languages.find(({ id }) => int16LowByte(id) === chosen);
    // Without a choice of modes, the entry's own mode must stay in the value.
    if (entry) write(hasModes ? byte2Uint16(mode, chosen) : entry.id);
  };

  return (
    <Page title={messages.FU_CU_26}>
      <ScrollPage>
        <OptionList
          options={languages.map(({ id, name }, index) => ({
            id: int16LowByte(id),
            title: name === messages.ENGLISH ? 'English' : '日本語',
            note: name,
            icon: index === 0 ? VoicePromptSvg : undefined,
          }))}
          chosen={language}
          onChoose={chooseLanguage}
        />
        {hasModes && (
          <>
            <Divider />
            <Section description={messages.ME_199}>
              <OptionList
                options={modes()}
                chosen={mode}
                onChoose={(next) => write(byte2Uint16(next, language))}
              />
            </Section>
          </>
        )}
      </ScrollPage>
    </Page>
  );
}
