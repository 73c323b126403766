/** For models that hand the key of one bud to the assistant. They show the device's setting, no copy. */
import { useState } from 'react';
import { SettingOptionCell } from '../../../Components/SettingOptionCell';
import { ToggleSwitch } from '../../../Components/ToggleSwitch/ToggleSwitch';
import { useMountEffect } from '../../../Components/useMountEffect';
import { messages } from '../../../Localization/messages';
import { VoiceAssistantKeySettingFunc } from '../../../Logics/DeviceSettings/VoiceAssistantKeySetting/VoiceAssistantKeySettingFunc';
import type { KeyAssistant } from '../../../Logics/DeviceSettings/VoiceAssistantKeySetting/VoiceAssistantKeySettingState';
import { type BudId, KeyTypeId } from '../../../Models/KeyTypes';
import { VoiceAssistantOption } from '../../../Models/SoundTypes';
import { LocalImages } from '../../../Utils/LocalImages';
import { logDebugError } from '../../../Utils/log';
import { useVoiceAssistantKeySetting } from '../../accessors/useVoiceAssistantKeySetting';
import { useAppState } from '../../Base/useAppState';
import { optionToImageName } from './assistantIcons';
import {
  AppLink,
  AssistantOptions,
  type AssistantViewProps,
  googleAssistantNote,
  LOGO,
  SideSection,
} from './assistantRows';
import { isDone, markDone, openAlexa, openGoogleAssistant, setUpGoogleAssistant } from './handOver';
import { forGoogle, VoiceAssistantDescriptionDialog } from './VoiceAssistantDescriptionDialog';

const { DEFAULT, AMA, GAA } = VoiceAssistantOption;

const OPTION_OF: Record<KeyAssistant, VoiceAssistantOption> = { None: DEFAULT, AMA, GAA };

const refresh = () => void VoiceAssistantKeySettingFunc.query().catch(logDebugError);

/** Read anew on every return, since the assistant's app may have changed it. */
function useAssistantKey(key: KeyTypeId) {
  const { bud, value } = useVoiceAssistantKeySetting();
  useMountEffect(refresh);
  useAppState({ onAppForeground: refresh });
  /** Whether the device took it. */
  const write = (change: { bud?: BudId; value?: KeyAssistant }) =>
    VoiceAssistantKeySettingFunc.mutate({ bud, key, value, ...change }).then(
      () => true,
      (error: unknown) => {
        logDebugError(error);
        return false;
      },
    );
  return { bud, value, write };
}

/** The dialog keeps its texts while it fades, although the first step is done by then. */
function useDescription() {
  const [dialog, setDialog] = useState({ visible: false, isGaa: false, isNotFirstSetting: false });
  return {
    dialog,
    open: (isGaa: boolean) =>
      setDialog({ visible: true, isGaa, isNotFirstSetting: isGaa && isDone('gaaDoneFirstStep') }),
    close: () => setDialog((shown) => ({ ...shown, visible: false })),
  };
}

const imageOf = (option: VoiceAssistantOption) =>
  option === DEFAULT
    ? optionToImageName(option)
    : LocalImages[option === AMA ? 'alexa' : 'googleAssistant'];

/** ORB8: either assistant, on a touch sensor. */
export function FullKeyAssignVaView({ isFirstSetting }: AssistantViewProps) {
  const { bud, value, write } = useAssistantKey(KeyTypeId.Touch);
  const { dialog, open, close } = useDescription();
  const asked = dialog.isGaa ? GAA : AMA;
  const selected = dialog.visible ? asked : OPTION_OF[value];

  function select(option: VoiceAssistantOption): void {
    if (option === DEFAULT) void write({ value: 'None' });
    else if (option === AMA && isDone('alexaDoneFirstStep')) void write({ value: 'AMA' });
    else open(option === GAA);
  }

  async function confirm(): Promise<void> {
    if (dialog.isGaa) {
      await setUpGoogleAssistant();
    } else {
      await openAlexa();
      // The dialog stays, for another try.
      if (!(await write({ value: 'AMA' }))) return;
      markDone('alexaDoneFirstStep');
    }
    close();
  }

  return (
    <>
      <AssistantOptions
        selected={selected}
        onSelect={select}
        imageOf={imageOf}
        notes={{ [AMA]: messages.ME_033, [GAA]: googleAssistantNote(bud) }}
      />
      {selected !== DEFAULT && (
        <SideSection
          side={bud}
          onChange={(side) => void write({ bud: side })}
          keyScreen="Orb8KeyAssign"
          isFirstSetting={isFirstSetting}
        />
      )}
      <VoiceAssistantDescriptionDialog
        {...dialog}
        onPressPositive={() => void confirm()}
        onPressNegative={close}
      />
    </>
  );
}

/** LUN6: Google Assistant, on a button. The switch goes on only when the device says so. */
export function FullKeyAssignGaaView({ isFirstSetting }: AssistantViewProps) {
  const { bud, value, write } = useAssistantKey(KeyTypeId.Switch);
  const { dialog, open, close } = useDescription();
  const isOn = value === 'GAA';
  return (
    <>
      <SettingOptionCell
        title={messages.GOOGLE_ASSISTANT}
        image={LocalImages.googleAssistant}
        cellIconImageStyle={LOGO}
        note={googleAssistantNote(bud)}
        actionElement={
          <ToggleSwitch
            isSwitchOn={isOn}
            onChangeSwitch={(on) => (on ? open(true) : void write({ value: 'None' }))}
          />
        }
        additionalElement={
          isOn ? (
            <AppLink text={forGoogle(messages.BU_19_01)} onPress={openGoogleAssistant} />
          ) : null
        }
        hideBottomLine
      />
      {isOn && (
        <SideSection
          side={bud}
          onChange={(side) => void write({ bud: side })}
          keyScreen="Lun6KeyAssign"
          isFirstSetting={isFirstSetting}
        />
      )}
      <VoiceAssistantDescriptionDialog
        {...dialog}
        onPressPositive={() => void setUpGoogleAssistant().then(close)}
        onPressNegative={close}
      />
    </>
  );
}
