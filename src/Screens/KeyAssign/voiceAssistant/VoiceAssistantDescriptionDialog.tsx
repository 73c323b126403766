import { StyledDialog } from '../../../Components/Dialog/StyledDialog';
import { LanguageCode, language, messages } from '../../../Localization/messages';

/** "Configure and use" is too long for a button in these. */
const SHORT_BUTTON: readonly LanguageCode[] = [
  LanguageCode.French,
  LanguageCode.Germany,
  LanguageCode.Spain,
  LanguageCode.Italy,
  LanguageCode.Portugal,
  LanguageCode.Russia,
];

function alexaTexts(isNotFirstSetting: boolean): [title: string, message: string, button: string] {
  const { ME_100, ME_102, ME_103, ME_209, BU_17 } = messages;
  if (isNotFirstSetting) return [ME_100, ME_209, BU_17];
  if (language === LanguageCode.English) return [ME_103, ME_102, ME_100];
  return [ME_100, ME_102, SHORT_BUTTON.includes(language) ? BU_17 : ME_103];
}

/** The catalogs have these texts only for Alexa. */
export const forGoogle = (text: string) =>
  text.replaceAll(messages.ALEXA, () => messages.GOOGLE_ASSISTANT);

interface Props {
  visible: boolean;
  isGaa?: boolean;
  isNotFirstSetting?: boolean;
  onPressPositive: () => void;
  onPressNegative: () => void;
}

/** Comes before the user is sent to an assistant's app. Its owner closes it. */
export function VoiceAssistantDescriptionDialog({
  visible,
  isGaa = false,
  isNotFirstSetting = false,
  onPressPositive,
  onPressNegative,
}: Props) {
  const [title, message, button] = alexaTexts(isNotFirstSetting);
  const named = (text: string) => (isGaa ? forGoogle(text) : text);
  return (
    <StyledDialog
      visible={visible}
      title={named(title)}
      message={named(message)}
      button={[
        { title: named(button), type: 'positive', onPress: onPressPositive },
        { title: messages.BU_25, type: 'negative', onPress: onPressNegative },
      ]}
    />
  );
}
