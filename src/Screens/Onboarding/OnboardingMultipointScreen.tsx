import { useState } from 'react';
import { testId } from '../../Components/testId';
import { messages } from '../../Localization/messages';
import { showSettingErrorPopup } from '../../Logics/Alerts/Alerts';
import { logAnalyticsEvent } from '../../Logics/Analytics/logAnalyticsEvent';
import { OnboardingFunc } from '../../Logics/Onboarding/OnboardingFunc';
import { getThemeAsset } from '../../Logics/Theme/Theme';
import { useConnectedDevice } from '../accessors/useConnectedDevice';
import {
  confirmMultipoint,
  showConnectionError,
} from '../DeviceManagement/Multipoint/multipointAlerts';
import { PairingNewDeviceDialog } from '../DeviceManagement/Multipoint/PairingNewDeviceDialog';
import { useMultipointUseCase } from '../DeviceManagement/Multipoint/useMultipointUseCase';
import { usePairingDialog } from '../DeviceManagement/Multipoint/usePairingDialog';
import {
  ContentsWithSymbol,
  Headline,
  OnboardingButtons,
  OnboardingStep,
  Paragraph,
  useOnboardingStep,
} from './parts';

/** First multipoint is switched on, then a second source is added. */
export function OnboardingMultipointScreen() {
  const goOn = useOnboardingStep();
  const device = useConnectedDevice();
  const multipoint = useMultipointUseCase();
  const pairing = usePairingDialog(multipoint);
  const [isFirstPhase, setFirstPhase] = useState(true);

  function hasRoom(): boolean {
    const { canConnect, isDeviceListMax } = multipoint.roomNow();
    return canConnect && !isDeviceListMax;
  }

  function skip(): void {
    if (!device) return;
    logAnalyticsEvent('OnboardingMultipoint', {
      device: device.modelInfo.modelName,
      state: 'skip',
    });
    goOn();
  }

  async function enable(): Promise<void> {
    OnboardingFunc.saveDoneUserSetting('OnboardingMultipoint');
    if (!(await confirmMultipoint(false))) return;
    await multipoint.setIsEnabled(true);
    if (hasRoom()) setFirstPhase(false);
    else skip();
  }

  function onPressDone(): void {
    if (isFirstPhase) enable().catch(showSettingErrorPopup);
    else if (!hasRoom()) skip();
    else pairing.start().catch(showConnectionError);
  }

  function onPaired(): void {
    pairing.dialog.onPressComplete();
    goOn();
  }

  return (
    <OnboardingStep title={messages.MULTIPOINT} testId={testId.onboardingMultipoint}>
      <ContentsWithSymbol symbolImage={getThemeAsset('multipoint_description')}>
        <Headline>
          {isFirstPhase ? messages.MULTIPOINT_FIRST_TITLE : messages.STATE_MULTIPOINT_ON}
        </Headline>
        <Paragraph>
          {isFirstPhase
            ? messages.MULTIPOINT_FIRST_DESCRIPTION
            : messages.MULTIPOINT_SECONDE_DESCRIPTION}
        </Paragraph>
      </ContentsWithSymbol>
      <OnboardingButtons
        buttonText={isFirstPhase ? messages.BU_22 : messages.BU_41}
        onPressDone={onPressDone}
        onPressLater={skip}
      />
      <PairingNewDeviceDialog {...pairing.dialog} onPressComplete={onPaired} />
    </OnboardingStep>
  );
}
