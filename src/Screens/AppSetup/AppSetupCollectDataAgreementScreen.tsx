import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { LinkButton } from '../../Components/Buttons/LinkButton';
import { CheckBox } from '../../Components/CheckBox';
import { Text } from '../../Components/Text';
import { testId } from '../../Components/testId';
import { messages } from '../../Localization/messages';
import { setInitialSetting } from '../../Logics/Analytics/Consent';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { logDebugError } from '../../Utils/log';
import { StepButton } from './StepButton';
import { StepPage } from './StepPage';
import type { StepProps } from './StepProps';
import { texts } from './texts';

interface Props extends StepProps {
  showPolicy: () => void;
}

/** Agreeing goes on with and without the tick: it is the answer about the usage data that counts. */
export function AppSetupCollectDataAgreementScreen({ navigateNext, showPolicy }: Props) {
  const [consentChecked, setConsentChecked] = useState(true);
  const agree = () => {
    setInitialSetting(consentChecked).catch(logDebugError);
    navigateNext();
  };
  return (
    <StepPage testId={testId.appSetupPrivacyPolicyAgreement}>
      <ScrollView contentContainerStyle={styles.content}>
        <View>
          <Text style={texts.title}>{messages.ME_112}</Text>
          <Text style={[texts.body, styles.explanation]}>
            {`${messages.ME_113_01}\n${messages.ME_113_02}`}
          </Text>
        </View>
        <LinkButton title={messages.ME_114} style={styles.explanation} onPress={showPolicy} />
      </ScrollView>
      {/* Never out of sight: it is ticked. */}
      <CheckBox
        checked={consentChecked}
        text={messages.ME_115}
        textStyle={styles.consent}
        style={styles.checkBox}
        onPress={() => setConsentChecked(!consentChecked)}
      />
      <StepButton title={messages.BU_02} onPress={agree} />
    </StepPage>
  );
}

const styles = EStyleSheetWrapper.create({
  content: { flexGrow: 1, justifyContent: 'space-between' },
  explanation: { marginHorizontal: 24 },
  checkBox: { alignSelf: 'center', marginTop: 9, marginHorizontal: 24 },
  consent: { flexShrink: 1, fontSize: 14, color: '$textPrimary' },
});
