import { StyledDialog } from '../../../Components/Dialog/StyledDialog';
import { messages } from '../../../Localization/messages';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { useBudsInfo } from '../../accessors/useBudsInfo';

export function useIsBudMissing(): boolean {
  const { isSecondaryConnected } = useBudsInfo();
  return !isSecondaryConnected && (getConnectedDevice()?.modelInfo.isTw ?? false);
}

interface Props {
  visible: boolean;
  onPressBack: () => void;
}

export const EqV2SecondaryWarnDialog = ({ visible, onPressBack }: Props) => (
  <StyledDialog
    visible={visible}
    title={messages.ME_090}
    message={messages.ME_091}
    button={[{ title: messages.RA_121, type: 'positive', onPress: onPressBack }]}
  />
);
