import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PressableOpacity } from '../../Components/Buttons/PressableOpacity';
import { createRightArrow } from '../../Components/createRightArrow';
import { Divider } from '../../Components/Divider';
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
  <View style={{ paddingBottom: useSafeAreaInsets().bottom }}>
    <Divider />
    <PressableOpacity style={styles.row} onPress={() => navigate('PrivacyPolicyText')}>
      <Text style={[styles.label, styles.link]}>{messages.ME_114}</Text>
      {createRightArrow(styles.arrow)}
    </PressableOpacity>
  </View>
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
        <Text role="heading" style={styles.title}>
          {messages.ME_112}
        </Text>
        <Text style={styles.description}>{messages.ME_113_01}</Text>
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
  link: { fontSize: 14, textDecorationLine: 'underline' },
  arrow: { marginRight: -10 },
  title: {
    marginTop: 28,
    marginHorizontal: 20,
    fontSize: 18,
    lineHeight: 26,
    color: '$textPrimary',
  },
  description: { margin: 20, marginTop: 12, fontSize: 14, lineHeight: 21, color: '$textTertiary' },
});
