import { ScrollView, StyleSheet } from 'react-native';
import { testId } from '../../Components/testId';
import { useAppSize } from '../../Components/useAppSize';
import { messages } from '../../Localization/messages';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { OnboardingFunc } from '../../Logics/Onboarding/OnboardingFunc';
import { replace } from '../../Utils/navigation';
import { useDeviceName } from '../accessors/useDeviceName';
import { useScreenParams } from '../Base/useScreenParams';
import { DevicePicture } from '../StartFlow/DevicePicture';
import { StartScreen } from '../StartFlow/StartScreen';
import { Headline, OnboardingButtons, OnboardingDots, Paragraph, useOnboardingStep } from './parts';

function putOff(): void {
  OnboardingFunc.saveShownAll();
  replace('DeviceHome');
}

/** Greets a device that connects for the first time. */
export function OnboardingScreen() {
  useOnboardingStep();
  const { testDevice } = useScreenParams('Onboarding');
  const name = useDeviceName();
  const { width, height_body } = useAppSize();
  const side = Math.min(width / 2, height_body / 3);
  const device = getConnectedDevice() ?? testDevice;
  if (!device) return null;

  return (
    <StartScreen testId={testId.onboardingFirstTime}>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.middle}>
        <DevicePicture device={device} style={{ width: side, height: side }} />
        <Headline>{name}</Headline>
        <Paragraph>{messages.ONBOARDING_INTRO}</Paragraph>
      </ScrollView>
      <OnboardingButtons
        buttonText={messages.OP_40_02}
        onPressDone={OnboardingFunc.openFirstScreen}
        onPressLater={putOff}
      />
      <OnboardingDots isFirst />
    </StartScreen>
  );
}

const styles = StyleSheet.create({
  middle: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingHorizontal: 24,
  },
});
