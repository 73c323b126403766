import { ScrollView } from 'react-native';
import { LongText } from '../../Components/LongText';
import { testId } from '../../Components/testId';
import { platformEula } from '../../Content/Legal/LegalTexts';
import { language, messages } from '../../Localization/messages';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { StepButton } from './StepButton';
import { StepPage } from './StepPage';
import type { StepProps } from './StepProps';
import { TermsHeader } from './TermsHeader';
import { texts } from './texts';

export const AppSetupEulaScreen = ({ navigateNext }: StepProps) => (
  <StepPage testId={testId.appSetupEula} header={<TermsHeader title={messages.FU_UT_07} />}>
    <ScrollView contentContainerStyle={styles.terms}>
      <LongText text={platformEula.data[language]} style={texts.legal} />
    </ScrollView>
    <StepButton title={messages.BU_02} onPress={navigateNext} />
  </StepPage>
);

const styles = EStyleSheetWrapper.create({ terms: { padding: 20 } });
