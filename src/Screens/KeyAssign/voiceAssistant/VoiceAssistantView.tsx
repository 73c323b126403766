import { useState } from 'react';
import { Image } from 'react-native';
import { NoticeWithLink } from '../../../Components/notices';
import { useAppSize } from '../../../Components/useAppSize';
import { useMountEffect } from '../../../Components/useMountEffect';
import { CautionAlertIconSvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { VoiceAssistantFunc } from '../../../Logics/DeviceSettings/VoiceAssistant/VoiceAssistantFunc';
import { noteGrey } from '../../../Logics/Theme/colors';
import { Orb8FunctionKeyOperations } from '../../../Models/keyTables/Orb8';
import { VoiceAssistantOption } from '../../../Models/SoundTypes';
import { LocalImages } from '../../../Utils/LocalImages';
import { logDebugError } from '../../../Utils/log';
import { navigate } from '../../../Utils/navigation';
import { useConnectedDevice } from '../../accessors/useConnectedDevice';
import { useFunctionKey } from '../../accessors/useFunctionKey';
import { useVoiceAssistant } from '../../accessors/useVoiceAssistant';
import { openAlexaAppDeviceSetting } from './assistantApps';
import { optionToImageName } from './assistantIcons';
import { AssistantOptions, type AssistantViewProps } from './assistantRows';
import { isDone, markDone } from './handOver';
import { VoiceAssistantDescriptionDialog } from './VoiceAssistantDescriptionDialog';

const { DEFAULT, AMA } = VoiceAssistantOption;

/** The function of ORB8's function key that calls the assistant. */
const ASSISTANT_FUNCTION = 0;

const write = (option: VoiceAssistantOption) =>
  void VoiceAssistantFunc.mutate(option).catch(showSettingErrorPopup);

async function setUpAlexa(): Promise<void> {
  if (!getConnectedDevice()) return;
  write(AMA);
  await openAlexaAppDeviceSetting();
  markDone('alexaDoneFirstStep');
}

/** For models with one assistant for the whole device. */
export function VoiceAssistantView({ isFirstSetting = false }: AssistantViewProps) {
  const { height_body } = useAppSize();
  const picture = useConnectedDevice()?.modelInfo.supportFeatures.voiceAssistantKeyImage;
  const selected = useVoiceAssistant();
  const isOnKey = (useFunctionKey()[0]?.func ?? ASSISTANT_FUNCTION) === ASSISTANT_FUNCTION;
  const [isAsking, setIsAsking] = useState(false);
  useMountEffect(() => void VoiceAssistantFunc.query().catch(logDebugError));

  function select(option: VoiceAssistantOption): void {
    if (option === AMA && !isDone('alexaDoneFirstStep')) setIsAsking(true);
    else write(option);
  }

  function confirm(): void {
    setIsAsking(false);
    setUpAlexa().catch(logDebugError);
  }

  return (
    <>
      {picture && (
        <Image
          source={LocalImages[picture]}
          resizeMode="contain"
          style={{ width: '100%', height: height_body / 3 }}
        />
      )}
      <AssistantOptions
        selected={selected}
        onSelect={select}
        imageOf={optionToImageName}
        notes={{ [DEFAULT]: messages.ME_103_02, [AMA]: messages.ME_033 }}
      />
      {!isFirstSetting && !isOnKey && <NotAssignedAlert />}
      <VoiceAssistantDescriptionDialog
        visible={isAsking}
        onPressPositive={confirm}
        onPressNegative={() => setIsAsking(false)}
      />
    </>
  );
}

const NotAssignedAlert = () => (
  <NoticeWithLink
    icon={<CautionAlertIconSvg color={noteGrey} />}
    text={messages.ME_183}
    link={messages.BU_12}
    onPress={() => navigate('SelectKeyFunction', { functionKeys: Orb8FunctionKeyOperations })}
  />
);
