import { StyledDialog } from '../../../Components/Dialog/StyledDialog';
import { messages } from '../../../Localization/messages';
import { DeviceModelType } from '../../../Models/ProductIds';
import { useConnectedDevice } from '../../accessors/useConnectedDevice';
import { useLeaMode } from '../../accessors/useLeaMode';

/** A name, the same in every language. */
export const LE_AUDIO = 'LE Audio';

interface Props {
  visible: boolean;
  onPressClose: () => void;
}

const closeButton = (onPress: () => void) => [{ title: messages.BU_23, type: 'positive', onPress }];

const bulleted = (notes: string[]) => notes.map((note) => `・${note}`).join('\n');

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

interface Guide {
  steps: string[];
  notes?: string[];
}

/** How each model is paired again, by the mode that it starts in. */
const guides: Partial<Record<number, () => Record<'on' | 'off', Guide>>> = {
  [DeviceModelType.NKP_LUN7]: () => ({
    on: {
      steps: [messages.ME_060, messages.ME_274_1, messages.ME_274_2],
      notes: [messages.ME_274_3, messages.ME_274_4],
    },
    off: { steps: [messages.ME_275_1, messages.ME_275_2] },
  }),
  [DeviceModelType.NKP_NEK2]: () => ({
    on: {
      steps: [messages.ME_060, messages.ME_276_1, messages.ME_276_2],
      notes: [messages.ME_274_4],
    },
    off: { steps: [messages.ME_060, messages.ME_062] },
  }),
};

function guideText({ steps, notes }: Guide): string {
  const numbered = steps.map((step, index) => `${index + 1}.${step}`).join('\n');
  return [messages.ME_FW_15, numbered, ...(notes ? [bulleted(notes)] : [])].join('\n\n');
}

export function LeaConnectionGuideDialog({ visible, onPressClose }: Props) {
  const device = useConnectedDevice();
  const isOn = useLeaMode();
  const guide = device && guides[device.modelType]?.()[isOn ? 'on' : 'off'];
  return (
    <StyledDialog
      visible={visible}
      title={isOn ? messages.LEA_REBOOT_TITLE_LEA : messages.LEA_REBOOT_TITLE_CLASSIC}
      message={guide ? guideText(guide) : ''}
      button={closeButton(onPressClose)}
    />
  );
}
