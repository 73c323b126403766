import { StyledDialog } from '../../../Components/Dialog/StyledDialog';
import { messages } from '../../../Localization/messages';
import type { PairingGuide } from '../../../Models/DeviceModelInfo';
import { useConnectedDevice } from '../../accessors/useConnectedDevice';
import { useLeaMode } from '../../accessors/useLeaMode';

/** A name, the same in every language. */
export const LE_AUDIO = 'LE Audio';

interface Props {
  visible: boolean;
  onPressClose: () => void;
}

const closeButton = (onPress: () => void) => [{ title: messages.BU_23, type: 'positive', onPress }];

const bulleted = (notes: readonly string[]) => notes.map((note) => `・${note}`).join('\n');

export function LeaDescriptionDialog({ visible, onPressClose }: Props) {
  const notes = bulleted([
    messages.LEA_DESCRIPTION_MESSAGE_02,
    messages.LEA_DESCRIPTION_MESSAGE_03,
  ]);
  return (
    <StyledDialog
      visible={visible}
      title={LE_AUDIO}
      message={`${messages.LEA_DESCRIPTION_MESSAGE_01}\n\n${notes}`}
      button={closeButton(onPressClose)}
    />
  );
}

function guideText({ steps, notes }: PairingGuide): string {
  const numbered = steps.map((step, index) => `${index + 1}.${step}`).join('\n');
  return [messages.ME_FW_15, numbered, ...(notes ? [bulleted(notes)] : [])].join('\n\n');
}

export function LeaConnectionGuideDialog({ visible, onPressClose }: Props) {
  const pairing = useConnectedDevice()?.modelInfo.ownScreens.leaPairing;
  const isOn = useLeaMode();
  const guide = pairing?.()[isOn ? 'on' : 'off'];
  return (
    <StyledDialog
      visible={visible}
      title={isOn ? messages.LEA_REBOOT_TITLE_LEA : messages.LEA_REBOOT_TITLE_CLASSIC}
      message={guide ? guideText(guide) : ''}
      button={closeButton(onPressClose)}
    />
  );
}
