import type { ComponentProps } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { Divider } from '../../../Components/Divider';
import { RadioButton, RadioButtonGroup } from '../../../Components/RadioButton';
import { SettingOptionCell } from '../../../Components/SettingOptionCell';
import { Text } from '../../../Components/Text';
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

interface LinkProps {
  text: string;
  onPress: () => unknown;
  /** In place of its place under a row's note. */
  style?: StyleProp<ViewStyle>;
}

export const UnderlinedLink = ({ text, onPress, style = styles.underNote }: LinkProps) => (
  <PressableOpacity onPress={() => void onPress()} style={[styles.link, style]}>
    <Text style={styles.linkText}>{text}</Text>
  </PressableOpacity>
);

function linkToApp(option: VoiceAssistantOption) {
  if (option === VoiceAssistantOption.DEFAULT) return null;
  return option === VoiceAssistantOption.AMA ? (
    <UnderlinedLink text={messages.BU_19_01} onPress={openAlexa} />
  ) : (
    <UnderlinedLink text={messages.GOOGLE_ASSISTANT_LINK} onPress={openGoogleAssistant} />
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
      <SettingOptionCell
        title={VoiceAssistantUtils.optionToString(option)}
        image={imageOf(option)}
        cellIconImageStyle={LOGO}
        note={notes[option]}
        actionElement={<RadioButton id={option} />}
        additionalElement={option === selected ? linkToApp(option) : null}
        hideBottomLine
      />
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
    <Text role="heading" style={styles.heading}>
      {messages.FU_CU_27}
    </Text>
    <RadioButtonGroup
      id={side}
      onValueChange={(id) => onChange(id === BudId.L ? BudId.L : BudId.R)}
    >
      {CHANNELS.map(({ value, title }) => (
        <SettingOptionCell
          key={value}
          title={title}
          actionElement={<RadioButton id={value} />}
          hideBottomLine
        />
      ))}
    </RadioButtonGroup>
    {!isFirstSetting && (
      <View style={styles.toKeys}>
        <LowToneTextLink text={messages.OP_60} onPress={() => navigate(keyScreen)} />
      </View>
    )}
  </View>
);

const styles = EStyleSheetWrapper.create({
  link: { minHeight: 44, justifyContent: 'center' },
  underNote: { alignSelf: 'flex-start', marginTop: -10, marginLeft: 52, marginRight: 20 },
  linkText: { fontSize: 14, textDecorationLine: 'underline', color: '$textPrimary' },
  section: { marginTop: 20 },
  heading: {
    marginTop: 20,
    marginHorizontal: 20,
    fontSize: 15,
    fontWeight: '500',
    color: '$textPrimary',
  },
  toKeys: { marginHorizontal: 16 },
});
