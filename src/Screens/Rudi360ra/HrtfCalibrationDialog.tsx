import { ActivityIndicator } from 'react-native';
import { DialogMessage } from '../../Components/Dialog/DialogContent';
import { StyledDialog } from '../../Components/Dialog/StyledDialog';
import { messages } from '../../Localization/messages';
import {
  rudi360raDefaultErrorMessage,
  rudi360raDefaultErrorTitle,
} from '../../Logics/Rudi360ra/Rudi360raError';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';

interface Props {
  visible: boolean;
  isInProgress: boolean;
  isFailed: boolean;
  onPressButton: () => void;
}

export const Spinner = () => <ActivityIndicator size="small" color="gray" style={styles.spinner} />;

/** What both dialogs that talk to the service show when that fails. */
export const failureForm = (onPress: () => void) => ({
  title: rudi360raDefaultErrorTitle(),
  message: rudi360raDefaultErrorMessage(),
  button: [{ title: messages.BU_23, type: 'negative', onPress }],
});

function formOf({ isInProgress, isFailed, onPressButton: onPress }: Props) {
  if (isFailed) return failureForm(onPress);
  if (isInProgress) {
    return {
      title: messages.RA_11,
      message: messages.RA_52,
      contents: <Spinner />,
      button: [{ title: messages.BU_25, type: 'negative', onPress }],
    };
  }
  return {
    title: messages.RA_11,
    message: messages.RA_54,
    contents: <DialogMessage message={messages.RA_55} textStyle={styles.second} />,
    button: [{ title: messages.BU_22, type: 'positive', onPress }],
  };
}

export const HrtfCalibrationDialog = (props: Props) => (
  <StyledDialog visible={props.visible} {...formOf(props)} />
);

const styles = EStyleSheetWrapper.create({
  second: { color: '$textPrimary' },
  spinner: { height: 30, marginBottom: 10 },
});
