import { View } from 'react-native';
import { LongText } from '../../Components/LongText';
import { ScrollPage } from '../../Components/ScrollPage';
import { ContentsManager } from '../../Content/ContentsManager';
import { language, messages } from '../../Localization/messages';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';

const LegalText = ({ title, text }: { title: string; text: string }) => (
  <Page title={title}>
    <ScrollPage>
      <View style={styles.page}>
        <LongText text={text} style={styles.text} />
      </View>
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
  page: { padding: 20 },
  text: { fontSize: 14, lineHeight: 21, color: '$textPrimary' },
});
