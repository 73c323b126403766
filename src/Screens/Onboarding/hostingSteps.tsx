/** The steps that only frame the view of a setting. */
import { ScrollView, StyleSheet } from 'react-native';
import { testId } from '../../Components/testId';
import { messages } from '../../Localization/messages';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { DeviceColor } from '../../Logics/DeviceSettings/DeviceColor/DeviceColor';
import { logDebugError } from '../../Utils/log';
import { useConnectedDevice } from '../accessors/useConnectedDevice';
import { ColorSelectView } from '../DeviceManagement/Product/ColorSelectView';
import { createVaContents } from '../KeyAssign/voiceAssistant/VoiceAssistantScreen';
import { PersonalizeView } from '../SoundSettings/Personalize/PersonalizeView';
import { OnboardingButtons, OnboardingStep, useOnboardingStep } from './parts';

/** Who keeps the first colour has chosen too. */
function confirmColor(): void {
  const deviceId = getConnectedDevice()?.deviceId;
  if (deviceId === undefined) return;
  DeviceColor.save({
    deviceId,
    colorId: DeviceColor.getColorId(deviceId),
    isFirstSetting: false,
  }).catch(logDebugError);
}

export function OnboardingDeviceColorScreen() {
  const goOn = useOnboardingStep();
  const confirm = () => {
    confirmColor();
    goOn();
  };
  return (
    <OnboardingStep title={messages.FU_CU_10}>
      <ColorSelectView />
      <OnboardingButtons buttonText={messages.BU_22} onPressDone={confirm} />
    </OnboardingStep>
  );
}

export function OnboardingVoiceAssistantScreen() {
  const goOn = useOnboardingStep();
  const device = useConnectedDevice();
  return (
    <OnboardingStep title={messages.FU_CU_09} testId={testId.onboardingVoiceAssistant}>
      <ScrollView style={styles.fill}>{createVaContents(device, true)}</ScrollView>
      <OnboardingButtons buttonText={messages.BU_22} onPressDone={goOn} />
    </OnboardingStep>
  );
}

export function OnboardingNcPersonalizeScreen() {
  const goOn = useOnboardingStep();
  return (
    <OnboardingStep title={messages.FU_CU_16} testId={testId.onboardingNcPersonalize}>
      <PersonalizeView
        isFirstStep
        exitButtonTitle={messages.BU_22}
        onPressExitButton={goOn}
        onPressDialogLater={goOn}
      />
    </OnboardingStep>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
