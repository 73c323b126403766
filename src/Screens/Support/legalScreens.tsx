import { ScrollPage } from '../../Components/ScrollPage';
import { Text } from '../../Components/Text';
import { ContentsManager } from '../../Content/ContentsManager';
import { language, messages } from '../../Localization/messages';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';

const LegalText = ({ title, text }: { title: string; text: string }) => (
  <Page title={title}>
    <ScrollPage>
      <Text style={styles.text}>{text}</Text>
    </ScrollPage>
  </Page>
);

export function SoftwareLicenceScreen() {
  useScreenBase();
  return <LegalText title={messages.FU_UT_07} text={ContentsManager.getEulaText(language)} />;
}

export function PrivacyPolicyTextScreen() {
  useScreenBase();
  return <LegalText title={messages.FU_UT_10} text={messages.PRIVACY_POLICY} />;
}

const styles = EStyleSheetWrapper.create({
  text: { margin: 20, fontSize: 14, lineHeight: 21, color: '$textPrimary' },
});
