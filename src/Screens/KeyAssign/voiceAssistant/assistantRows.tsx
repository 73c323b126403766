import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { LinkButton } from '../../../Components/Buttons/LinkButton';
import { Divider } from '../../../Components/Divider';
import { RadioButton, RadioButtonGroup, RadioRow } from '../../../Components/RadioButton';
import { SettingOptionCell } from '../../../Components/SettingOptionCell';
import { OptionList, Section } from '../../../Components/settingRows';
import { withName } from '../../../Localization/compose';
import { messages } from '../../../Localization/messages';
import { VoiceAssistantUtils } from '../../../Logics/DeviceSettings/VoiceAssistant/VoiceAssistantUtils';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { BudId } from '../../../Models/KeyTypes';
import { sideOf } from '../../../Models/keyAssignRecords';
import { VoiceAssistantOption } from '../../../Models/SoundTypes';
import { navigate } from '../../../Utils/navigation';
import { LowToneTextLink } from '../widgets/LowToneTextLink';
import { CHANNELS } from '../widgets/LRTab';
import { openAlexa, openGoogleAssistant } from './handOver';

export interface AssistantViewProps {
  /** In the onboarding, from where no link leads to other screens. */
  isFirstSetting?: boolean;
}

/** A logo as large as the drawn icons look, in their place. */
export const LOGO = { width: 30, height: 30, margin: 7 };

/** What the key does, on this side. */
export const googleAssistantNote = (bud: BudId) => withName(messages.ME_166_04, sideOf(bud));

/** Under the note of a row. */
export const AppLink = ({ text, onPress }: { text: string; onPress: () => unknown }) => (
  <LinkButton title={text} onPress={() => void onPress()} align="left" style={styles.underNote} />
);

function linkToApp(option: VoiceAssistantOption) {
  if (option === VoiceAssistantOption.DEFAULT) return null;
  return option === VoiceAssistantOption.AMA ? (
    <AppLink text={messages.BU_19_01} onPress={openAlexa} />
  ) : (
    <AppLink text={messages.GOOGLE_ASSISTANT_LINK} onPress={openGoogleAssistant} />
  );
}

interface OptionsProps {
  selected: number;
  onSelect: (option: VoiceAssistantOption) => void;
  imageOf: (option: VoiceAssistantOption) => ComponentProps<typeof SettingOptionCell>['image'];
  notes: Partial<Record<VoiceAssistantOption, string>>;
}

/** The assistants that the model offers; the selected one has a link to its app. */
export function AssistantOptions({ selected, onSelect, imageOf, notes }: OptionsProps) {
  return VoiceAssistantUtils.getSupportedOptions().map((option) => (
    <RadioButtonGroup key={option} id={selected} onValueChange={() => onSelect(option)}>
      <RadioRow id={option}>
        <SettingOptionCell
          title={VoiceAssistantUtils.optionToString(option)}
          image={imageOf(option)}
          cellIconImageStyle={LOGO}
          note={notes[option]}
          actionElement={<RadioButton id={option} />}
          additionalElement={option === selected ? linkToApp(option) : null}
          hideBottomLine
        />
      </RadioRow>
    </RadioButtonGroup>
  ));
}

interface SideProps extends AssistantViewProps {
  side: BudId;
  onChange: (side: BudId) => void;
  keyScreen: 'Orb8KeyAssign' | 'Lun6KeyAssign';
}

/** Which bud's key the assistant has. */
export const SideSection = ({ side, onChange, keyScreen, isFirstSetting }: SideProps) => (
  <View style={styles.section}>
    <Divider />
    <Section label={messages.FU_CU_27}>
      <OptionList
        options={CHANNELS.map(({ value, title }) => ({ id: value, title }))}
        chosen={side}
        onChoose={(id) => onChange(id === BudId.L ? BudId.L : BudId.R)}
      />
    </Section>
    {!isFirstSetting && (
      <View style={styles.toKeys}>
        <LowToneTextLink text={messages.OP_60} onPress={() => navigate(keyScreen)} />
      </View>
    )}
  </View>
);

const styles = EStyleSheetWrapper.create({
  underNote: { marginTop: -10, marginLeft: 52, marginRight: 20 },
  section: { marginTop: 20 },
  toKeys: { marginHorizontal: 16 },
});
