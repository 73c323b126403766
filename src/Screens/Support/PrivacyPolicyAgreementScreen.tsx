import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Divider } from '../../Components/Divider';
import { LinkRow } from '../../Components/LinkRow';
import { PageFoot } from '../../Components/PageFoot';
import { Section } from '../../Components/settingRows';
import { Text } from '../../Components/Text';
import { ToggleSwitch } from '../../Components/ToggleSwitch/ToggleSwitch';
import { messages } from '../../Localization/messages';
import {
  isCollectionEnabled,
  setCollectionEnabled,
  setFirebaseUserProperty,
} from '../../Logics/Analytics/Consent';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { logDebugError } from '../../Utils/log';
import { navigate } from '../../Utils/navigation';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';

async function saveConsent(isGiven: boolean): Promise<void> {
  await setCollectionEnabled(isGiven);
  if (isGiven) await setFirebaseUserProperty();
}

/** Undefined until the stored answer has arrived. */
function useConsent() {
  const [isGiven, setGiven] = useState<boolean>();
  useEffect(() => {
    isCollectionEnabled().then(setGiven, (error: unknown) => {
      logDebugError(error);
      // Nothing is collected after a failed read either.
      setGiven(false);
    });
  }, []);
  const flip = () => {
    setGiven(!isGiven);
    saveConsent(!isGiven).catch(logDebugError);
  };
  return { isGiven, flip };
}

const Footer = () => (
  <PageFoot>
    <Divider />
    <LinkRow title={messages.ME_114} onPress={() => navigate('PrivacyPolicyText')} />
  </PageFoot>
);

/** Gives and withdraws the consent to sharing usage data. */
export function PrivacyPolicyAgreementScreen() {
  useScreenBase();
  const { isGiven, flip } = useConsent();
  // Every catalog ends the sentence with a full stop.
  const label = messages.ME_115.slice(0, -1);
  return (
    <Page title={messages.FU_UT_14}>
      <ScrollView>
        <View style={styles.row}>
          <Text style={styles.label}>{label}</Text>
          <ToggleSwitch
            aria-label={label}
            isSwitchOn={isGiven ?? false}
            disable={isGiven === undefined}
            onChangeSwitch={flip}
            style={styles.toggle}
          />
        </View>
        <Divider />
        <Section label={messages.ME_112} description={messages.ME_113_01} />
      </ScrollView>
      <Footer />
    </Page>
  );
}

const styles = EStyleSheetWrapper.create({
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    paddingHorizontal: 20,
  },
  label: { flex: 1, fontSize: 15, lineHeight: 21, color: '$textPrimary' },
  toggle: { marginLeft: 16 },
});
