import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Frame, FrameLink } from '../../Components/notices';
import { Text } from '../../Components/Text';
import { testId } from '../../Components/testId';
import { CautionAlertIconSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { logAnalyticsEvent } from '../../Logics/Analytics/logAnalyticsEvent';
import { MisplaceAlertUtils } from '../../Logics/MisplaceAlert/MisplaceAlertUtils';
import { OnboardingFunc } from '../../Logics/Onboarding/OnboardingFunc';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { LocalImages } from '../../Utils/LocalImages';
import { navigate } from '../../Utils/navigation';
import { isAndroid } from '../../Utils/Platform';
import { useConnectedDevice } from '../accessors/useConnectedDevice';
import { useMisplaceAlertState } from '../accessors/useMisplaceAlert';
import { useNotificationPermission } from '../accessors/useNotificationPermission';
import { useProductLocatorSetting } from '../accessors/useProductLocatorSetting';
import { NotificationSettingAlert } from '../Locator/NotificationSettingAlert';
import { MisplaceAlertDescriptionDialog } from '../MisplaceAlert/MisplaceAlertDescriptionDialog';
import { MisplaceAlertFrequencySettingView } from '../MisplaceAlert/MisplaceAlertFrequencySettingView';
import { MisplaceAlertOptionCell } from '../MisplaceAlert/MisplaceAlertOptionCell';
import {
  ContentsWithSymbol,
  OnboardingButtons,
  OnboardingStep,
  Paragraph,
  useOnboardingStep,
} from './parts';

const LocatorNotice = () => (
  <Frame onPress={() => navigate('LocatorSetting')} style={styles.notice}>
    <View style={styles.line}>
      <CautionAlertIconSvg size={16} />
      <Text style={styles.reason}>{messages.LOCATOR_DIALBED_ALERT_MESSAGE}</Text>
    </View>
    <FrameLink title={messages.BU_42} />
  </Frame>
);

function AlertSettings() {
  const isOn = useMisplaceAlertState();
  const { isEnableNotification } = useNotificationPermission();
  return (
    <>
      <MisplaceAlertOptionCell />
      <ScrollView style={styles.fill}>
        <MisplaceAlertFrequencySettingView />
        {isOn && !isEnableNotification && <NotificationSettingAlert />}
      </ScrollView>
    </>
  );
}

/** First what the alert does, then its switch and its sensitivity. */
export function OnboardingMisplaceAlertScreen() {
  const goOn = useOnboardingStep();
  const device = useConnectedDevice();
  const { isEnabled: hasLocator } = useProductLocatorSetting();
  const [isFirstPhase, setFirstPhase] = useState(true);
  const [isDescribed, setDescribed] = useState(false);
  useEffect(() => logAnalyticsEvent('EnterOnboardingMisplace'), []);

  function openSettings(): void {
    setDescribed(isAndroid());
    setFirstPhase(false);
    OnboardingFunc.saveDoneUserSetting('OnboardingMisplaceAlert');
  }

  function skip(): void {
    goOn();
    logAnalyticsEvent('SkipOnboardingMisplace', { isEnabledLocator: String(hasLocator) });
  }

  return (
    <OnboardingStep title={messages.MISPLACE_ALERT} testId={testId.onboardingMisplaceAlert}>
      {isFirstPhase ? (
        <ContentsWithSymbol symbolImage={LocalImages.misplace_alert_catch}>
          <Paragraph>{MisplaceAlertUtils.createNoteMessage(device)}</Paragraph>
        </ContentsWithSymbol>
      ) : (
        <AlertSettings />
      )}
      {!hasLocator && <LocatorNotice />}
      <OnboardingButtons
        buttonText={isFirstPhase ? messages.BU_17 : messages.OP_27}
        onPressDone={isFirstPhase ? openSettings : goOn}
        disablePositiveButton={!hasLocator}
        onPressLater={skip}
        hideLaterButton={!isFirstPhase}
      />
      <MisplaceAlertDescriptionDialog
        isVisible={isDescribed}
        onPressButton={() => setDescribed(false)}
      />
    </OnboardingStep>
  );
}

const styles = EStyleSheetWrapper.create({
  fill: { flex: 1 },
  notice: { marginVertical: 0, paddingVertical: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  reason: { flex: 1, fontSize: 13, color: '$textPrimary' },
});
