import { View } from 'react-native';
import { Divider } from '../../Components/Divider';
import { RadioButton, RadioButtonGroup } from '../../Components/RadioButton';
import { ScrollPage } from '../../Components/ScrollPage';
import { SettingOptionCell } from '../../Components/SettingOptionCell';
import { Spacer } from '../../Components/Spacer';
import { Text } from '../../Components/Text';
import { VoicePromptSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { showSettingErrorPopup } from '../../Logics/Alerts/Alerts';
import { VpLangeageFunc } from '../../Logics/DeviceSettings/VpLanguage/VpLangeageFunc';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../../Logics/Theme/Theme';
import { byte2Uint16, int16HighByte, int16LowByte } from '../../Utils/Converters';
import { useConnectedDevice } from '../accessors/useConnectedDevice';
import { useVpLanguage } from '../accessors/useVpLanguage';
import { useHeaderTitle } from '../Base/useHeaderTitle';
import { useScreenBase } from '../Base/useScreenBase';

const ALL_NOTIFICATIONS = 1;
const LIMITED_TONES = 0;
const ICON = 44;

const write = (value: number) => void VpLangeageFunc.mutate(value).catch(showSettingErrorPopup);

/** For devices whose voice guidance has its language as a setting: the low byte, under the mode. */
export function VpSwitchScreen() {
  useScreenBase();
  useHeaderTitle(messages.FU_CU_26);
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
    <View style={styles.screen}>
      <ScrollPage>
        <RadioButtonGroup id={language} onValueChange={chooseLanguage}>
          {languages.map(({ id, name }, index) => (
            <SettingOptionCell
              key={id}
              title={name === messages.ENGLISH ? 'English' : '日本語'}
              note={name}
              image={
                index === 0 ? (
                  <VoicePromptSvg color={getColor('$textSecondary')} />
                ) : (
                  <Spacer size={ICON} />
                )
              }
              actionElement={<RadioButton id={int16LowByte(id)} />}
              hideBottomLine
            />
          ))}
        </RadioButtonGroup>
        {hasModes && (
          <RadioButtonGroup id={mode} onValueChange={(next) => write(byte2Uint16(next, language))}>
            <Divider />
            <Text style={styles.label}>{messages.ME_199}</Text>
            <SettingOptionCell
              title={messages.VP_ALL_NOTIFICATIONS}
              actionElement={<RadioButton id={ALL_NOTIFICATIONS} />}
              hideBottomLine
            />
            <SettingOptionCell
              title={messages.VP_SWITCH_CELL_TITLE}
              note={messages.VP_SWITCH_CELL_NOTE}
              actionElement={<RadioButton id={LIMITED_TONES} />}
              hideBottomLine
            />
          </RadioButtonGroup>
        )}
      </ScrollPage>
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  screen: { flex: 1, backgroundColor: '$backgroundPrimary' },
  label: {
    marginTop: 16,
    marginHorizontal: 20,
    fontSize: 13,
    lineHeight: 18,
    color: '$textSecondary',
  },
});
