import { View } from 'react-native';
import { messages } from '../../Localization/messages';
import { AppManagerFunc } from '../../Logics/AppManager/AppManagerFunc';
import { AppSetup } from '../../Logics/AppManager/AppSetup';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { logDebugError } from '../../Utils/log';
import { AppSetupCollectDataAgreementScreen } from './AppSetupCollectDataAgreementScreen';
import { AppSetupEulaScreen } from './AppSetupEulaScreen';
import { AppSetupPrivacyPolicyScreen } from './AppSetupPrivacyPolicyScreen';
import { type GoTo, type Pages, WizardNavigator } from './WizardNavigator';

type Step = 'AppSetupEula' | 'AppSetupPrivacyPolicy' | 'AppSetupCollectDataAgreement';

const complete = () => {
  AppManagerFunc.notifySetupComplete().catch(logDebugError);
};

/** A new licence alone takes a single page. */
function leaveEula(goTo: GoTo<Step>): void {
  AppSetup.checkEula().catch(logDebugError);
  if (AppSetup.hasNewPrivacyPolicy()) goTo('AppSetupPrivacyPolicy');
  else complete();
}

function leaveAgreement(): void {
  AppSetup.checkPrivacyPolicy().catch(logDebugError);
  complete();
}

const pages: Pages<Step> = {
  AppSetupEula: (goTo) => <AppSetupEulaScreen navigateNext={() => leaveEula(goTo)} />,
  AppSetupPrivacyPolicy: (goTo) => (
    <AppSetupPrivacyPolicyScreen
      subTitleText={messages.ME_111_02}
      navigateNext={() => goTo('AppSetupCollectDataAgreement')}
    />
  ),
  AppSetupCollectDataAgreement: (goTo) => (
    <AppSetupCollectDataAgreementScreen
      navigateNext={leaveAgreement}
      showPolicy={() => goTo('AppSetupPrivacyPolicy')}
    />
  ),
};

/** Terms that have changed since the user agreed to them. */
export const AppSetupUpdatedScreen = () => (
  <WizardNavigator pages={pages} firstPage="AppSetupEula" foot={<View style={styles.foot} />} />
);

const styles = EStyleSheetWrapper.create({ foot: { height: 40 } });
