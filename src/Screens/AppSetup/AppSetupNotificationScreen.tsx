import { ScrollView } from 'react-native';
import { Text } from '../../Components/Text';
import { testId } from '../../Components/testId';
import { messages } from '../../Localization/messages';
import { StepButton } from './StepButton';
import { StepPage } from './StepPage';
import type { StepProps } from './StepProps';
import { texts } from './texts';

/** Says what the notifications are for; the system asks on the page after this one. */
export const AppSetupNotificationScreen = ({ navigateNext }: StepProps) => (
  <StepPage testId={testId.appSetupNotification}>
    <ScrollView contentContainerStyle={texts.middle}>
      <Text style={texts.title}>{messages.NOTIFY_TITLE}</Text>
      <Text style={texts.middleBody}>{messages.NOTIFY_DESCRIPTION}</Text>
    </ScrollView>
    <StepButton title={messages.BU_22} onPress={navigateNext} />
  </StepPage>
);
