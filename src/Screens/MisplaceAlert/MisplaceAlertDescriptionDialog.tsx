import { StyledDialog } from '../../Components/Dialog/StyledDialog';
import { testId } from '../../Components/testId';
import { messages } from '../../Localization/messages';

interface Props {
  isVisible: boolean;
  onPressButton: () => void;
}

/** Tells when the alert has the phone's position recorded. */
export const MisplaceAlertDescriptionDialog = ({ isVisible, onPressButton }: Props) => (
  <StyledDialog
    visible={isVisible}
    title={messages.ME_122}
    message={messages.MISPLACE_ALERT_DESCRIPTION}
    button={[{ title: messages.BU_23, type: 'positive', onPress: onPressButton }]}
    testId={testId.misplaceAlertGuideSecondSceneDialog}
  />
);
