import { ScrollView, View } from 'react-native';
import { LongText } from '../../Components/LongText';
import { Text } from '../../Components/Text';
import { testId } from '../../Components/testId';
import { messages } from '../../Localization/messages';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { StepButton } from './StepButton';
import { StepPage } from './StepPage';
import type { StepProps } from './StepProps';
import { TermsHeader } from './TermsHeader';
import { texts } from './texts';

interface Props extends StepProps {
  /** In place of the request to read the policy for the first time. */
  subTitleText?: string;
}

export const AppSetupPrivacyPolicyScreen = ({ navigateNext, subTitleText }: Props) => (
  <StepPage
    testId={testId.appSetupPrivacyPolicyText}
    header={<TermsHeader title={messages.FU_UT_10} />}
  >
    <View style={styles.frame}>
      <Text style={styles.subTitle}>{subTitleText || messages.ME_111_01}</Text>
      <ScrollView contentContainerStyle={styles.policy}>
        <LongText text={messages.PRIVACY_POLICY} style={texts.legal} />
      </ScrollView>
    </View>
    <StepButton title={messages.BU_22} onPress={navigateNext} />
  </StepPage>
);

const styles = EStyleSheetWrapper.create({
  frame: {
    flex: 1,
    marginTop: 20,
    marginHorizontal: 20,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: '$textPrimary',
  },
  subTitle: {
    margin: 16,
    fontSize: 15,
    lineHeight: 21,
    textAlign: 'center',
    color: '$textPrimary',
  },
  policy: { paddingHorizontal: 16, paddingBottom: 16 },
});
