import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { testId } from '../../Components/testId';
import { useMountEffect } from '../../Components/useMountEffect';
import { INFORMATION_PAGE } from '../../Content/rudi360ra';
import { messages } from '../../Localization/messages';
import { logAnalyticsEvent } from '../../Logics/Analytics/logAnalyticsEvent';
import { OnboardingFunc } from '../../Logics/Onboarding/OnboardingFunc';
import { IS_360RA_CERTIFIED_ANDROID } from '../../Logics/Rudi360ra/certifiedAndroid';
import type { MusicAppUiInfo } from '../../Logics/Rudi360ra/musicApps';
import { openPage } from '../../Logics/SupportContents/deviceSupport';
import { getThemeAsset } from '../../Logics/Theme/Theme';
import { navigate } from '../../Utils/navigation';
import { useConnectedDevice } from '../accessors/useConnectedDevice';
import { useLoadingOverlayWhile } from '../Base/useLoadingOverlay';
import { use360raMusicApp } from '../Rudi360ra/hooks/use360raMusicApp';
import { MusicServicesNote } from '../Rudi360ra/MusicServicesNote';
import { AppIcon, Body, TITLE, TouchText, useLogoSize } from '../Rudi360ra/parts';
import {
  ContentsWithSymbol,
  Headline,
  OnboardingButtons,
  OnboardingStep,
  Paragraph,
  useOnboardingStep,
} from './parts';

function Introduction() {
  const size = useLogoSize();
  return (
    <ContentsWithSymbol
      symbolImage={getThemeAsset('rudi_360ra_logo')}
      imageStyle={{ maxWidth: size, maxHeight: size }}
    >
      <Headline>{messages.RA_01}</Headline>
      <Paragraph>{messages.RA_02}</Paragraph>
      <TouchText
        role="link"
        isCentered
        message={messages.RA_03}
        onPress={() => openPage(INFORMATION_PAGE)}
      />
    </ContentsWithSymbol>
  );
}

const SupportedServices = ({ apps }: { apps: readonly MusicAppUiInfo[] }) => (
  <ScrollView style={styles.fill} contentContainerStyle={styles.services}>
    <Headline>{messages.RA_05}</Headline>
    <Paragraph>{messages.RA_06}</Paragraph>
    <View style={styles.apps}>
      {apps.map(({ key, name, iconUri }) => (
        <View key={key} style={styles.app}>
          <AppIcon uri={iconUri} size={40} />
          <Body>{name}</Body>
        </View>
      ))}
    </View>
    <MusicServicesNote />
  </ScrollView>
);

/** Introduces the feature and its music apps, and hands over to its own screens. */
export function OnboardingRudi360raScreen() {
  const goOn = useOnboardingStep();
  const device = useConnectedDevice();
  const { apps, isLoading } = use360raMusicApp();
  const [isIntroduction, setIntroduction] = useState(true);
  const showsServicesNext = isIntroduction && !IS_360RA_CERTIFIED_ANDROID;

  // A passed step stays in the stack, and reloads its list whenever the network returns.
  useLoadingOverlayWhile(useIsFocused() && isLoading);
  useMountEffect(() => {
    if (device)
      logAnalyticsEvent('Rudi360raEnterOnboarding', { device: device.modelInfo.modelName });
  });

  function onPressDone(): void {
    const guide = { isDeviceGuide: true, exitDeviceGuide: OnboardingFunc.navigateNext };
    if (showsServicesNext) setIntroduction(false);
    else if (IS_360RA_CERTIFIED_ANDROID) navigate('Rudi360raCertifiedAndroid', guide);
    else navigate('Rudi360raIndex', guide);
  }

  return (
    <OnboardingStep title={TITLE} testId={testId.onboardingRudi360ra}>
      {isIntroduction ? <Introduction /> : <SupportedServices apps={apps} />}
      <OnboardingButtons
        buttonText={showsServicesNext ? messages.RA_04 : messages.RA_08}
        onPressDone={onPressDone}
        onPressLater={goOn}
      />
    </OnboardingStep>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  services: { flexGrow: 1, justifyContent: 'center', gap: 16, padding: 24, paddingBottom: 0 },
  apps: { alignSelf: 'center', gap: 12, marginVertical: 8 },
  app: { flexDirection: 'row', alignItems: 'center', gap: 16 },
});
